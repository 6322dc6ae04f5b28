/*
 * Reads the goals of the player's current level into a list, from which the ready panel draws its
 * pictures and numbers. Init starts a fresh list before filling it, so opening the box again
 * doesn't add the same goals twice.
 */
namespace BrickVolley;

/// <summary>What the player's next level asks for.</summary>
[Controls(UIKey.UI_BattleReady)]
public sealed class BattleReadyControl(string key) : IUIControl(key)
{
    LevelConfigStruct? config;

    /// <summary>Without the empty slots.</summary>
    public List<WinStruct> winConditionList { get; private set; } = [];

    /// <summary>
    /// False as long as no level data has been found.
    /// </summary>
    public bool IsHard => config is { IsHard: true };

    public int winConditionNum => winConditionList.Count;

    public static int CurrentLevelNum => PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum;

    public override void Init()
    {
        winConditionList = [];
        InitBattleData(CurrentLevelNum);
        PlayerInfoManager.instance.InitPlayerLevelList(false);
    }

    public override void Release() => winConditionList = [];

    void InitBattleData(int Number)
    {
        if (LevelDatabase.GetLevelData(Number)?.levelConfig is not { } level)
            return;
        config = level;
        // Types and numbers are paired by position, so the number of an empty slot is dropped with
        // it: types A, None, B with 10, 0, 5 give A 10 and B 5.
        foreach (var (type, number) in level.TargetTypes.Zip(level.TargetNumbers))
            if (type != WinConditonType.None)
                winConditionList.Add(new(type, number));
    }
}
