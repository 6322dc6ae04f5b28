namespace BrickVolley;

/// <summary>Balls bounce off it where the haws are gone, and do no harm.</summary>
public sealed class CandyStick : Component
{
    /// <summary>For each haw.</summary>
    const float length = 0.7f;

    const float width = 0.14f;

    BoxCollider box2d = null!;
    SpriteView spr = null!;

    /// <summary>In the template's last place, so that it stays when its haw vanishes.</summary>
    public static CandyStick AddTo(BrickTemplate brick)
    {
        // Behind all bricks: it is seen between the haws.
        var view = new SpriteView(BrickTemplate.Art("candy_stick")) { SortingLayer = "grid", Order = 100 };
        var stick = new CandyStick { spr = view, box2d = new BoxCollider() };
        var node = brick.AddNode("Stick");
        node.LocalPosition = new(CellUnit.CellWidth / 2, 0);
        node.Add(stick);
        // Not right below the brick, or beams would take it for the haw.
        node.Add(new Node("Wood", stick.spr, stick.box2d) { Tag = "Stick", Layer = Stage.BrickLayer });
        return stick;
    }

    /// <param name="n">So many haws.</param>
    public void SetScale(int n)
    {
        spr.Size = new(width, length * n + 0.2f);
        spr.Node.LocalPosition = new(0, CellUnit.CellWidth / 2 * n);
        box2d.Size = new(width, length * n);
    }

    public void Break()
    {
        GameEffectManager.instance.PlayEffect("11_Wood2_fx", spr.Node.Position);
        Node.Active = false;
    }
}
