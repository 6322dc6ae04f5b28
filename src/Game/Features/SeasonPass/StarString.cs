using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The string that the kites hang on: green as far as the player has come.</summary>
public sealed class StarString : Component
{
    const float width = 22;

    public RectNode whole = null!;
    public RectNode reached = null!;

    /// <summary>For the upper left corner of the list's content.</summary>
    internal static StarString Build()
    {
        var rope = new StarString
        {
            whole = Plate("SeasonPass/string_next", width, 64).RectNode,
            reached = Plate("SeasonPass/string_done", width, 64).RectNode,
        };
        rope.Framed(0, 0).At(Align.UpperLeft, ClaimRewardItemA.StringX);
        foreach (var part in new[] { rope.whole, rope.reached })
        {
            part.Pivot = new(0.5f, 1);
            rope.With(part);
            part.AnchoredPosition = default;
        }
        return rope;
    }

    /// <summary>It draws itself down the last part of the way.</summary>
    public void Draw(int levels, int count, float time)
    {
        const float row = ClaimRewardItemA.Height;
        whole.Height = Math.Max(0, ClaimRewardItemA.AboveFirst + (count - 0.5f) * row);
        var length = levels == 0 ? 0 : ClaimRewardItemA.AboveFirst + (levels - 0.5f) * row;
        Tween.Run(MathF.Max(0, length - 4 * row), length, time, value => reached.Height = value, this);
    }
}
