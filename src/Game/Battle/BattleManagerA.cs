namespace BrickVolley;

/// <summary>
/// The old survival battle, in its own scene. Somebody sits in a pit that fills with each turn: see <see cref="WaterTrap"/>.
/// </summary>
public sealed class BattleManagerA : BattleBase
{
    public static readonly Dictionary<BloodCalType, int> BloodClaDic = [];
    public static int BattleCounter;

    public static BattleManagerA Instance { get; private set; } = null!;

    // The scenery, and what shows a new player where to aim
    public Node Green = null!, Snow = null!, SurvivalGuide = null!;

    /// <summary>Survival keys that a win brings.</summary>
    public int surivalLevelKeyNum => standing.Keys;

    protected override ref int Counter => ref BattleCounter;

    protected override Dictionary<BloodCalType, int> BloodDic => BloodClaDic;

    protected override bool Enlist()
    {
        if (Instance.Alive())
            return false;
        Instance = this;
        return true;
    }

    protected override string LevelType => G_level_type._g_challenge_level;

    static ChallengeAVO? Level => DataHelper.GetChallengeAVO(LevelManager.LevelNumberToLoad);

    /// <summary>The first battle shows where to aim; a maker's trial is none.</summary>
    static bool IsGuided => !Player.SurvivalGuide && !LevelManager.IsTest;

    protected override void SetUpScene()
    {
        Green.Active = Level is null or { theme: 1 };
        Snow.Active = !Green.Active;
        SurvivalGuide.Active = IsGuided;
    }

    protected override void EnterLevel()
    {
        refreshKeynum();
        UIManager.Ins.Show(UIKey.UI_SurivalBattlePageA);
    }

    protected override void CountTry() => PlayerInfoManager.instance.AddSurivalLevelPlayTimes(LevelManager.LevelNumberToLoad);

    protected override void CountAndPay()
    {
        RecordFirstResult();
        CountGoodShot();
        SurvivalProgress.Pass(LevelManager.LevelNumberToLoad);
        SurvivalProgress.PayKeys(standing.Keys);
    }

    protected override bool PayForRetry()
    {
        LevelManager.Entry = LevelManager.Entry with { Way = G_level_way._replay };
        return true;
    }

    protected override void Wait_Enter()
    {
        base.Wait_Enter();
        if (!IsGuided)
            return;
        SurvivalGuide.Active = false;
        Player.SurvivalGuide = true;
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
    }

    public void refreshKeynum() => standing.Keys = KeysOf(Tries);

    /// <summary>Whoever leaves plays for less the next time.</summary>
    public bool LosesKeyByLeaving => KeysOf(Tries + 1) < KeysOf(Tries);

    static int Tries => PlayerInfoManager.instance.findSuirvalLevelData(LevelManager.LevelNumberToLoad)?.PlayTimes ?? 0;

    /// <summary>With each try there is a key less, down to one.</summary>
    static int KeysOf(int tries) =>
        Level is { rewards: var rewards } && DataHelper.IsValidRewards(rewards) ? Math.Clamp(rewards[1] + 1 - tries, 1, rewards[1]) : 0;

    public int GetSurivalRewardKeyNum() => standing.Keys;

    public void AddSurivalRewardKeyNum(int n)
    {
        standing.Keys += n;
        // It was still flying when the cub was free.
        if (attempt.IsBooked)
            SurvivalProgress.PayKeys(n);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_COLLECT_SURIVAL_KEY, new TEventArgs<int>(n));
    }

    protected override void BringBack(Standing before)
    {
        if (standing.Keys > before.Keys)
            AddSurivalRewardKeyNum(before.Keys - standing.Keys);
        base.BringBack(before);
    }

    protected override void RecordFirstResult() => RecordCampaign();

    /// <summary>Once the water runs off, only the pit decides.</summary>
    protected override bool WinsByTargets =>
        !LevelManager.Instance.battleLevelController.levelGrid.unitList.Exists(static unit => unit.Get<WaterTrap>() is { hasWaterDown: true });

    public override bool IsWinCertain => base.IsWinCertain
        || LevelManager.Instance.battleLevelController.levelGrid.unitList.Exists(static unit => unit.Get<WaterTrap>() is { IsCubFree: true });

    public override void doWin()
    {
        if (!attempt.IsWon)
            base.doWin();
    }

    public override void doLose()
    {
        if (!attempt.IsWon && CurBattleState != BattleStates.Lose)
            base.doLose();
    }
}
