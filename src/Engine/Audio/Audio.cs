using Microsoft.Xna.Framework.Audio;

namespace BrickVolley.Engine;

public enum Channel { Sound, UiSound, Music }

/// <summary>Plays sounds and music. A change of scene silences everything.</summary>
public static class Audio
{
    const float musicFade = 1;

    /// <summary>Seconds in which a second one of the same would only be louder, not another sound.</summary>
    const float sameMoment = 0.03f;

    /// <summary>How far all together may go, of what a device can play. The rest is for peaks that happen to meet.</summary>
    const float fullMix = 0.55f;

    /// <summary>So much of their loudness the sounds get back in a second, once there are fewer of them.</summary>
    const float recovery = 2;

    static readonly List<Voice> voices = [];
    static readonly Dictionary<Sound, Task<SoundEffect>> effects = [];
    static readonly float[] volumes = [1, 1, 1];
    static Task? device;
    static int lastId;

    /// <summary>1, and less while many sounds meet: a chain of bombs is full, but never overdriven. Music stays as it is.</summary>
    static float share = 1;

    /// <summary>A minimised game makes no sound; everything goes on where it was.</summary>
    internal static bool IsHeld { get; private set; }

    /// <param name="steps">Semitones above the sound's own height, up to an octave either way.</param>
    /// <returns>The number by which <see cref="Find"/> knows it.</returns>
    public static int Play(Sound sound, float volume = 1, bool loop = false, Channel channel = Channel.Sound, int steps = 0)
    {
        if (channel == Channel.Music)
        {
            foreach (var old in voices)
                if (old.Channel == Channel.Music)
                    old.Stop(musicFade);
        }
        else if (voices.Exists(other => other.Sound == sound && other.Age < sameMoment))
            volume = 0;
        var voice = new Voice(++lastId, sound, channel, volume, loop, steps);
        if (channel == Channel.Music)
            voice.FadeIn(musicFade);
        voices.Add(voice);
        voice.Step(0);
        Balance(0);
        return voice.Id;
    }

    /// <summary>Unpacks it beside the game, so that its first use is heard at once.</summary>
    public static void Prepare(Sound sound) => _ = EffectOf(sound);

    /// <summary>Forgets what it was unpacked to, unless it is still heard. It can be played again.</summary>
    public static void Release(Sound sound)
    {
        if (!voices.Exists(voice => voice.Sound == sound) && effects.Remove(sound, out var effect))
            Dispose(effect);
    }

    static void Dispose(Task<SoundEffect> effect) => effect.ContinueWith(static made => made.Result.Dispose(),
        TaskContinuationOptions.OnlyOnRanToCompletion | TaskContinuationOptions.ExecuteSynchronously);

    /// <summary>The voice while it can still be heard.</summary>
    public static Voice? Find(int id) => voices.Find(voice => voice.Id == id && !voice.IsOver);

    public static void SetVolume(Channel channel, float volume) => volumes[(int)channel] = volume;

    internal static float VolumeOf(Channel channel) => channel == Channel.Music ? volumes[(int)channel] : volumes[(int)channel] * share;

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
        {
            share = 1;
            return;
        }
        for (var i = 0; i < voices.Count; i++)
            voices[i].Step(Clock.UnscaledDelta);
        voices.RemoveAll(static voice => voice.IsOver);
        Balance(Clock.UnscaledDelta);
    }

    /// <summary>Different sounds don't swing together: their strengths add up like the sides of a right angle.</summary>
    static void Balance(float seconds)
    {
        float music = 0, sounds = 0;
        foreach (var voice in voices)
            if (voice.Channel == Channel.Music)
                music += voice.Strength;
            else
                sounds += voice.Strength * voice.Strength;
        var together = MathF.Sqrt(sounds) / share;
        var wanted = together > fullMix - music ? Math.Max(fullMix - music, 0.1f) / together : 1;
        var next = Math.Min(wanted, share + recovery * seconds);
        if (next == share)
            return;
        share = next;
        foreach (var voice in voices)
            voice.SetLoudness();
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
        return await Task.Run(() =>
        {
            var samples = sound.Unpack();
            sound.Measure(samples);
            return new SoundEffect(samples, sound.Rate, sound.Channels == 2 ? AudioChannels.Stereo : AudioChannels.Mono);
        }).ConfigureAwait(false);
    }

    internal static void Reset()
    {
        StopAll();
        foreach (var effect in effects.Values)
            Dispose(effect);
        effects.Clear();
        Array.Fill(volumes, 1);
        share = 1;
        IsHeld = false;
    }
}
