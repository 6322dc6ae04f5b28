namespace BrickVolley;

/// <summary>
/// One battle as a machine of turns: aim, volley, fall, the bricks' turn, until it is won or lost. The battle and
/// the old survival battle share it and keep an instance of their own each.
/// </summary>
public abstract partial class BattleBase : Component
{
    public enum BattleStates { UnInit, Init, Wait, Play, Fall, NpcTurn, Lose, Win, Insert, Lock }

    public const float BaseBallSpeed = 18;

    /// <summary>
    /// The battle that runs now. Null outside a battle: what comes late then has nobody left to tell.
    /// </summary>
    public static BattleBase? Running
    {
        get
        {
            BattleBase? battle = LevelManager.IsOldSurvival ? BattleManagerA.Instance : BattleManager.Instance;
            return battle.Alive() ? battle : null;
        }
    }

    public StateMachine<BattleBase, BattleStates> fsm = null!;

    public BattleStates CurBattleState => fsm.State;

    public BattleStates getState() => fsm.State;

    /// <summary>For the screen around the field: its opening is over, or a prop is put away.</summary>
    public void ChangeToPlay()
    {
        if (!attempt.IsWon && CurBattleState is (BattleStates.Init or BattleStates.Insert))
            fsm.ChangeState(BattleStates.Play);
    }

    /// <summary>The player aims a prop instead of the balls.</summary>
    public void ChangeToInsert()
    {
        if (CurBattleState == BattleStates.Play)
            fsm.ChangeState(BattleStates.Insert);
    }

    public void ChangeToUnInit() => fsm.ChangeState(BattleStates.UnInit);

    /// <summary>Battles begun since the program started.</summary>
    protected abstract ref int Counter { get; }

    /// <summary>The most hit points on the field in each group of kinds.</summary>
    protected abstract Dictionary<BloodCalType, int> BloodDic { get; }

    /// <summary>Becomes the instance of its class, unless there is one.</summary>
    protected abstract bool Enlist();

    protected override void OnCreate()
    {
        if (!Enlist())
        {
            Node.Destroy();
            return;
        }
        attempt.Targets = [new(WinConditonType.AllBrick, 0), new(WinConditonType.None, 0), new(WinConditonType.None, 0)];
        attempt.Stars = [0, 0, 0];
        foreach (var row in ConfigManager.Instance.Get<BrickScoreConfig>()?.list ?? [])
            scoreDic[row.brickKey] = new(row.brickKey, row.scoreType, row.scoreNum);
        fsm = new(this, BattleStates.UnInit);
        SetUpScene();
    }

    // Where there are props
    protected virtual void Insert_Enter() { }

    protected virtual void Insert_Update() { }

    protected virtual void Insert_Exit() { }

    protected override void OnFrame()
    {
        attempt.Seconds += Clock.Delta;
        fsm.Update();
    }

    /// <summary>Some leave while it is paused.</summary>
    protected override void OnDestroy()
    {
        TaskletHandler.StandsStill = ObjPoolManager.StandsStill = false;
        ObjPoolManager.ClearAir();
    }

    protected override void OnFixedStep() => fsm.FixedUpdate();
}
