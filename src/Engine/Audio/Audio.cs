using Microsoft.Xna.Framework.Audio;

namespace BrickVolley.Engine;

public enum Channel { Sound, UiSound, Music }

/// <summary>Plays sounds and music. A change of scene silences everything.</summary>
public static class Audio
{
    const float musicFade = 1;

    static readonly List<Voice> voices = [];
    static readonly Dictionary<Sound, SoundEffect> effects = [];
    static readonly float[] volumes = [1, 1, 1];
    static int lastId;

    /// <summary>Set by a host that can be heard.</summary>
    internal static bool HasDevice { get; private set; }

    /// <returns>The number by which <see cref="Find"/> knows it.</returns>
    public static int Play(Sound sound, float volume = 1, bool loop = false, Channel channel = Channel.Sound)
    {
        if (channel == Channel.Music)
            foreach (var old in voices)
                if (old.Channel == Channel.Music)
                    old.Stop(musicFade);
        var voice = new Voice(++lastId, sound, channel, volume, loop);
        if (channel == Channel.Music)
            voice.FadeIn(musicFade);
        voices.Add(voice);
        voice.Step(0);
        return voice.Id;
    }

    /// <summary>The voice while it can still be heard.</summary>
    public static Voice? Find(int id) => voices.Find(voice => voice.Id == id && !voice.IsOver);

    public static void SetVolume(Channel channel, float volume) => volumes[(int)channel] = volume;

    internal static float VolumeOf(Channel channel) => volumes[(int)channel];

    public static void StopAll()
    {
        foreach (var voice in voices)
            voice.Stop();
        voices.Clear();
    }

    internal static void Open()
    {
        try
        {
            SoundEffect.Initialize();
            HasDevice = true;
        }
        catch (Exception exception)
        {
            Log.Warning($"No sound: {exception.Message}");
        }
    }

    internal static void Step()
    {
        if (voices.Count == 0)
            return;
        for (var i = 0; i < voices.Count; i++)
            voices[i].Step(Clock.UnscaledDelta);
        voices.RemoveAll(static voice => voice.IsOver);
    }

    internal static SoundEffect EffectOf(Sound sound)
    {
        if (effects.TryGetValue(sound, out var effect))
            return effect;
        var samples = sound.Samples.Result;
        var bytes = new byte[samples.Length * 2];
        Buffer.BlockCopy(samples, 0, bytes, 0, bytes.Length);
        return effects[sound] = new SoundEffect(bytes, sound.Rate, sound.Channels == 2 ? AudioChannels.Stereo : AudioChannels.Mono);
    }

    internal static void Reset()
    {
        StopAll();
        Array.Fill(volumes, 1);
    }
}
