/*
 * Builds the node tree of the page around the pit and fills the fields that the other half of the
 * class animates and repaints. Build assembles the top band from Beam and Counter, adds the hidden
 * plate from Opening and then puts its own grounds into the pause box. Everything starts in the
 * first theme; Dress later swaps sprites and colours on the same nodes. Node names, tags and
 * animation names set here are looked up again at run time, so they have to change on both sides.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class SurivalBattlePanelA
{
    /// <summary>
    /// One piece of the beam. Three of them span 3240, the width that AboveTop is given as well.
    /// </summary>
    const float beamWidth = 1080;

    [Template(address)]
    static Node Build()
    {
        var theme = SurvivalTheme.All[0];
        var hud = new SurivalBattlePanelA { WinPanel = SurvivalWinA.Build(), LosePanel = SurvivalOverA.Build() };
        hud.txt_level = Text(66, 460, theme.Letters);
        hud.txt_level.UpperCase = true;
        hud.txt_savetheRabbit = Words("ui_survival_free_cub", 42, 330, TextStyle.Plain);
        hud.img_goalbg = Ground("survival_battle_bg04", 376, 92);
        // Kept in a field although it goes into the pause button, because Dress changes its sprite
        // by theme.
        hud.img_pausebg = Ground("survival_battle_bg02", 124, 124);
        var top = FieldBars.Band("TopWiget", isAbove: true,
            Beam(hud),
            PauseButton(hud, hud.img_pausebg).At(Align.Left, 30, 26),
            hud.txt_level.At(Align.Center, -16, 62),
            hud.img_goalbg.With(hud.txt_savetheRabbit.At(Align.Center, 0, 6)).At(Align.Center, -16, -30),
            Counter(hud, theme).At(Align.Right, -24, 18));
        var screen = Build(hud, top, Opening(hud, theme));
        // The order counts: setbgs shows the ground at index i for theme i + 1, so the first
        // belongs to theme 1 and the second to theme 2.
        hud.pausebgs = [PauseGround("survival_battle_bg02", "survival_battle_bg04"), PauseGround("survival_battle_bg06", "survival_battle_bg07")];
        var pause = hud.obj_setting.Node.Child("Box")!;
        foreach (var (i, ground) in hud.pausebgs.Index())
        {
            pause.Add(ground);
            // Add alone would put the grounds after the box's content. Places 0 and 1 keep them
            // behind it.
            ground.SiblingIndex = i;
        }
        // There is a box for that.
        hud.obj_setting.btn_openRetryBox!.Hidden();
        hud.btn_openQuit.At(Align.Lower, 0, 96);
        return screen;
    }

    /// <summary>
    /// Stretched to the given size, and deaf to the pointer so that it does not catch touches meant
    /// for what lies around it.
    /// </summary>
    static Image Ground(string art, float width, float height) =>
        new Image(Assets.Get<Sprite>($"Assets/Prefabs/Sprites/Battle/{art}.png")) { TakesPointer = false }.Framed(width, height);

    /// <summary>
    /// The inner picture is a child of the frame, so switching the returned node on or off takes
    /// both along.
    /// </summary>
    static Node PauseGround(string frame, string inside) =>
        Ground(frame, 900, 980).With(Ground(inside, 800, 850).At(Align.Center, 0, 8)).At(Align.Center, 0, -6).Node;

    /// <summary>Every second piece is mirrored, so that they fit.</summary>
    static Node Beam(SurivalBattlePanelA hud)
    {
        var beam = new RectNode("Beam").Filling();
        // Fills the space above the beam with plain sky. It is 900 high but raised by 899, so it
        // overlaps the beam by one unit and leaves no seam.
        beam.With(hud.AboveTop = new PlainFill(SurvivalTheme.All[0].Sky) { TakesPointer = false }.Framed(3 * beamWidth, 900));
        hud.AboveTop.At(Align.Upper, 0, 899);
        // The sides run -1, 0, 1, which places the pieces at -1080, 0 and 1080. The middle one
        // keeps its direction and the outer two are flipped by a scale of -1.
        hud.img_topbg = [.. Enumerable.Range(-1, 3).Select(side =>
        {
            var piece = Ground("survival_green_space_bg01", beamWidth, 264);
            piece.Node.LocalScale = new(side == 0 ? 1 : -1, 1);
            beam.With(piece.At(Align.Upper, side * beamWidth));
            return piece;
        })];
        return beam;
    }

    static Node Counter(SurivalBattlePanelA hud, SurvivalTheme theme)
    {
        hud.txt_rewardNum = Text(70, 120, theme.Letters);
        hud.txt_rewardTitle = Text(38, 226, TextStyle.Plain);
        var key = Picture("Bricks/survival_key", 100);
        // showTarfx names the same tag as the goal of the flying keys; without it they would have
        // no counter to head for.
        key.Node.Tag = CollectTrail.KeyCounter;
        // "wait" shrinks the count to nothing while the plate is shown, and "active" pops it up
        // from 0.3 over 1.35 to full size when the keys land.
        hud.tar_ani = new Animator(new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("wait", 0).Zoom("", Ease.Linear, (0, 0)),
            new Animation("active", 0.45f).Zoom("", Ease.OutBack, (0, 0.3f), (0.14f, 1.35f), (0.45f, 1)));
        // Sits on the label, while tar_ani sits on the "Count" node around it. On separate nodes
        // the two zooms multiply instead of overwriting each other.
        hud.CollectAniator = new Animator(new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("active", 0.35f).Zoom("", Ease.OutQuad, (0, 1), (0.08f, 1.4f), (0.35f, 1))
                .Glow("", Ease.OutQuad, (0, 0), (0.08f, 0.6f), (0.35f, 0)));
        hud.txt_rewardNum.Node.Add(hud.CollectAniator);
        return (hud.img_counterbg = CounterGround(254, 176, theme.Counter)).With(
            Row(4, key, new RectNode("Count", 120, 100, hud.tar_ani).With(hud.txt_rewardNum.At(Align.Center))).At(Align.Center, 0, 24),
            hud.txt_rewardTitle.At(Align.Lower, 0, 12)).Node;
    }

    /// <summary>Drops in from above; its keys leave before it does.</summary>
    static Node Opening(SurivalBattlePanelA hud, SurvivalTheme theme)
    {
        // The board drops in during the first 0.5 seconds, stays until 2.8 and is gone at 3. Its
        // keys grow between 0.6 and 0.9 and shrink from keysLeave, 2.1, to 2.25. That is the
        // moment when showTarfx sends off the flying ones, so the shared constant keeps both in
        // step.
        hud.NormalTarAni = new Animator(
            new Animation(targetAnimation, bannerTime)
                .Shift("Board", Ease.OutBack, (0, new(0, 1300)), (0.5f, default), (bannerTime - 0.2f, default), (bannerTime, new(0, 1300)))
                .Turn("Board", Ease.InOutSine, (0, -5), (0.5f, 2), (0.8f, -1), (1.1f, 0), (bannerTime, 0))
                .Zoom("Board/Keys", Ease.OutBack, (0, 0), (0.6f, 0), (0.9f, 1), (keysLeave, 1), (keysLeave + 0.15f, 0), (bannerTime, 0)))
            .On("key", targetAnimation);
        hud.txt_TarTitle = Text(52, 560, TextStyle.Plain);
        hud.txt_Tar_rewardNum = Text(100, 160, theme.Letters);
        hud.img_tarbg = Ground("survival_battle_bg04", 760, 470);
        // Part of the path "Board/Keys", by which the animation above and showTarfx find their
        // nodes.
        hud.img_tarbg.Node.Name = "Board";
        hud.img_tarbg.With(
            Picture("Survival/cub_ring_danger", 280).At(Align.Upper, 0, 250),
            Plate("Ui/title_green", 700, 180).At(Align.Upper, 0, 40)
                .With(Words("ui_survival_free_cub", 76, 560, Tone.Green.Letters, upper: true).At(Align.Center, 0, 8)),
            hud.txt_TarTitle.At(Align.Center, 0, 62),
            Row(10, Picture("Bricks/survival_key", 150), hud.txt_Tar_rewardNum.Hugging()).Named("Keys").At(Align.Center, 0, -76));
        return hud.NormalTagetPanel = new RectNode("Opening", hud.NormalTarAni).Filling().With(hud.img_tarbg.At(Align.Center, 0, 120)).Hidden();
    }
}
