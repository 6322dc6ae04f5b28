/*
 * Checks the tutorial: its panel with the hole over a target, the steps it moves through, the
 * masks and the speech bubble. Player.GuideId holds the step; Open sets it before showing the
 * panel, and touching the target or losing the brick moves it on. A battle's start can set it back
 * to that level's lesson. Buttons made by AddButton count in clicks what gets through a mask.
 */
using System.Numerics;
using BrickVolley.Tests.Battle;

namespace BrickVolley.Tests.Home;

public sealed class GuideTests : BattleTest
{
    /// <summary>
    /// Values of GuideId for two steps that follow each other; the second is about a brick.
    /// </summary>
    const int hammer = 2, hit = 3;

    int clicks;

    public GuideTests()
    {
        ConfigManager.Instance.InitConfig();
        var sdk = new SDKManager();
        World.Root.Add(new Node("Platform", sdk));
        sdk.InitSDK();
    }

    /// <summary>A stand-in for a booster's button.</summary>
    RectNode AddButton(string name)
    {
        var button = new Button { Clicked = () => clicks++ }.Framed(160, 160, new TouchArea()).Named(name).At(Align.Lower, -300, 100);
        // Needs a screen that is already shown, as the button is hung into the first one found.
        World.Find<UIBase>()!.Node.Add(button.Node);
        return button.RectNode;
    }

    GuidePanel Open(int step)
    {
        Player.GuideId = step;
        return Show<GuidePanel>(UIKey.UI_Guide);
    }

    [Fact]
    public void OnlyTheTargetCanBeTouchedAndThatEndsTheStep()
    {
        UIManager.Ins.Show(UIKey.UI_BattleTop);
        Host.Step(2);
        var button = AddButton("PropBox");
        var other = AddButton("Other").At(Align.Center);
        Open(hammer);

        // Neither a touch beside the target nor Escape may end the step, or the player could get
        // past the lesson.
        Click(other);
        Host.Tap(Key.Escape);
        Assert.Equal((0, hammer, true), (clicks, Player.GuideId, UIManager.Ins.HasBox));

        // Let go over the button, but pressed elsewhere: it doesn't answer, so it isn't done.
        var camera = UIManager.Ins.UICamera!;
        Host.Drag(camera.ToScreen(other.WorldArea.Center), camera.ToScreen(button.WorldArea.Center));
        Assert.Equal((0, hammer), (clicks, Player.GuideId));

        // One click does both: the button under the hole answers, and the step goes from 2 to 3
        // and closes the panel.
        Click(button);
        Assert.Equal((1, hit, false), (clicks, Player.GuideId, UIManager.Ins.HasBox));
    }

    [Fact]
    public void TheHoleLiesOnTheBrickAndTheStepEndsWhenTheBrickGoes()
    {
        Start(string.Join("\n", Enumerable.Repeat(". . . 50 . . . . . .", 8)));
        var brick = World.Find("NormalBrickInBattle93")!.Need<BrickBase>();
        var guide = Open(hit);
        var field = AssertCovered();
        // The mask takes no touch over the brick, so that it reaches the field; a little to the
        // right it does.
        Assert.False(guide.Mask.Takes(field, UIManager.Ins.UICamera));
        Assert.True(guide.Mask.Takes(field + new Vector2(100, 0), UIManager.Ins.UICamera));

        // In another window the field lies elsewhere.
        Host.Resize(new(720, 960));
        Host.Run(0.3f);
        AssertCovered();
        // And the screen fits it as any other does.
        Assert.Equal(1, guide.Get<Canvas>()!.Match);

        // Far more than the brick's 50, so it goes at once, and its going ends the step without a
        // touch.
        brick.ReduceHpWithOutCheck(1000);
        Host.Step(2);
        Assert.Equal((hit + 1, false), (Player.GuideId, UIManager.Ins.HasBox));

        Vector2 AssertCovered()
        {
            // Brick and hole are seen by different cameras, so their places can be compared only
            // on the screen, to within one pixel.
            var (place, hole) = (Battle.BattleCamera.ToScreen(brick.CenterPos()), UIManager.Ins.UICamera!.ToScreen(guide.mtar.WorldArea.Center));
            Assert.InRange(Vector2.Distance(place, hole), 0, 1);
            return place;
        }
    }

    [Fact]
    public void AStepWithoutItsTargetIsDone()
    {
        UIManager.Ins.Show(UIKey.UI_Guide);
        Host.Step(3);
        Assert.False(UIManager.Ins.HasBox);
    }

