using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// The switches for music and sounds, which lie in the settings and in a paused battle. What they set belongs to the
/// device, so it is in <see cref="Preferences"/> and not in the player's save.
/// </summary>
static class SoundSwitches
{
    static GameSoundManager Sounds => GameSoundManager.instance;

    /// <param name="off">Covers the button while it is off.</param>
    internal static Button Build(string what, float size, float sign, out Node off)
    {
        off = Plate("Ui/button_small_grey", size, size).With(Picture($"Ui/sign_{what}_off", sign).At(Align.Center, 0, 4));
        return SmallButton(Tone.Green, Picture($"Ui/sign_{what}_on", sign), size, size).With(off);
    }

    internal static void Show(Node musicOff, Node voiceOff) =>
        (musicOff.Active, voiceOff.Active) = (!Sounds.musicOpen, !Sounds.voiceOpen);

    /// <returns>Whether it is on now.</returns>
    internal static bool SwitchMusic()
    {
        Sounds.playSound("button");
        return Sounds.musicOpen = !Sounds.musicOpen;
    }

    /// <returns>Whether they are on now.</returns>
    internal static bool SwitchVoice()
    {
        Sounds.playSound("button");
        return Sounds.voiceOpen = !Sounds.voiceOpen;
    }
}
