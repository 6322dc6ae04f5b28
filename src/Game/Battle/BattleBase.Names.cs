/*
 * Forwards older names to four state objects that live for different spans, so the object behind a
 * name decides when its value is reset. Begin replaces all of them. An undo puts volley.Before in
 * the place of standing, while attempt keeps its counts, and doFinishNpcTurn replaces turn. Nearly
 * all setters only store; AddGoldWithBrick also pays the player and sends an event.
 */
namespace BrickVolley;

/// <summary>The names by which bricks, balls, screens and rules ask for the state of the battle.</summary>
public abstract partial class BattleBase
{
    // This try at the level
    public double gameTime { get => attempt.Seconds; set => attempt.Seconds = value; }
    public int turnCount { get => attempt.Aims; set => attempt.Aims = value; }
    public int mstep { get => attempt.Shots; set => attempt.Shots = value; }
    public int mWithDrawnCount { get => attempt.Undos; set => attempt.Undos = value; }
    public int killBrickCount { get => attempt.Kills; set => attempt.Kills = value; }
    public int RemoveBrickCount { get => attempt.Removed; set => attempt.Removed = value; }
    /// <summary>
    /// Kept in standing, unlike its neighbours, so an undo turns it back; the same goes for
    /// szfirstHitPointList and WaitStatusWaitCounter.
    /// </summary>
    public int UnKillBrickRound { get => standing.VainShots; set => standing.VainShots = value; }
    /// <summary>
    /// Init_Enter sets it from the bricks left at the start; AddScoreInBattle divides by it to get
    /// the share one volley has scored.
    /// </summary>
    public int TotalBrickCount { get => attempt.Bricks; set => attempt.Bricks = value; }
    public string szfirstHitPointList { get => standing.FirstHits; set => standing.FirstHits = value; }
    public bool isWin { get => attempt.IsWon; set => attempt.IsWon = value; }
    public List<WinStruct> winConditionList { get => attempt.Targets; set => attempt.Targets = value; }
    public List<int> ScoreStarList { get => attempt.Stars; set => attempt.Stars = value; }
    public int WaitStatusWaitCounter { get => standing.Holds; set => standing.Holds = value; }
    /// <summary>
    /// Lock_Update clears it when no brick is dying by a prop any more, even if some never lowered
    /// it.
    /// </summary>
    public int FxLockCount { get => attempt.FxLocks; set => attempt.FxLocks = value; }
    public Vector2 FirstFire => attempt.FirstAim ?? Vector2.UnitX;
    public bool _reStart => !hasBegun;
    public int Step => attempt.Shots;
    public int WithDrawnCount => attempt.Undos;

    // What an undo brings back
    public int score { get => standing.Score; set => standing.Score = value; }
    public int mRound { get => standing.Round; set => standing.Round = value; }
    public int BallCount { get => standing.Balls; set => standing.Balls = value; }
    public int RoundAddBall { get => standing.RoundBalls; set => standing.RoundBalls = value; }
    public int AddBallCount { get => standing.FoundBalls; set => standing.FoundBalls = value; }
    public bool canUseDoubleBall { get => standing.CanDoubleBalls; set => standing.CanDoubleBalls = value; }
    public Vector2 startPos { get => standing.Start; set => standing.Start = value; }
    /// <summary>
    /// The live dictionary, not a copy. Ask for it anew after an undo or a new try, since standing
    /// is then another object.
    /// </summary>
    public Dictionary<WinConditonType, int> collectDic => standing.Collected;
    public Dictionary<WinConditonType, int> willCollectDic => standing.Claimed;
    public int mAddGoldWithBrick => standing.Gold;

