namespace BrickVolley;

/// <summary>The old survival battle, in its own scene.</summary>
public sealed partial class BattleManagerA : BattleBase
{
    public static readonly Dictionary<BloodCalType, int> BloodClaDic = [];
    public static int BattleCounter;

    public static BattleManagerA Instance { get; private set; } = null!;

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

    protected override void EnterLevel() => throw NotYet();

    protected override bool PayForRetry() => throw NotYet();

    static NotImplementedException NotYet() => new("The old survival battle isn't built yet");
}
