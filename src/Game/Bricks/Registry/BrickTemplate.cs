namespace BrickVolley;

/// <summary>
/// Builds the template of a kind from its row. Its place is the lower left corner; a cell is 0.8 wide. The first
/// children are the picture, the collider and the number: they vanish when the brick dies, whatever comes later stays.
/// </summary>
public sealed class BrickTemplate
{
    static readonly string[] colours = ["yellow", "blue", "green", "purple", "red"];

    public BrickKind Kind { get; }

    public Node Root { get; }

    public CellUnit Unit { get; }

    public BrickBase Brick { get; }

    public SpriteView Picture { get; }

    /// <summary>On a node of its own, so that it can turn or go away alone.</summary>
    public Node ColliderNode { get; }

    /// <summary>For kinds that show their hit points.</summary>
    public PicNumberTxt? Number { get; }

    /// <summary>The brick's middle.</summary>
    public Vector2 Center => CellUnit.GetOffset(Kind.Columns, Kind.Rows);

    BrickTemplate(BrickKind kind)
    {
        Kind = kind;
        Unit = new CellUnit
        {
            UnitPrefabKey = kind.Type, ColCount = kind.Columns, RowCount = kind.Rows,
            ForRabbitStand = kind.Shape is not (BrickShape.Trigger or BrickShape.Own),
        };
        Brick = new BrickBase();
        Root = new Node(kind.Name, Unit, Brick, new PoolAble { ObjTypeInPool = "brick_" + kind.Type }, new Body());
        Picture = AddPicture(kind.Picture.Replace("{colour}", "red"), "Sp");
        ColliderNode = AddNode("Collider");
        ColliderNode.Layer = kind.Shape == BrickShape.RaysOnly ? Layers.Of("NoCollisionInAim") : Stage.BrickLayer;
        if (MakeCollider() is { } collider)
            ColliderNode.Add(collider);
        if (kind.Is(BrickTraits.Numbered))
            Number = AddNumber();
        SetUpBrick();
    }

    public static Node Build(BrickKind kind)
    {
        var template = new BrickTemplate(kind);
        kind.Parts?.Invoke(template);
        template.Listen();
        // Copies wake when they are in place.
        template.Root.Active = false;
        return template.Root;
    }

    public static Sprite Art(string name) => Kit.Art("Bricks/" + name);

    public T Add<T>(T component) where T : Component => Root.Add(component);

    /// <summary>A further picture over the brick's middle. The kind orders it in its "IndexChange".</summary>
    public SpriteView AddPicture(string art, string name)
    {
        var view = new SpriteView(Art(art)) { SortingLayer = "brick" };
        AddNode(name).Add(view);
        return view;
    }

    /// <summary>A further picture that moves and vanishes with the brick's own.</summary>
    public SpriteView AddDetail(string art, string name)
    {
        var view = new SpriteView(Art(art)) { SortingLayer = "brick" };
        Picture.Node.Add(new Node(name, view));
        return view;
    }

    /// <summary>Bones move in place of the picture.</summary>
    public OZKOsselPlayer AddSkeleton(string name)
    {
        Picture.Sprite = null;
        var player = new OZKOsselPlayer();
        var data = Assets.Get<SkeletonData>($"Assets/Art/Bricks/{name}.skeleton");
        Picture.Node.Add(new Node("Skeleton", new Skeleton(data), new SkeletonView { SortingLayer = "brick" }, player));
        return player;
    }

    /// <summary>Light behind all bricks, that leads the eye there.</summary>
    public Node AddShine(string name, string spark, float size, Color color)
    {
        var light = AddNode(name);
        light.Add(new SpriteView(Kit.Art("Sparks/" + spark)) { SortingLayer = "grid", Size = new(size), Color = color });
        return light;
    }

    /// <summary>Adds the component of a kind that snow can freeze.</summary>
    /// <param name="ice">The frozen picture.</param>
    public T AddFreezable<T>(T kind, string ice) where T : Freezable
    {
        (kind.sp, kind.IceSprite, kind.NumberText) = (Picture, Art(ice), Number);
        return Add(kind);
    }

    /// <summary>An empty place at the brick's middle.</summary>
    public Node AddNode(string name) => Root.Add(new Node(name) { LocalPosition = Center });

    void SetUpBrick()
    {
        Brick.Sp = Picture;
        Brick.PicNumber = Number;
        Brick.BallT = !Kind.Is(BrickTraits.Immune | BrickTraits.BallProof);
        Brick.LaserT = Brick.BombT = Brick.LightingT = !Kind.Is(BrickTraits.Immune | BrickTraits.Airy);
        Brick.ItemT = !Kind.Is(BrickTraits.Immune);
        Brick.IfWinNeedToDestroy = !Kind.Is(BrickTraits.Optional);
        Brick.ColorChange = !Kind.Is(BrickTraits.OneColour);
        Brick.IsFxLock = Kind.Is(BrickTraits.HoldsAim);
        Brick.IsRemoveFromGrid = !Kind.Is(BrickTraits.LeavesByItself);
        Brick.RemoveDelay = Kind.Is(BrickTraits.StaysLonger) ? 1 : Brick.RemoveDelay;
        Brick.DieEffectKey = Kind.DeathEffect;
        if (Kind.Picture.Contains("{colour}"))
            Brick.ColorSpriteList = [.. colours.Select((colour, i) =>
                new BrickChangeColorStruct((i + 1) / 5f, Art(Kind.Picture.Replace("{colour}", colour))))];
        else
            Brick.DeathColors = [.. colours.Select(static _ => Color.White.WithAlpha(0.55f))];
        Add(new SimpleFlash { FlashImg = Picture, pictxt = Number });
        AddSparks();
        if (Kind.Collects != WinConditonType.None && Kind.Pieces == 0)
            Add(new DieCollectAble { CollectType = Kind.Collects, trailSp = Picture.Sprite });
    }

