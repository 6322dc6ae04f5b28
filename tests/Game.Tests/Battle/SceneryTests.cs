/*
 * Paints the background of each land at ten hours and measures the colours, so that balls stay
 * visible and neighbouring levels look different. Grounds paints them once and keeps them for both
 * tests that compare pixels. Those tests collect the offending pictures as text and expect none,
 * so a failure names each of them with its numbers.
 */
namespace BrickVolley.Tests.Battle;

/// <summary>What lies behind the bricks, as it is painted.</summary>
public class SceneryTests : GameTest
{
    const int hours = 10;

    static Ground[]? grounds;

    /// <summary>Balls are nearly white.</summary>
    [Fact]
    public void BallsStandOutInEveryLandAtEveryHour()
    {
        // The ratio is 1 for white and 21 for black. Sorted upwards, the value at a tenth of the
        // length has a tenth of the pixels below it. Plain grey of 0.5 has a light of about 0.214
        // and so a ratio of 3.98, just too little for the median.
        var faint = from ground in Grounds()
                    let contrasts = ground.Colors.Select(static color => 1.05f / (Light(color) + 0.05f)).Order().ToArray()
                    let median = contrasts[contrasts.Length / 2]
                    let tenth = contrasts[contrasts.Length / 10]
                    where median < 4 || tenth < 3
                    select $"{median:0.0}, a tenth below {tenth:0.0}: {ground.Name}";
        Assert.Empty(faint.Order());
    }

    [Fact]
    public void TenLevelsInARowNeverLookTheSame()
    {
        const float leastDifference = 0.05f;
        // Asking for the smaller hour first takes each pair once and no picture with itself. The
        // difference is the mean per pixel and channel, so 0.05 is about 13 steps of 255.
        var alike = from land in Grounds().GroupBy(static ground => ground.Land)
                    from one in land
                    from other in land
                    where one.Hour < other.Hour
                    let difference = one.Colors.Zip(other.Colors, static (a, b) => Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B)).Average() / 3
                    where difference < leastDifference
                    select $"{one.Name} and {other.Name}: {difference:0.000}";
        Assert.Empty(alike.Order());
    }

    [Fact]
    public void RoundNumbersHaveDifferentSkies() =>
        Assert.Equal(hours, Enumerable.Range(1, hours).Select(static tens => FieldHour.Of(tens * 10).Sky).Distinct().Count());

    sealed record Ground(int Land, int Hour, string Name, Color[] Colors);

    static Ground[] Grounds() => grounds ??=
    [
        .. from land in ParallelEnumerable.Range(1, ConfigManager.Instance.Get<ThemeConfigConfig>()!.list.Count)
           from hour in Enumerable.Range(1, hours)
           let sprite = FieldHour.Of(hour).Paint(land)
           select new Ground(land, hour, sprite.Name, Colors(sprite)),
    ];

    static Color[] Colors(Sprite sprite)
    {
        const float scale = 0.06f;
        using var pixels = Pixels.Of(sprite, scale);
        // The colours are copied into an array before the pixels are disposed of; the fourth byte
        // of each pixel is ignored.
        return [.. pixels.Bytes.Take(pixels.Width * pixels.Height * 4).Chunk(4).Select(static part => new Color(part[0] / 255f, part[1] / 255f, part[2] / 255f))];
    }

    /// <summary>As the eye weighs it.</summary>
    static float Light(Color color)
    {
        static float Linear(float part) => part <= 0.04045f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);
        return 0.2126f * Linear(color.R) + 0.7152f * Linear(color.G) + 0.0722f * Linear(color.B);
    }
}
