using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The panda has arrived, and a rabbit has a long way to go: so the second survival road begins.</summary>
[Box(UIKey.UI_SurvivalOpenBox, address)]
public sealed class SurvivalOpenBoxPanel : SurvivalIntroBox
{
    const string address = "Assets/Prefabs/UI/Survival/SurvivalOpenBoxPanel.prefab";

    [Template(address)]
    static Node Build() => Build(new SurvivalOpenBoxPanel(), "ui_survival_rabbit_title", "ui_survival_rabbit_text", Meadow());

    static RectNode Meadow()
    {
        var rabbit = Picture("Bricks/rabbit", 260);
        rabbit.RectNode.Pivot = new(0.5f, 0);
        var moves = new Animator(new Animation("hop", 1.2f)
            .Scale("Rabbit", Ease.InOutSine, (0, new(1.06f, 0.92f)), (0.3f, new(0.95f, 1.07f)), (0.6f, new(1.06f, 0.92f)), (0.9f, Vector2.One), (1.2f, new(1.06f, 0.92f)))
            .Shift("Rabbit", Ease.InOutSine, (0, default), (0.3f, new(0, 60)), (0.6f, default), (1.2f, default)).Loop());
        return new RectNode("Scene", 820, 620, new Clip(), moves).With(
            new Image(Art("Scenes/scene1_sky")) { TakesPointer = false }.Framed(820, 1200).At(Align.Upper),
            Picture("Scenes/scene1_near").At(Align.Lower, 0, -500),
            Rays(560, Tone.Yellow.Light.WithAlpha(0.8f)).At(Align.LowerRight, 100, -60),
            Picture("Bricks/gold_box", 200).At(Align.LowerRight, -90, 120),
            Picture("Survival/cub_cheer", 250).At(Align.LowerLeft, 30, 110),
            rabbit.Named("Rabbit").At(Align.LowerLeft, 270, 120));
    }

    /// <summary>The way is open all the same, and whoever is on the map of the pits sees it.</summary>
    protected override void Decline()
    {
        if (UIManager.Ins.curUI == UIKey.UI_SurvivalMapPanelA)
            UIManager.Ins.Show(UIKey.UI_SurvivalMap);
        else
            base.Decline();
    }
}