    /// <summary>
    /// Takes the new total, not the gain: if Gold is 5 and 8 is assigned after the win is booked,
    /// the player gets 3 at once.
    /// </summary>
    public int AddGoldWithBrick
    {
        get => standing.Gold;
        set
        {
            // Knocked off by what was still on its way when the level was won.
            if (attempt.IsBooked)
                PlayerInfoManager.instance.AddDiamond(value - standing.Gold);
            // Must follow the payment, which needs the old total for the difference.
            standing.Gold = value;
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_GameCoin);
        }
    }

    /// <summary>
    /// Read from the standing that an undo would bring back.
    /// </summary>
    public int LastScore => volley.Before.Score;
    public int lastAddGold => volley.Before.Gold;
    public Vector2 lastPos => volley.Before.Start;
    public Dictionary<WinConditonType, int> lastCollectDic => volley.Before.Collected;

    // The volley
    public Vector2 fireV { get => volley.Direction; set => volley.Direction = value; }
    public int shootBallCounter { get => volley.Shot; set => volley.Shot = value; }
    public int fallBallCounter { get => volley.Home; set => volley.Home = value; }
    /// <summary>
    /// Stored as elapsed time but read and set as a moment: at Clock.Now 50 a SinceLanding of 2
    /// reads as 48, and setting 45 stores 5.
    /// </summary>
    public float firsetFallPosTime { get => Clock.Now - volley.SinceLanding; set => volley.SinceLanding = Clock.Now - value; }
    public float tC { get => volley.SinceLastBall; set => volley.SinceLastBall = value; }
    public float waitTimeCounter { get => volley.SinceStrayBalls; set => volley.SinceStrayBalls = value; }
    public bool interRuptFire { get => volley.IsCutShort; set => volley.IsCutShort = value; }
    public bool recyle { get => volley.IsRecalled; set => volley.IsRecalled = value; }
    public bool shouldChangeToPlay { get => volley.IsOver; set => volley.IsOver = value; }
    /// <summary>
    /// Setting it takes nothing back by itself; Undo does that. The steps of the fall stop when
    /// they see it, and doFinishNpcTurn then restores the turn from before the volley.
    /// </summary>
    public bool isUseWithdrawn { get => volley.IsUndone; set => volley.IsUndone = value; }
    public bool isGuideWithDrawn { get => volley.TeachesUndo; set => volley.TeachesUndo = value; }
    public int hitBrickCount { get => volley.Hits; set => volley.Hits = value; }
    public int OneShootKillBrickCount { get => volley.Kills; set => volley.Kills = value; }
    public bool KilledBrick { get => volley.HasKilled; set => volley.HasKilled = value; }
    /// <summary>
    /// AddScoreInBattle raises it for each brick that scores by hits: the 5th of 40 gives a share
    /// of 0.125, and so a multiplier of 1.3.
    /// </summary>
    public int scoreCounter { get => volley.Scored; set => volley.Scored = value; }
    public Vector2 fallPos => volley.Landing ?? standing.Start;
    public Vector2 FallPos => fallPos;
    /// <summary>
    /// True pins the current fallPos: a landing already known stays, otherwise the start position
    /// becomes the landing. False forgets it.
    /// </summary>
    public bool isSetFallPos { get => volley.Landing is not null; set => volley.Landing = value ? fallPos : null; }
    public bool secondSpeedUpfinish => volley.HasSpedUp;
    public bool isFirstShootBall => volley.Shot == 0;
    public bool isFirstHitBrick => volley.FirstHit is null;
    /// <summary>
    /// (-1, -1) until the volley has hit a brick.
    /// </summary>
    public Point fistHitPoint => volley.FirstHit ?? new(-1, -1);

    // The turn
    public bool HourGlass { get => turn.HasHourGlass; set => turn.HasHourGlass = value; }
    /// <summary>
    /// Keeps SpreadChocolate from growing a new piece this turn.
    /// </summary>
    public bool isKillChocolate { get => turn.HasKilledChocolate; set => turn.HasKilledChocolate = value; }
    public bool isKillVirus { get => turn.HasKilledVirus; set => turn.HasKilledVirus = value; }
    public bool isWarning { get => turn.IsWarned; set => turn.IsWarned = value; }
}
