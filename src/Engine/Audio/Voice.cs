using Microsoft.Xna.Framework.Audio;

namespace BrickVolley.Engine;

/// <summary>One playing sound. Without a sound device it is silent and lasts just as long.</summary>
public sealed class Voice
{
    readonly Sound sound;
    readonly bool isLooping;
    SoundEffect? effect;
    SoundEffectInstance? instance;
    float volume, fade = 1, fadeSpeed;
    double played;

    internal Voice(int id, Sound sound, Channel channel, float volume, bool loop)
    {
        Id = id;
        this.sound = sound;
        Channel = channel;
        this.volume = volume;
        isLooping = loop;
    }

    public int Id { get; }

    public Sound Sound => sound;

    public Channel Channel { get; }

    public bool IsPaused { get; private set; }

    public bool IsPlaying => !IsOver && !IsPaused;

    internal bool IsOver { get; private set; }

    public void Pause(bool pause = true)
    {
        IsPaused = pause;
        if (pause)
            instance?.Pause();
        else
            instance?.Resume();
    }

    /// <param name="seconds">Fades out over that time.</param>
    public void Stop(float seconds = 0)
    {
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

    internal void Step(float seconds)
    {
        if (IsOver || IsPaused)
            return;
        if (instance is null && Audio.HasDevice && played == 0)
        {
            if (!sound.Samples.IsCompleted)
                return;
            Begin();
        }
        if (fadeSpeed != 0)
        {
            fade = Math.Clamp(fade + fadeSpeed * seconds, 0, 1);
            if (fade is 0 && fadeSpeed < 0)
            {
                End();
                return;
            }
            if (fade is 1)
                fadeSpeed = 0;
        }
        if (instance is not null)
            instance.Volume = Math.Clamp(volume * fade * Audio.VolumeOf(Channel), 0, 1);
        played += seconds;
        if (!isLooping && (instance is null ? played >= sound.Length : instance.State == SoundState.Stopped))
            End();
    }

    void Begin()
    {
        try
        {
            effect = Audio.EffectOf(sound);
            instance = effect.CreateInstance();
            instance.IsLooped = isLooping;
            instance.Volume = Math.Clamp(volume * fade * Audio.VolumeOf(Channel), 0, 1);
            instance.Play();
        }
        catch (InstancePlayLimitException)
        {
            // The device is full: this one stays unheard.
            instance = null;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Sound \"{sound.Name}\"");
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
