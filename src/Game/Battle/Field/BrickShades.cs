namespace BrickVolley;

/// <summary>Lifts the bricks off the land: a soft shadow below each of them, triangles aside.</summary>
sealed class BrickShades : Drawable
{
    /// <summary>Only below the lower edge: the rest would lie hidden behind the brick, and cost time.</summary>
    const float low = -0.22f, high = 0.14f, beside = 0.06f, hidden = 0.07f;

    static readonly Rect seen = new(0, 0, 1, (hidden - low) / (high - low));

    readonly Sprite shade = Kit.Art("Field/shade"), round = Kit.Art("Field/shade_round");

    protected override void Draw(Painter painter, Color tint)
    {
        if (!LevelManager.Instance.Alive() || LevelManager.Instance.battleLevelController.levelGrid is not { } grid)
            return;
        foreach (var unit in grid.unitList)
        {
            if (!unit.Node.IsActive || unit.Kind.Shape != BrickShape.Box || unit.Get<BrickBase>() is not { isDie: false, Sp.Node.IsActive: true } brick)
                continue;
            // Nobody sees it behind the next brick.
            if (unit.ColCount == 1 && unit.GetMainCell()?.GetDownCell()?.Unit is { Kind.Shape: BrickShape.Box })
                continue;
            painter.Quad(brick.ColorSpriteList.Count > 0 ? shade : round, unit.Node.WorldMatrix,
                new(new(-beside, low), new(unit.ColCount * CellUnit.CellWidth + beside, hidden)), seen, tint);
        }
    }
}
