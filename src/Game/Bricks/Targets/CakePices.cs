namespace BrickVolley;

/// <summary>A piece of a cake: a brick without a unit of its own.</summary>
public sealed class CakePices : Component
{
    const float radius = 0.61f, numberAt = 0.47f;

    /// <summary>As a share of those of a whole brick.</summary>
    const float crumbs = 0.55f;

    public Cake? cake;

    /// <summary>Clockwise from the left.</summary>
    public int CakeIndex;

    Node middle = null!;

    public static BrickBase AddTo(BrickTemplate whole, Cake cake, int index)
    {
        // Each picture has the size of the whole cake.
        var body = new SpriteView(BrickTemplate.Art("cake_piece_" + index)) { SortingLayer = "brick" };
        var number = PicNumberTxt.Of(28, 37);
        number.Node.LocalPosition = On(index, 0.5f, numberAt);
        var brick = new BrickBase
        {
            Sp = body, PicNumber = number, ColorChange = false, IsRemoveFromGrid = false, IsSendDieMessagge = true,
        };
        var piece = whole.ColliderNode.Add(new Node("Piece" + index));
        foreach (var component in (Component[])
        [
            new Body(), brick, new SimpleFlash { FlashImg = body, pictxt = number },
            new DieCollectAble { CollectType = WinConditonType.Cake },
            new CakePices { cake = cake, CakeIndex = index, middle = number.Node },
        ])
            piece.Add(component);
        var wedge = new PolygonCollider { Points = [default, On(index, 1, radius), On(index, 0.5f, radius), On(index, 0, radius)] };
        piece.With(new Node("Sp", body), new Node("Collider", wedge) { Layer = Stage.BrickLayer }, number.Node);
        return brick;
    }

    /// <param name="share">Of the piece's width, clockwise.</param>
    static Vector2 On(int index, float share, float distance)
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * (1 - (index + share) / 4));
        return new Vector2(cos, sin) * distance;
    }

    /// <summary>Message: it is eaten.</summary>
    void die()
    {
        GameEffectManager.instance.PlayEffectScale(MaterialBursts.Key("crumbs"), middle.Position, LevelManager.Scale * crumbs);
        GameSoundManager.instance.playSoundByLock("sound_brick_crunch", 0.05f);
        // Asleep, it stays what it is when an undo wakes the others.
        Node.Active = false;
        cake?.ReducePieces(1);
    }
}
