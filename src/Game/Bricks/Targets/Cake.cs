namespace BrickVolley;

/// <summary>A plate with eight pieces, two in each of its cells. It goes when they are eaten.</summary>
public sealed class Cake : BrickBehaviour
{
    const int pieces = 8;

    /// <summary>How much of its length a piece loses until it is gone.</summary>
    const float bitten = 0.4f;

    bool inited;
    int counter;

    /// <summary>The hit points of each piece, while all have the same. Else their sizes tell: eight numbers would be too small to read.</summary>
    PicNumberTxt ofEach = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Cake, "cake_plate")
        {
            Size = (2, 2), Shape = BrickShape.Own, Collects = WinConditonType.Cake, Pieces = pieces, Points = new(52, 1500), Burst = "glass",
            Letters = [new('P', Strength: 0.25f)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var cake = brick.Add(new Cake());
        for (var i = 0; i < pieces; i++)
            cake.brickList.Add(CakePices.AddTo(brick, cake, i));
        cake.ofEach = PicNumberTxt.Of(60, 100);
        brick.AddNode("Each").With(cake.ofEach.Node);
        cake.ofEach.Node.Active = false;
    }

    /// <summary>Pieces 0 to 7, clockwise from the left.</summary>
    public List<BrickBase> brickList = [];

    public override IReadOnlyList<BrickBase> Struck => brickList.FindAll(static piece => !piece.isDie && piece.Node.Active);

    public override bool IsWorthHitting => brickList.Exists(static piece => piece.ShouldBeTarget);

    protected override void OnEnable()
    {
        if (!inited)
            Init();
    }

    /// <summary>Once, until the brick goes back to the pool: an undo finds it half eaten. The level may leave pieces out.</summary>
    void Init()
    {
        inited = true;
        counter = 0;
        for (var i = 0; i < pieces; i++)
        {
            var hits = unit.GetCellUnitValue(CellUnitDataType.CAKE_HP1 + i);
            if (hits < 0)
                hits = unit.HpValue;
            brickList[i].Node.Active = hits > 0;
            brickList[i].ShowAllChildren();
            brickList[i].InitMaxHp(hits);
            if (hits > 0)
                counter++;
        }
    }

    protected override void OnFrame()
    {
        var hits = brickList.Find(static piece => piece.Node.Active)?.Hp ?? 0;
        foreach (var piece in brickList)
        {
            piece.PicNumber!.Node.Active = false;
            // Eaten from its rim.
            piece.Sp!.Node.Zoom = piece.MaxHp > 0 ? 1 - bitten * (1 - (float)piece.Hp / piece.MaxHp) : 1;
        }
        ofEach.Node.Active = counter > 0 && brickList.TrueForAll(piece => !piece.Node.Active || piece.Hp == hits);
        ofEach.Number = hits;
    }

    /// <summary>Message: it is drawn at another place in the row of bricks.</summary>
    void IndexChange(int index)
    {
        for (var i = 0; i < pieces; i++)
            brickList[i].SetIndex(index + i + 2);
    }

    public void ReducePieces(int v)
    {
        counter -= v;
        if (counter == 0)
            brick.ReduceHpWithOutCheck(BrickBase.SureKill);
    }

    /// <summary>The two that lie in that cell.</summary>
    public List<BrickBase> GetBrickBaseByCell(GridCell cell) => unit.cells.IndexOf(cell) switch
    {
        0 => [brickList[6], brickList[7]],
        1 => [brickList[4], brickList[5]],
        2 => [brickList[0], brickList[1]],
        3 => [brickList[2], brickList[3]],
        _ => [],
    };

    /// <summary>A rocket is on its way: it strikes the first cell that is worth it. Says which.</summary>
    public GridCell ReuduceHpByMissileDelay(float delay)
    {
        var hit = unit.cells.Find(cell => GetBrickBaseByCell(cell).Exists(static piece => piece.ShouldBeTarget)) ?? unit.cells[0];
        foreach (var piece in GetBrickBaseByCell(hit))
            piece.ReduceHpDelay(BrickBase.SureKill, HarmType.Missile, delay);
        return hit;
    }

    void RecyleInPool() => inited = false;
}