    /// <summary>A glow and some splinters where balls hit.</summary>
    void AddSparks()
    {
        var glow = new Particles
        {
            SortingLayer = "brick", Sprites = [Kit.Art("Sparks/glow")], Burst = 1, Life = 0.1f, Speed = 0, Size = 2.6f * Math.Min(Center.X, Center.Y), IsLight = true,
        };
        // Below the number, which is read while it falls.
        var splinters = new Particles
        {
            SortingLayer = "brick", Sprites = [Kit.Art(Brick.ColorSpriteList.Count > 0 ? "Sparks/shard_block" : "Sparks/dot")], Burst = 5, Life = 0.1f, Speed = (4, 8), Size = (0.1f, 0.2f),
            FliesApart = true, Field = Center, Angle = (0, 360),
        };
        var hit = AddNode("Hit");
        hit.Add(new Node("Glow", glow));
        hit.Add(new Node("Splinters", splinters));
        hit.Active = false;
        Add(new SimpleHitEffect { FlashEffect = hit, Middle = Center, ps1 = glow, ps2 = splinters });
    }

    /// <summary>Hit points on the picture, for kinds that show them only when there are many.</summary>
    public PicNumberTxt AddCounter(float size, float room)
    {
        var counter = PicNumberTxt.Of(size, room);
        Picture.Node.Add(counter.Node).Active = false;
        (Brick.PicNumber, Root.Need<SimpleFlash>().pictxt) = (counter, counter);
        return counter;
    }

    PicNumberTxt AddNumber()
    {
        var isTriangle = Kind.Shape is >= BrickShape.LeftTop and <= BrickShape.RightBottom;
        var isPlain = Kind.Picture.Contains("{colour}");
        var (size, room) = isTriangle ? (34, 48) : isPlain ? (46, 72) : (38, 68);
        var number = PicNumberTxt.Of(size * (Math.Min(Kind.Columns, Kind.Rows) > 1 ? 1.4f : 1), room * Kind.Columns);
        Root.Add(number.Node).LocalPosition = Center + Kind.Shape switch
        {
            BrickShape.LeftTop => new Vector2(-1, 1.3f),
            BrickShape.RightTop => new Vector2(1, 1.3f),
            BrickShape.LeftBottom => new Vector2(-1, -1.3f),
            BrickShape.RightBottom => new Vector2(1, -1.3f),
            // Below, so that one still sees what it is.
            _ when !isPlain => new Vector2(0, -1.4f),
            _ => default,
        } * Center / 3;
        return number;
    }

    Collider? MakeCollider()
    {
        var (x, y) = (Center.X, Center.Y);
        return Kind.Shape switch
        {
            BrickShape.LeftTop => new PolygonCollider { Points = [new(-x, y), new(-x, -y), new(x, y)] },
            BrickShape.RightTop => new PolygonCollider { Points = [new(x, y), new(-x, y), new(x, -y)] },
            BrickShape.LeftBottom => new PolygonCollider { Points = [new(-x, -y), new(x, -y), new(-x, y)] },
            BrickShape.RightBottom => new PolygonCollider { Points = [new(x, -y), new(x, y), new(-x, -y)] },
            BrickShape.Own => null,
            _ => new BoxCollider { Size = Center * 2, IsTrigger = Kind.Shape == BrickShape.Trigger },
        };
    }

    /// <summary>The brick passes on just those messages for which some component has a method.</summary>
    void Listen()
    {
        // An animator has a method of that name, but it wants to know what to play.
        Brick.IsSendPlayMessage = Root.Takes("Play", 0);
        Brick.IsSendPlayEnter = Root.Takes("PlayEnter");
        Brick.IsSendWaitEnter = Root.Takes("WaitEnter");
        Brick.IsSendEndWait = Root.Takes("EndWait");
        Brick.IsSendDoBeforeBrickTurnMessage = Root.Takes("BeforeBrickTurn");
        Brick.IsSendDoBrickTurnMessage = Root.Takes("BrickTurn");
        Brick.IsSendReviveMoveUp = Root.Takes("RelifeMoveUp");
        Brick.IsSendPositionChange = Root.Takes("OnPositionChange");
        Brick.IsSendDoBrickRemove = Root.Takes("OnBrickRemoveInbattle");
        Brick.IsSendSetIndex = Root.Takes("IndexChange");
        Brick.IsSendReduceHp = Root.Takes("DoReduceHp");
        Brick.IsSendReduceHpWithValue = Root.Takes("DoReduceHpWithValue");
        Brick.IsSendDieMessagge = Root.Takes("die");
        Unit.NeedSendStateMessage = true;
        Root.Need<PoolAble>().RecyleInPoolTag = Root.Takes("RecyleInPool");
    }
}
