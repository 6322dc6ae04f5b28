using Microsoft.Xna.Framework.Audio;

namespace BrickVolley.Engine;

public enum Channel { Sound, UiSound, Music }

/// <summary>Plays sounds and music. A change of scene silences everything.</summary>
public static class Audio
{
    const float musicFade = 1;

    /// <summary>Seconds in which a second one of the same would only be louder, not another sound.</summary>
    const float sameMoment = 0.03f;

    static readonly List<Voice> voices = [];
    static readonly Dictionary<Sound, Task<SoundEffect>> effects = [];
    static readonly float[] volumes = [1, 1, 1];
    static Task? device;
    static int lastId;

    /// <summary>A minimised game makes no sound; everything goes on where it was.</summary>
    internal static bool IsHeld { get; private set; }

    /// <param name="steps">Semitones above the sound's own height, up to an octave either way.</param>
    /// <returns>The number by which <see cref="Find"/> knows it.</returns>
    public static int Play(Sound sound, float volume = 1, bool loop = false, Channel channel = Channel.Sound, int steps = 0)
    {
        if (channel == Channel.Music)
            foreach (var old in voices)
                if (old.Channel == Channel.Music)
                    old.Stop(musicFade);
        else if (voices.Exists(other => other.Sound == sound && other.Age < sameMoment))
            volume = 0;
        var voice = new Voice(++lastId, sound, channel, volume, loop, steps);
        if (channel == Channel.Music)
            voice.FadeIn(musicFade);
        voices.Add(voice);
        voice.Step(0);
        return voice.Id;
    }

    /// <summary>Unpacks it beside the game, so that its first use is heard at once.</summary>
    public static void Prepare(Sound sound) => _ = EffectOf(sound);

    /// <summary>The voice while it can still be heard.</summary>
    public static Voice? Find(int id) => voices.Find(voice => voice.Id == id && !voice.IsOver);

    public static void SetVolume(Channel channel, float volume) => volumes[(int)channel] = volume;

    internal static float VolumeOf(Channel channel) => volumes[(int)channel];

    /// <param name="fade">Seconds in which they die away.</param>
    public static void StopAll(float fade = 0)
    {
        foreach (var voice in voices)
            voice.Stop(fade);
        voices.RemoveAll(static voice => voice.IsOver);
    }

    /// <summary>For a host that can be heard. Nobody waits for the device, and what is played meanwhile begins when it is there.</summary>
    /// <param name="firstPicture">Until then the start needs the processor for itself.</param>
    internal static void Open(Task firstPicture)
    {
        device = Initialize();

        async Task Initialize()
        {
            await firstPicture.ConfigureAwait(false);
            SoundEffect.Initialize();
        }
    }

    internal static void Hold(bool hold)
    {
        IsHeld = hold;
        foreach (var voice in voices)
            voice.Obey();
    }

    internal static void Step()
    {
        if (voices.Count == 0)
            return;
        for (var i = 0; i < voices.Count; i++)
            voices[i].Step(Clock.UnscaledDelta);
        voices.RemoveAll(static voice => voice.IsOver);
    }

    /// <summary>Null without a device.</summary>
    internal static Task<SoundEffect>? EffectOf(Sound sound)
    {
        if (device is { IsFaulted: true })
        {
            Log.Warning($"No sound: {device.Exception!.InnerException!.Message}");
            device = null;
        }
        if (device is null)
            return null;
        if (!effects.TryGetValue(sound, out var effect))
            effects[sound] = effect = Make(sound, device);
        return effect;
    }

    static async Task<SoundEffect> Make(Sound sound, Task opening)
    {
        await opening.ConfigureAwait(false);
        return await Task.Run(() => new SoundEffect(sound.Unpack(), sound.Rate, sound.Channels == 2 ? AudioChannels.Stereo : AudioChannels.Mono))
            .ConfigureAwait(false);
    }

    internal static void Reset()
    {
        StopAll();
        foreach (var effect in effects.Values)
            effect.ContinueWith(static made => made.Result.Dispose(),
                TaskContinuationOptions.OnlyOnRanToCompletion | TaskContinuationOptions.ExecuteSynchronously);
        effects.Clear();
        Array.Fill(volumes, 1);
        IsHeld = false;
    }
}