    /// <summary>
    /// On the levels 9, 11 and 16 the battle's start sets steps 2, 4 and 7, whether the player's
    /// step was behind or ahead. Level 17 leaves step 8 alone.
    /// </summary>
    [Theory]
    [InlineData(hammer, 9, hammer)]
    // Broken off in the middle.
    [InlineData(hit, 9, hammer)]
    // Finished, and the level is played again.
    [InlineData(4, 9, hammer)]
    [InlineData(8, 16, 7)]
    [InlineData(8, 17, 8)]
    // Missed on its own level.
    [InlineData(hit, 11, 4)]
    [InlineData(hammer, 16, 7)]
    public void ALessonComesWithEachTryAtItsLevel(int step, int level, int due)
    {
        (Player.GuideId, Player.CurrentLevelNum) = (1, 1);
        // Has to exist before the event is sent, since it is what answers it. It is made at step 1
        // on level 1, so the case under test is met only by the event.
        _ = new GuideDataMgr();
        (Player.GuideId, Player.CurrentLevelNum) = (step, level);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_START);
        Assert.Equal(due, Player.GuideId);
    }

    [Fact]
    public void AHoleThatWasPlacedStaysThere()
    {
        UIManager.Ins.Show(UIKey.UI_BattleTop);
        Host.Step(2);
        var mask = new SurvivalMapGuideMask();
        World.Find<UIBase>()!.Node.Add(new RectNode("Mask", mask).Filling());
        var target = AddButton("Target");
        mask.Reset(target, MaskType.OnlyClickArea, GoldGuideSpriteType.Type2);
        // Measured before the target moves, as the hole must keep this place and only grow by the
        // offset.
        var hole = target.BoundsIn(mask.Node);

        Click(target);
        Assert.Equal((1, true), (clicks, mask.InSide));
        target.LocalPosition += new Vector2(300, 0);
        mask.ChangeOffset(new(5));
        Host.Step();
        Assert.Equal((hole.Min - new Vector2(5), hole.Max + new Vector2(5)), (mask.targetMin, mask.targetMax));

        // Without a target, every place is the right one.
        target.Active = false;
        // With the target switched off, a touch anywhere counts as inside, so a missing button
        // can't lock the player in.
        Click(mask.Node);
        Assert.Equal((1, true), (clicks, mask.InSide));
    }

    [Theory]
    [InlineData(Align.UpperLeft)]
    [InlineData(Align.Right)]
    [InlineData(Align.Lower)]
    public void ABubbleNeverCoversWhatItIsAbout(Align place)
    {
        UIManager.Ins.Show(UIKey.UI_BattleTop);
        Host.Step(2);
        var (screen, bubble) = ((RectNode)World.Find<UIBase>()!.Node, GuideBubble.Build());
        var target = new RectNode("Target", 300, 160).At(place);
        screen.With(target, bubble);
        bubble.Say(string.Join(' ', Enumerable.Repeat("Four words, many times.", 5)), target.BoundsIn(screen));
        Host.Run(0.5f);

        var said = bubble.Node.GetBelow<Image>()!.RectNode.BoundsIn(screen);
        Assert.False(said.Overlaps(target.BoundsIn(screen)));
        // Cutting the bubble to the screen changes nothing, so no part of it lies outside.
        Assert.Equal(said, said.Cut(screen.Area));
    }

    [Theory]
    [InlineData("", 1)]
    [InlineData("7", 1)]
    [InlineData("Two lines, both of them short", 2)]
    public void ABubbleIsNoWiderThanItsLines(string words, int lines)
    {
        var text = Kit.Text(50, 620);
        text.Text = words;
        var size = text.NarrowSize(400);
        Assert.InRange(size.X, 0, 400);
        // Allows half a line to spare: one line of size 50 must stay below 112.5, two below 187.5.
        Assert.True(size.Y < (lines + 0.5f) * 50 * 1.5f);
    }

    [Fact]
    public void WhatMustNotBeTouchedIsTappedAwayAfterAMoment()
    {
        UIManager.Ins.Show(UIKey.UI_BattleTop);
        Host.Step(2);
        var mask = new GuideMaskNoTouch { TargetItem = AddButton("Target") };
        World.Find<UIBase>()!.Node.Add(new RectNode("Mask", mask).Filling());
        var closed = 0;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseGuide, _ => closed++);

        // Comes too early and must do nothing. The same click a second later closes the guide, and
        // neither of them may reach the button.
        Click(mask.TargetItem);
        Assert.Equal(0, closed);
        Host.Run(1);
        Click(mask.TargetItem);
        Assert.Equal((0, 1), (clicks, closed));
    }
}
