/*
 * Carries one sound from the wish to play it to its end. Audio steps a new voice by 0 seconds at
 * once and later by the frame time; Step waits for the samples, begins the device's instance,
 * moves the fade and counts the time. End marks the voice as over and gives the instance back, and
 * Audio then drops it from its list.
 */
using Microsoft.Xna.Framework.Audio;

namespace BrickVolley.Engine;

/// <summary>One playing sound. Without a sound device it is silent and lasts just as long.</summary>
public sealed class Voice
{
    readonly bool isLooping;
    readonly int steps;
    readonly float volume;
    SoundEffectInstance? instance;
    /// <summary>
    /// The fade is a factor from 0 to 1, its speed the change in a second: negative while dying
    /// away, 0 when nothing changes.
    /// </summary>
    float fade = 1, fadeSpeed;
    bool hasBegun;
    double played;

    internal Voice(int id, Sound sound, Channel channel, float volume, bool loop, int steps)
    {
        Id = id;
        Sound = sound;
        Channel = channel;
        this.volume = volume;
        isLooping = loop;
        this.steps = steps;
    }

    public int Id { get; }

    public Sound Sound { get; }

    public Channel Channel { get; }

    public bool IsPaused { get; private set; }

    public bool IsPlaying => !IsOver && !IsPaused;

    /// <summary>It dies away, or has.</summary>
    public bool IsEnding => IsOver || fadeSpeed < 0;

    internal bool IsOver { get; private set; }

    /// <summary>Seconds for which it has been heard.</summary>
    internal double Age => played;

    public void Pause(bool pause = true)
    {
        IsPaused = pause;
        Obey();
    }

    /// <param name="seconds">Fades out over that time.</param>
    public void Stop(float seconds = 0)
    {
        // From full loudness, 2 seconds give a speed of -0.5. The end itself comes in Step, so a
        // paused voice stays until it goes on.
        if (seconds > 0)
            fadeSpeed = -1 / seconds;
        else
            End();
    }

    internal void FadeIn(float seconds)
    {
        fade = 0;
        fadeSpeed = 1 / seconds;
    }

    /// <summary>Stands still or goes on, as it and the whole game are told.</summary>
    internal void Obey()
    {
        // One reason is enough to stand still, but both must be gone to go on: a voice paused by
        // itself stays so when the game is no longer held.
        var isStill = IsPaused || Audio.IsHeld;
        if (isStill && instance?.State == SoundState.Playing)
            instance.Pause();
        else if (!isStill && instance?.State == SoundState.Paused)
            instance.Resume();
    }

    internal void Step(float seconds)
    {
        if (IsOver || IsPaused || Audio.IsHeld)
            return;
        if (!hasBegun)
        {
            var effect = Audio.EffectOf(Sound);
            // While the samples are being unpacked neither fade nor time moves, so nothing of the
            // sound is skipped.
            if (effect is { IsCompleted: false })
                return;
            hasBegun = true;
            if (effect is not null && volume > 0)
                Begin(effect);
        }
        if (fadeSpeed != 0)
        {
            fade = Math.Clamp(fade + fadeSpeed * seconds, 0, 1);
            // A fade-in also stands at 0 in its first step; only the negative speed tells the end.
            if (fade is 0 && fadeSpeed < 0)
            {
                End();
                return;
            }
            if (fade is 1)
                fadeSpeed = 0;
        }
        SetLoudness();
        played += seconds;
        if (!isLooping && (instance is null ? played >= Sound.Length : instance.State == SoundState.Stopped))
            End();
    }

    internal void SetLoudness()
    {
        if (instance is not null)
            instance.Volume = Loudness;
    }

    /// <summary>How far it swings just now, of what the device can play.</summary>
    internal float Strength => instance is null || IsPaused ? 0 : Loudness * Sound.PeakAt(isLooping ? played % Sound.Length : played);

    internal float Loudness => Math.Clamp(volume * fade * Audio.VolumeOf(Channel), 0, 1);

    void Begin(Task<SoundEffect> effect)
    {
        try
        {
            // The task is complete by now, so this doesn't wait; if it failed, it throws here, and
            // the voice lasts its time unheard.
            instance = effect.GetAwaiter().GetResult().CreateInstance();
            instance.IsLooped = isLooping;
            instance.Pitch = steps / 12f;
            instance.Volume = Loudness;
            instance.Play();
        }
        catch (InstancePlayLimitException)
        {
            // The device is full: this one stays unheard.
            instance = null;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Sound \"{Sound.Name}\"");
            instance = null;
        }
    }

    void End()
    {
        IsOver = true;
        instance?.Stop();
        instance?.Dispose();
        instance = null;
    }
}
