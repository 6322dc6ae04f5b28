/*
 * Compares angles and curve points with values worked out by hand, within a small tolerance
 * because they are floats.
 */
using Vector2 = System.Numerics.Vector2;

namespace BrickVolley.Tests.Core;

public class GeometryTests
{
    [Theory]
    [InlineData(1, 0, 0, 1, -90)]
    [InlineData(0, 1, 1, 0, 90)]
    [InlineData(1, 0, -1, 0, 180)]
    [InlineData(0, 0, 1, 0, 0)]
    public void AnglesAreClockwise(float x1, float y1, float x2, float y2, float angle) =>
        Assert.Equal(angle, MathUtils.VectorAngle(new(x1, y1), new(x2, y2)), 3);

    /// <summary>
    /// Directions below the range snap to the nearer limit, so (-1, -1) becomes 170 degrees;
    /// straight down is equally far from both and goes to 10.
    /// </summary>
    [Theory]
    [InlineData(1, 0.01f, 10)]
    [InlineData(1, -1, 10)]
    [InlineData(0, -1, 10)]
    [InlineData(-1, -1, 170)]
    [InlineData(-1, 0, 170)]
    [InlineData(0, 3, 90)]
    [InlineData(1, 1, 45)]
    public void ADirectionIsKeptUpwards(float x, float y, float angle) =>
        AssertNear(MathUtils.DegreeToVector2(angle), MathUtils.Vector2Limiter(new(x, y), 10, 170));

    [Fact]
    public void Curves()
    {
        AssertNear(new(0, 2), MathUtils.rotate(new(2, 0), MathF.PI / 2));
        // The third point is the control point: a quarter of (4, 0) plus half of (2, 2) is (2, 1).
        AssertNear(new(2, 1), VantorHelper.CalculateBezierPoint(0.5f, new(0, 0), new(4, 0), new(2, 2)));
        AssertNear(new(5, 0), PolarCoordinates.CaculateSpiralLerp(0, MathF.Tau, 5, 1));
        // Halfway, both angle and radius are halved: π and 2.5.
        AssertNear(new(-2.5f, 0), PolarCoordinates.CaculateSpiralLerp(0, MathF.Tau, 5, 0.5f));
        AssertNear(new(-3, 4), PolarCoordinates.PolarToCartesian(PolarCoordinates.ToPolarCoord(new(-3, 4))));
    }

    static void AssertNear(Vector2 wanted, Vector2 found) => Assert.InRange(Vector2.Distance(wanted, found), 0, 0.001f);
}
