namespace BrickVolley;

/// <summary>What the battle shows on the field besides bricks and balls.</summary>
static class BattleSigns
{
    /// <param name="field">Between the bars of the screen.</param>
    public static Node Build(BattleBase battle, Vector2 field)
    {
        var signs = new Node("Signs");
        battle.InsertMask = signs.Add(Sleeping("InsertMask", Shade(field)));
        battle.ClearLineFx = signs.Add(Row(field.X));
        battle.SpeedUp = signs.Add(SpeedUp());
        battle.warningfx = signs.Add(Danger(field.X));
        battle.warningfx.LocalPosition = new(0, -field.Y / 2);
        battle.EdgeColliderContainer = signs.Add(new Node("RockOutline"));
        return signs;
    }

    /// <summary>The field darkens around the bricks while the player chooses one.</summary>
    static SpriteView Shade(Vector2 size) =>
        new(Kit.Art("Sparks/white")) { SortingLayer = "line", Size = size, Color = Tone.Ink.WithAlpha(0.55f) };

    /// <summary>The row that the glove would clear; a cell high in a template's measure.</summary>
    static Node Row(float width)
    {
        var light = new SpriteView(Kit.Art("Sparks/white")) { SortingLayer = "above_brick", Size = new(width, CellUnit.CellWidth), Color = Color.White };
        return Sleeping("ClearLine", light, new Animator(new Animation("choose", 0.8f)
            .Fade("", Ease.InOutSine, (0, 0.2f), (0.4f, 0.4f), (0.8f, 0.2f)).Loop()));
    }

    static Node SpeedUp()
    {
        var sign = new SpriteView(Kit.Art("Ui/sign_fast")) { SortingLayer = "above_brick", Order = 50 };
        return Sleeping("SpeedUp", sign, new Animator(new Animation("show", 1)
            .Zoom("", Ease.OutBack, (0, 0.4f), (0.25f, 2), (1, 2))
            .Fade("", Ease.Linear, (0, 0), (0.15f, 0.9f), (0.6f, 0.9f), (1, 0))));
    }

    /// <summary>A red light from behind the lower bar.</summary>
    static Node Danger(float width)
    {
        var light = new SpriteView(Kit.Art("Sparks/glow")) { Size = new(width * 1.8f, 7), Color = Tone.Red.Main };
        return Sleeping("Danger", light, new Animator(new Animation("warn", 1)
            .Fade("", Ease.InOutSine, (0, 0.1f), (0.5f, 0.6f), (1, 0.1f)).Loop()));
    }

    static Node Sleeping(string name, params ReadOnlySpan<Component> parts) => new(name, parts) { Active = false };
}
