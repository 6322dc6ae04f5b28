namespace BrickVolley;

public abstract partial class BattleBase
{
    // Things of the scene
    public AimLineController aimlineController = null!;
    /// <summary>Its children are the balls, in the order in which they are shot.</summary>
    public Node BallShootPosT = null!;
    public Node CurBallContainer = null!;
    /// <summary>The template of a ball picked up on the field.</summary>
    public Node AddWhiteBall = null!;
    public WorldText BallConterTxt = null!;
    public WorldText BallFallConterTxt = null!;
    public Node InsertMask = null!;
    public Node ClearLineFx = null!;
    public Camera BattleCamera = null!;
    public Node SpeedUp = null!;
    public Node warningfx = null!;
    public Node StartBallEffectConainter = null!;
    public Node EndBallEffectConainter = null!;
    public Node EdgeColliderContainer = null!;

    // What begins anew together
    protected Attempt attempt = new();
    protected Standing standing = new();
    protected Volley volley = new();
    protected Turn turn = new();

    // The balls of this level
    public BallType curBallType;
    public Node? CurShootBallTmp;
    public Node? curShootBall;
    public Ball? ball;
    public ShootBallInfo curShootBallInfo = new();
    public Vector2 posOffset;
    public float scale = 1;
    /// <summary>For a winning streak.</summary>
    public int EventAddBall;
    /// <summary>How many more stretches of the aim line the ball's skin shows.</summary>
    public int BallAimExtraNum;
    public float BallSpeed = 5;
    /// <summary>Between two balls of a volley.</summary>
    public float FireDura = 0.02f;

    public bool isDrawLine;
    protected bool _isPause;
    public Node? LogoEff;
    public Dictionary<BrickType, BrickScoreStruct> scoreDic = [];

    /// <summary>Where the foxes may go in this turn.</summary>
    public List<HayStrack> emptyHayStrackList = [];

    public List<HayStrack> EmptyHayStrackList => emptyHayStrackList;

    // Props
    public ItemType curPropType = ItemType.None;
    public bool _insertAniPlaying;
}
