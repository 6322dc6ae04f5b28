/*
 * Checks that field and buttons stay visible and apart in windows from narrow to wide. The window
 * is resized and given three frames to lay itself out, then corners are turned into pixels: the
 * field through the battle camera, the parts through the camera of the interface. Both end in the
 * same window, so they can be compared.
 */
using System.Numerics;

namespace BrickVolley.Tests.BattleUi;

public sealed class WindowFormTests : HudTest
{
    /// <summary>
    /// 540 by 960 is exactly 9 to 16, and 541 by 960 is just wider, so both sides of that form are
    /// tried.
    /// </summary>
    [Theory]
    [InlineData(412, 960)]
    [InlineData(540, 960)]
    [InlineData(541, 960)]
    [InlineData(608, 1080)]
    [InlineData(580, 960)]
    [InlineData(600, 960)]
    [InlineData(640, 960)]
    [InlineData(720, 960)]
    public void TheWholeFieldAndEveryButtonAreInSight(int width, int height)
    {
        Begin(number: 14);
        Host.Resize(new(width, height));
        Host.Step(3);

        var field = LevelManager.Instance.BattleRect.ToRect();
        var (low, high) = (Battle.BattleCamera.ToScreen(field.Min), Battle.BattleCamera.ToScreen(field.Max));
        AssertInView("The field", low, high);
        foreach (var part in (Component[])[Hud.btn_pause, Hud.Diamonds, Hud.Node.GetBelow<BattleCollectAbleWatcher>()!, Hud.Props.btn_hammer, Hud.Props.btn_cleanFive])
        {
            var (from, to) = OnScreen(part);
            AssertInView(part.Node.Name, from, to);
            // A part in the upper half has to begin above the field, any other has to end below
            // it, with one pixel to spare.
            Assert.True(part.Node.Position.Y > 0 ? from.Y > high.Y - 1 : to.Y < low.Y + 1, $"{part.Node.Name} lies over the field");
        }

        void AssertInView(string what, Vector2 from, Vector2 to) =>
            Assert.True(from.X > -1 && from.Y > -1 && to.X < width + 1 && to.Y < height + 1, $"{what} is cut off: {from} to {to}");
    }

    /// <summary>The button that ends the pause lies where the one that began it was, in whatever window.</summary>
    [Fact]
    public void ThePauseEndsWhereItBegan()
    {
        Begin(number: 14);
        Hud.ShowPause();
        foreach (var width in (int[])[720, 412])
        {
            Host.Resize(new(width, 960));
            Host.Step(3);
            var ((from, to), (otherFrom, otherTo)) = (OnScreen(Hud.obj_setting.tran_settingPause), OnScreen(Hud.btn_pause));
            // The distances of both corners are added, so a change of size is noticed as well as a
            // shift.
            Assert.True(Vector2.Distance(from, otherFrom) + Vector2.Distance(to, otherTo) < 3, $"{from} to {to} instead of {otherFrom} to {otherTo}");
        }
    }

    static (Vector2, Vector2) OnScreen(Component part)
    {
        var camera = UIManager.Ins.UICamera!;
        var area = part.RectNode!.WorldArea;
        return (camera.ToScreen(area.Min), camera.ToScreen(area.Max));
    }
}
