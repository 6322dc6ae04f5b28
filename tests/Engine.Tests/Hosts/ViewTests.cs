/*
 * Checks which part of a window View.Fit gives to the game: all of a portrait window, and a strip
 * of at most 9:16 in a wide one.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class ViewTests
{
    /// <summary>A hair wider, and the game would take it for a tablet.</summary>
    [Fact]
    public void BesideDarkStripsTheViewIsNeverWiderThanThePictureIsDrawn()
    {
        for (var height = 300; height < 2400; height++)
        {
            var (_, size) = View.Fit(new Vector2(height * 2, height));
            // Whole pixels may cost up to one in width: 301 high gives 169, not 169.3.
            Assert.InRange(size.X / size.Y, 9f / 16 - 1f / height, 9f / 16);
        }
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(541, 960)]
    [InlineData(700, 1241)]
    [InlineData(768, 1024)]
    public void APortraitWindowIsFilled(float width, float height) =>
        Assert.Equal((Vector2.Zero, new(width, height)), View.Fit(new(width, height)));
}
