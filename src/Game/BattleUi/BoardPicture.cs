/*
 * Draws the background and the living bricks again, scaled into this node's area, by reading the
 * real views at each Draw. It keeps no copy of the field, and draws nothing without a level grid.
 */
using System.Numerics;

namespace BrickVolley;

/// <summary>The field as it stands, small, while something covers the real one.</summary>
sealed class BoardPicture : Graphic
{
    protected override void Draw(Painter painter, Color tint)
    {
        if (!LevelManager.Instance.Alive() || LevelManager.Instance.battleLevelController.levelGrid is not { } grid)
            return;
        var field = LevelManager.Instance.BattleRect.ToRect();
        var area = RectNode.Area;
        // Applied from left to right: centre the field on zero, scale, move to the area's centre,
        // then to the node's place. The smaller ratio keeps the proportions: a 1000 by 1600 field
        // in a 500 by 400 area scales by 0.25 to 250 by 400.
        var toPicture = Matrix3x2.CreateTranslation(-field.Center) * Matrix3x2.CreateScale(Math.Min(area.Width / field.Width, area.Height / field.Height))
            * Matrix3x2.CreateTranslation(area.Center) * Node.WorldMatrix;
        Show(BattleManager.Instance.sr_CenterBg);
        foreach (var unit in grid.unitList)
            if (unit.Node.IsActive && unit.Get<BrickBase>() is { isDie: false, Sp: { Node.IsActive: true } view })
                Show(view);

        void Show(SpriteView view)
        {
            if (view.Sprite is { } picture)
                painter.Picture(picture, view.Node.WorldMatrix * toPicture, view.Area, tint, 0, SpriteView.Unit);
        }
    }
}
