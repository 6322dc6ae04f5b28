namespace BrickVolley;

/// <summary>It waits until the cub can't swim away.</summary>
public sealed class Shark : Swimmer<Shark.Moods>
{
    public enum Moods { Swim, Dizzy, Bite }

    /// <summary>Little stars round the head of one that was hit.</summary>
    public Node Stars = null!;

    protected override void OnFrame()
    {
        var time = Clock.Now;
        Stars.Active = Mood == Moods.Dizzy;
        switch (Mood)
        {
            case Moods.Swim:
                // To and fro, and now and then a lunge at the cub.
                var lunge = MathF.Pow(MathF.Max(0, MathF.Sin(time * 0.9f)), 12);
                Show(new(0.04f * MathF.Sin(time * 1.8f) - 0.22f * lunge, 0.05f * MathF.Sin(time * 2.4f)), 3 * MathF.Sin(time * 1.8f) - 5 * lunge, 0);
                break;
            case Moods.Dizzy:
                Show(new(0, 0.03f * MathF.Sin(time * 1.7f)), 5 * MathF.Sin(time * 1.2f), 0);
                var (sin, cos) = MathF.SinCos(time * 4);
                Stars.LocalPosition = Place + Scale * new Vector2(-0.55f + 0.45f * cos, 0.95f + 0.13f * sin);
                break;
            default:
                Show(default, 6 * MathF.Sin(time * 24), 0.08f * MathF.Sin(time * 24));
                break;
        }
    }
}
