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
    public SpriteView sr_TopBg = null!;
    public SpriteView sr_CenterBg = null!;
    public SpriteView sr_BottomBg = null!;

    // Where the balls start and land
    public Vector2 lastPos;
    public Vector2 startPos;
    public Vector2 fallPos;
    public bool isSetFallPos;
    public float firsetFallPosTime;

    // The balls
    public BallType curBallType;
    public Node? CurShootBallTmp;
    public Node? curShootBall;
    public Ball? ball;
    public ShootBallInfo curShootBallInfo = new();
    public Vector2 posOffset;
    public float scale = 1;
    public int BallCount = 20;
    /// <summary>Picked up in this volley; they join when the rows fall.</summary>
    public int AddBallCount;
    /// <summary>For this round only.</summary>
    public int RoundAddBall;
    /// <summary>For a row of wins.</summary>
    public int EventAddBall;
    /// <summary>How many more stretches of the aim line the ball's skin shows.</summary>
    public int BallAimExtraNum;
    public float BallSpeed = 5;
    /// <summary>Between two balls of a volley.</summary>
    public float FireDura = 0.02f;

    // This volley
    public Vector2 fireV;
    public float tC;
    public int shootBallCounter;
    public int fallBallCounter;
    public bool isFirstShootBall;
    public bool isDrawLine;
    public bool interRuptFire;
    public bool recyle;
    public bool shouldChangeToPlay;
    public bool secondSpeedUpfinish;
    bool hasHintedRecall;
    public float waitTimeCounter;
    public int hitBrickCount;
    public bool isFirstHitBrick;
    public Point fistHitPoint;
    public int OneShootKillBrickCount;
    public bool KilledBrick;
    public int scoreCounter;
    /// <summary>While above 0 the volley doesn't end, though every ball is home.</summary>
    public int WaitStatusWaitCounter;

    // This turn
    public bool isKillChocolate;
    public bool isKillVirus;
    /// <summary>An hourglass was hit: the rows stay.</summary>
    public bool HourGlass;
    public bool isWarning;
    public bool isGuideWithDrawn;
    /// <summary>Deaths by a prop whose effects must end before the player aims again.</summary>
    public int FxLockCount;

    // This battle
    public double gameTime;
    public int turnCount;
    public int mstep;
    public int mRound;
    public int killBrickCount;
    public int RemoveBrickCount;
    public int UnKillBrickRound;
    public int TotalBrickCount;
    public Vector2 FirstFire;
    public string szfirstHitPointList = "";
    public bool isWin;
    public bool _reStart;
    protected bool _isPause;
    public Node? LogoEff;

    // Score and targets
    public int score;
    public List<WinStruct> winConditionList = [];
    public List<int> ScoreStarList = [];
    public Dictionary<BrickType, BrickScoreStruct> scoreDic = [];
    public Dictionary<WinConditonType, int> collectDic = [];
    /// <summary>What effects in flight are going to collect.</summary>
    public Dictionary<WinConditonType, int> willCollectDic = [];
    protected int mAddGoldWithBrick;

    // Props and undo
    public ItemType curPropType = ItemType.None;
    public bool canUseDoubleBall;
    public bool _insertAniPlaying;
    public bool isUseWithdrawn;
    public int mWithDrawnCount;
    public int LastScore;
    public int lastAddGold;
    public Dictionary<WinConditonType, int> lastCollectDic = [];

    /// <summary>Volleys fired, undone ones too.</summary>
    public int Step => mstep;

    public int WithDrawnCount => mWithDrawnCount;

    public Vector2 FallPos => fallPos;

    /// <summary>Gold that bricks gave in this battle.</summary>
    public int AddGoldWithBrick
    {
        get => mAddGoldWithBrick;
        set
        {
            mAddGoldWithBrick = value;
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_GameCoin);
        }
    }
}
