/*
 * Moves the cub anew in each frame, with its own motion for every mood. OnFrame chooses by Mood
 * and hands the result to Show. Most moods are sine waves of the clock, while cheering goes
 * through Hop, which counts from Since.
 */
namespace BrickVolley;

/// <summary>The cub that waits for help, in its swimming ring.</summary>
public sealed class Cub : Swimmer<Cub.Moods>
{
    public enum Moods { Float, Danger, Under, Cheer, Scared }

    protected override void OnFrame()
    {
        var time = Clock.Now;
        switch (Mood)
        {
            case Moods.Float:
                Show(new(0, 0.04f * MathF.Sin(time * 2.1f)), 4 * MathF.Sin(time * 1.3f), 0.012f * MathF.Sin(time * 4.2f));
                break;
            case Moods.Danger:
                Show(new(0.015f * MathF.Sin(time * 31), 0.05f * MathF.Sin(time * 4.4f)), 5 * MathF.Sin(time * 3.1f), 0.02f * MathF.Sin(time * 8.8f));
                break;
            case Moods.Under:
                Show(new(0, 0.03f * MathF.Sin(time * 1.5f)), 9 * MathF.Sin(time * 1.1f), 0);
                break;
            case Moods.Cheer:
                Hop();
                break;
            default:
                Show(new(0.03f * MathF.Sin(time * 40), 0), 0, 0.03f);
                break;
        }
    }

    void Hop()
    {
        const float time = 0.55f, height = 0.42f;
        // The share runs from 0 to 1 in each hop, and the side changes with every hop: at 0.825 s
        // the share is 0.5 and the side -1.
        var (share, side) = (Since % time / time, Since % (2 * time) < time ? 1 : -1);
        // A parabola: 0 at take-off and landing, 1 halfway.
        var up = 4 * share * (1 - share);
        // It lands on its feet and gives way a little.
        Show(new(0, height * Scale * up), side * 7 * up, up < 0.25f ? 0.1f * (1 - up * 4) : -0.05f * up);
    }
}
