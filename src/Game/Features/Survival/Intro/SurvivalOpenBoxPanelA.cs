/*
 * Shows a cub in a filling pit and reports each step of the player's answer to the analytics. Pit
 * builds the animated scene, and the base class lays out the box, counts the answers and leads
 * into the battle. The overrides here send their report first and then hand over to the base, so a
 * report precedes the effect it belongs to.
 */
using static BrickVolley.G_survival_guide_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A cub sits in a pit that fills with water: so the old survival mode begins.</summary>
[Box(UIKey.UI_SurvivalOpenBoxA, address)]
public sealed class SurvivalOpenBoxPanelA : SurvivalIntroBox
{
    const string address = "Assets/Prefabs/UI/Survival/SurvivalOpenBoxPanelA.prefab";

    /// <summary>The water's line, from the pit's middle.</summary>
    const float water = -30;

    [Template(address)]
    static Node Build() => Build(new SurvivalOpenBoxPanelA(), "ui_survival_intro_title", "ui_survival_intro_text", Pit());

    /// <summary>As in the battle: from the back wall to the front, the water swaying around the cub.</summary>
    static RectNode Pit()
    {
        // The pictures rise 20 over the water's line: depth is -30 + 20 + 230 = 220, so their
        // middle lies at -230 + 110 = -120 and their top at -10.
        const float floor = -230, crest = 20, depth = water + crest - floor;
        Image back = Plate("Survival/pit_water_back_6x6", 458, depth), front = Plate("Survival/pit_water_front_6x6", 458, depth);
        var cub = Picture("Survival/cub_ring_danger", 280);
        // The paths must match the names given to the nodes below. First and last keys are equal,
        // so the loop runs without a jump, and back and front water sway in opposite directions.
        var moves = new Animator(new Animation("float", 2.6f)
            .Shift("Room/Back", Ease.InOutSine, (0, new(-9, 0)), (1.3f, new(9, 4)), (2.6f, new(-9, 0)))
            .Shift("Room/Cub", Ease.InOutSine, (0, default), (1.3f, new(0, 12)), (2.6f, default))
            .Turn("Room/Cub", Ease.InOutSine, (0, -3), (1.3f, 3), (2.6f, -3))
            .Shift("Room/Front", Ease.InOutSine, (0, new(9, 0)), (1.3f, new(-9, 5)), (2.6f, new(9, 0))).Loop());
        var scene = new RectNode("Scene", 820, 620, new Clip(), moves).With(
            new Image(Art("Survival/field_green")) { TakesPointer = false, KeepsAspect = false }.Framed(820, 1980).At(Align.Center));
        return scene.With(new RectNode("Room", 480, 480).With(
            Picture("Survival/pit_back_6x6"), Plate("Survival/pit_stream", 56, 180).At(Align.Center, 140, 55),
            Picture("Survival/pit_pipe").At(Align.Center, 140, 175),
            back.Named("Back").At(Align.Center, 0, floor + depth / 2), cub.Named("Cub").At(Align.Center, -40, water + 63),
            front.Named("Front").At(Align.Center, 0, floor + depth / 2), Picture("Survival/pit_front_6x6")).At(Align.Center));
    }

    public override void Refresh()
    {
        Report(_show);
        base.Refresh();
    }

    protected override void OnClickClose()
    {
        Report(_click_close);
        base.OnClickClose();
    }

    protected override void OnClickHelpHim()
    {
        Report(_click_start);
        // Changed before the base call, which asks for the save.
        Player.UnlockSurvivalLV = false;
        base.OnClickHelpHim();
    }

    public override void Hide(bool isDestroy = false)
    {
        // The base has the same check, but it would come too late here: the hiding would be
        // reported again for a destroyed box.
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        base.Hide(isDestroy);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_survival_guide_scene(act);
}
