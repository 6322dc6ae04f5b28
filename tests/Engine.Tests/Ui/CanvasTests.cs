/*
 * Checks that a canvas fills the camera's view at several screen shapes, and that code run at its
 * creation already sees its final size.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class CanvasTests : UiTest
{
    public override void Dispose()
    {
        // The view is shared between tests, so 1080 by 1920 is put back.
        View.Set(new(1080, 1920));
        base.Dispose();
    }

    /// <summary>
    /// Match 0 keeps the width at 1080 and 1 keeps the height at 1920. For 900 by 2100 the scale is
    /// 900 / 1080, so the height becomes 2100 * 1080 / 900 = 2520, over which 19.2 world units are
    /// spread.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 0, 1080, 1920, 0.01f)]
    [InlineData(540, 960, 1, 1080, 1920, 0.01f)]
    [InlineData(1440, 1920, 1, 1440, 1920, 0.01f)]
    [InlineData(900, 2100, 0, 1080, 2520, 19.2f / 2520)]
    public void ItFillsTheView(float width, float height, float match, float canvasWidth, float canvasHeight, float unit)
    {
        var camera = new Camera { IsForCanvases = true };
        World.Scene.Add(new Node("Eye", camera) { LocalPosition = new(3, 4) });
        var canvas = Screen.Need<Canvas>();
        canvas.Camera = camera;
        canvas.Match = match;
        var corner = Box(Screen, "Corner", new(0, 0, 10, 10));
        View.Set(new(width, height));
        Host.Step();
        Assert.Equal(new Vector2(canvasWidth, canvasHeight), Screen.Size);
        Assert.Equal(unit, corner.WorldScale.X, 1e-5f);
        Assert.Equal(Vector2.Zero, Vector2.Round(camera.ToScreen(corner.Position)));
        Assert.Equal(new Vector2(width, height), Vector2.Round(camera.ToScreen(Screen.WorldArea.Max)));
        Assert.True(corner.Covers(new(1, 1)));
    }

    [Fact]
    public void CodeThatRunsWhenAScreenOpensKnowsItsSize()
    {
        var template = new RectNode("Panel", new SizeReader(), new Canvas());
        var panel = template.Copy();
        Assert.Equal(new Vector2(1080, 1920), panel.Need<SizeReader>().Seen);
    }

    sealed class SizeReader : Component
    {
        public Vector2 Seen;

        /// <summary>
        /// Runs during Copy, so the size has to be right before any frame is stepped.
        /// </summary>
        protected override void OnCreate()
        {
            Get<Canvas>()!.Match = 1;
            Seen = RectNode.Size;
        }
    }
}
