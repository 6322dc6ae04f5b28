namespace BrickVolley;

public sealed partial class BrickBase
{
    // The look
    /// <summary>A cell's width in hundredths of a world unit.</summary>
    public float width = 80;
    public float height = 80;
    public SpriteView? Sp;
    public Node? centerObj;
    public WorldText? HPtxt;
    public PicNumberTxt? PicNumber;
    /// <summary>From few hit points to many.</summary>
    public List<BrickChangeColorStruct> ColorSpriteList = [];
    public bool ColorChange = true;

    // Hit points
    public int hp = 50;
    public int MaxHp;
    /// <summary>Promised by hits that are still on their way.</summary>
    public int willReduceHp;
    int m_recordHp;

    // What can hurt it
    public bool NoEnemy;
    public bool BallT = true;
    public bool LaserT = true;
    public bool BombT = true;
    public bool LightingT = true;
    public bool ItemT = true;

    // Which messages the kind's components want
    public bool IsSendPlayMessage;
    public bool IsSendPlayEnter;
    public bool IsSendWaitEnter;
    public bool IsSendEndWait;
    public bool IsSendDoBeforeBrickTurnMessage;
    public bool IsSendDoBrickTurnMessage;
    public bool IsSendReviveMoveUp;
    public bool IsSendPositionChange;
    public bool IsSendDoBrickRemove;
    public bool IsSendSetIndex;
    public bool IsSendReduceHp;
    public bool IsSendReduceHpWithValue;
    public bool IsSendDieMessagge;

    // Death
    /// <summary>Off: the kind says itself when it leaves the field.</summary>
    public bool IsRemoveFromGrid = true;
    public float RemoveDelay = 0.5f;
    public bool IsHideChildrenWhenDie = true;
    /// <summary>Its death by a prop keeps the player from aiming until the kind's effect has played.</summary>
    public bool IsFxLock;
    public bool IfWinNeedToDestroy = true;
    public bool IsPlayDefaultDeathPartice = true;
    /// <summary>A colour's name in it stands for the brick's colour; one with "default" is tinted.</summary>
    public string DieEffectKey = "";
    public string[] colorStrs = ["yellow", "blue", "green", "purple", "red"];
    public Color[] DeathColors = SimpleHitEffect.DeathColors;

    // How it stands
    public int curColorIndex { get; set; } = 4;
    /// <summary>The battle took it off the field.</summary>
    public bool IsRemoved;
    public bool isTargeted;
    public bool isDie;
    public bool isIce;
    /// <summary>The ball that touched it last.</summary>
    public Ball? curHitBall;
    CellUnit? unit;
    bool _isStarted;
    Vector2 _centerPos = defautCenterPos;

    // The gates as they were before the ice
    bool needRecord;
    bool recordPreNoEnemy, recordPreBallT, recordPreLaserT, recordPreBombT, recordPreLightingT, recordPreItemT;

    static readonly Vector2 defautCenterPos = new(-10000);

    public int Hp => hp;

    /// <summary>The hit points when the player last began to aim.</summary>
    public int RecordHp => m_recordHp;

    public Color CurColor => DeathColors[curColorIndex];

    public bool IsDead => isDie;

    public bool IsTargeted
    {
        get => isTargeted;
        set => isTargeted = value;
    }

    public BrickType BrickType => Unit?.UnitPrefabKey ?? BrickType.Normal;

    /// <summary>Of a part, the kind of the whole.</summary>
    public BrickKind Kind => Whole?.Kind ?? BrickKind.Of(BrickType.Normal);

    /// <summary>Null on parts of a brick, such as a piece of a cake.</summary>
    public CellUnit? Unit
    {
        get
        {
            if (!_isStarted)
            {
                _isStarted = true;
                unit = Get<CellUnit>();
            }
            return unit;
        }
    }
}
