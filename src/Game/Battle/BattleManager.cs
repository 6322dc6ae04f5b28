namespace BrickVolley;

/// <summary>The battle of normal, one-shot and survival levels.</summary>
public sealed partial class BattleManager : BattleBase
{
    public static readonly Dictionary<BloodCalType, int> BloodClaDic = [];
    public static int BattleCounter;

    /// <summary>The scene's battle; null, or destroyed, outside one. See <see cref="BattleBase.Running"/>.</summary>
    public static BattleManager Instance { get; private set; } = null!;

    // Things of the scene
    public List<Node> SurvivalInvisibles = [];
    public List<Node> SurvivalVisibles = [];
    public SpriteView sr_CenterBg_Survival = null!;
    public SpriteView sr_TopBg = null!;
    public SpriteView sr_CenterBg = null!;
    public SpriteView sr_BottomBg = null!;

    /// <summary>A one-shot or survival rule declared the level lost.</summary>
    public bool isLose { get => standing.IsLost; set => standing.IsLost = value; }

    public int surivalLevelRewardNum;

    protected override ref int Counter => ref BattleCounter;

    protected override Dictionary<BloodCalType, int> BloodDic => BloodClaDic;

    /// <summary>The first one of a scene stays.</summary>
    protected override bool Enlist()
    {
        if (Instance.Alive())
            return false;
        Instance = this;
        return true;
    }
}
