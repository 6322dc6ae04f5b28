namespace BrickVolley;

/// <summary>Numbers that don't come twice in a row of draws. All callers share one memory for each kind of number.</summary>
public static partial class GameHelper
{
    const int MostRemembered = 300;

    static readonly List<float> rams = [];
    static readonly List<int> irams = [];

    /// <summary>At least the first, below the second.</summary>
    public static int Random(int min, int max)
    {
        if (irams.Count >= max - min)
            irams.Clear();
        int drawn;
        do
            drawn = Rng.Int(min, max);
        while (irams.Contains(drawn));
        irams.Add(drawn);
        return drawn;
    }

    public static float Random(float min, float max)
    {
        if (rams.Count > MostRemembered)
            rams.Clear();
        var drawn = Rng.Float(min, max);
        // A range may hold fewer numbers than are remembered.
        for (var tries = 0; tries < MostRemembered && rams.Contains(drawn); tries++)
            drawn = Rng.Float(min, max);
        rams.Add(drawn);
        return drawn;
    }
}
