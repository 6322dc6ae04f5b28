/*
 * Fills the brick table with blocks and triangles through two small factories, Block and Triangle,
 * which derive picture name, size and points from a few arguments. Points takes its row from the
 * enum value plus one, so these types must keep their place in BrickType, or they would score by
 * another row.
 */
namespace BrickVolley;

/// <summary>Bricks that do nothing but break: rectangles and triangles.</summary>
static class PlainBricks
{
    /// <summary>
    /// Here only the one-cell block gets letters and a part, added to Block's result by the with
    /// expression.
    /// </summary>
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        Block(BrickType.Normal, 1, 1, BloodCalType.T1x1) with
        {
            Letters = [new('x', Strength: 0.6f, Status: 1), new('z', Strength: 0.9f, Status: 3)], Parts = IceBuff.AddTo,
        },
        Triangle(BrickType.TriangleLeftTop, BrickShape.LeftTop, 1),
        Triangle(BrickType.TriangleRightTop, BrickShape.RightTop, 1),
        Triangle(BrickType.TriangleLeftBottom, BrickShape.LeftBottom, 1),
        Triangle(BrickType.TriangleRightBottom, BrickShape.RightBottom, 1),
        Block(BrickType.Normal1x2, 1, 2),
        Block(BrickType.Normal1x3, 1, 3),
        Block(BrickType.Normal1x4, 1, 4),
        Block(BrickType.Normal1x5, 1, 5),
        Block(BrickType.Normal1x6, 1, 6),
        Block(BrickType.Normal1x7, 1, 7),
        Block(BrickType.Normal2x2, 2, 2, BloodCalType.T2x2),
        // Bursts in its own way, whatever the ball's skin.
        Triangle(BrickType.TriangleLeftTop2x2, BrickShape.LeftTop, 2, BrickTraits.Numbered),
        Triangle(BrickType.TriangleRightTop2x2, BrickShape.RightTop, 2),
        Triangle(BrickType.TriangleLeftBottom2x2, BrickShape.LeftBottom, 2),
        Triangle(BrickType.TriangleRightBottom2x2, BrickShape.RightBottom, 2),
        Block(BrickType.Normal2x1, 2, 1),
        Block(BrickType.Normal3x1, 3, 1),
        Block(BrickType.Normal4x1, 4, 1),
        Block(BrickType.Normal5x1, 5, 1),
        Block(BrickType.Normal6x1, 6, 1),
        Block(BrickType.Normal7x1, 7, 1),
    ];

    /// <summary>
    /// Block uses it as it is, and Triangle as a default. Traits passed to Triangle replace both
    /// flags instead of adding to them.
    /// </summary>
    const BrickTraits plain = BrickTraits.Numbered | BrickTraits.BurstsForSkin;

    /// <summary>
    /// Doubled braces come out as single ones, so the colour stays open in the name: 2 columns and
    /// 1 row give brick_{colour}_2x1.
    /// </summary>
    static BrickKind Block(BrickType type, int columns, int rows, BloodCalType scale = BloodCalType.LongRect) =>
        new(type, $"brick_{{colour}}_{columns}x{rows}", plain) { Size = (columns, rows), Points = Points(type), Burst = null, ColourScale = scale };

    /// <summary>
    /// LeftTop with size 2 gives triangle_left_top_{colour}_2x2. Every size but 1 takes the 2x2
    /// colour scale, so a larger triangle would need a case of its own.
    /// </summary>
    static BrickKind Triangle(BrickType type, BrickShape corner, int size, BrickTraits traits = plain) =>
        new(type, $"triangle_{CornerName(corner)}_{{colour}}_{size}x{size}", traits)
        {
            Size = (size, size), Shape = corner, Points = Points(type), Burst = null, ColourScale = size == 1 ? BloodCalType.T1x1 : BloodCalType.T2x2,
        };

    /// <summary>They are the first rows of the table.</summary>
    static BrickPoints Points(BrickType type) => new((int)type + 1, 150, BrickScoreType.Hit);

    /// <summary>
    /// Any shape other than the first three ends as right_bottom, so a new corner needs its own arm
    /// above the last one.
    /// </summary>
    static string CornerName(BrickShape corner) => corner switch
    {
        BrickShape.LeftTop => "left_top",
        BrickShape.RightTop => "right_top",
        BrickShape.LeftBottom => "left_bottom",
        _ => "right_bottom",
    };
}
