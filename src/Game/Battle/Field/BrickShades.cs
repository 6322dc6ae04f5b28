namespace BrickVolley;

/// <summary>Lifts the bricks off the land: a soft shadow below each of them, triangles aside.</summary>
sealed class BrickShades : Drawable
{
    const float reach = 0.13f, drop = 0.09f;

    readonly Sprite shade = Kit.Art("Field/shade"), round = Kit.Art("Field/shade_round");

    protected override void Draw(Painter painter, Color tint)
    {
        if (!LevelManager.Instance.Alive() || LevelManager.Instance.battleLevelController.levelGrid is not { } grid)
            return;
        foreach (var unit in grid.unitList)
        {
            if (!unit.Node.IsActive || unit.Kind.Shape != BrickShape.Box || unit.Get<BrickBase>() is not { isDie: false, Sp.Node.IsActive: true } brick)
                continue;
            var size = new Vector2(unit.ColCount, unit.RowCount) * CellUnit.CellWidth;
            painter.Quad(brick.ColorSpriteList.Count > 0 ? shade : round, unit.Node.WorldMatrix, new(new(-reach, -reach - drop), size + new Vector2(reach, reach - drop)), Painter.Whole, tint);
        }
    }
}
