namespace BrickVolley;

/// <summary>
/// Knows all kinds of bricks: the numbers that level files give them and their targets, their templates, and which
/// of them share a colour scale.
/// </summary>
public static partial class BrickDataBase
{
    static readonly Dictionary<BloodCalType, BrickType[]> BloodClaTypeSettingDic = new()
    {
        [BloodCalType.T1x1] =
        [
            BrickType.Normal, BrickType.TriangleLeftBottom, BrickType.TriangleLeftTop, BrickType.TriangleRightTop,
            BrickType.TriangleRightBottom, BrickType.Missile, BrickType.HorizontalBomb, BrickType.VerticalBomb,
            BrickType.Switch, BrickType.Carrot,
        ],
        [BloodCalType.LongRect] =
        [
            BrickType.Normal1x2, BrickType.Normal1x3, BrickType.Normal1x4, BrickType.Normal1x5, BrickType.Normal1x6,
            BrickType.Normal1x7, BrickType.Normal7x1, BrickType.Normal6x1, BrickType.Normal5x1, BrickType.Normal4x1,
            BrickType.Normal3x1, BrickType.Normal2x1,
        ],
        [BloodCalType.T2x2] =
        [
            BrickType.Normal2x2, BrickType.TriangleLeftBottom2x2, BrickType.TriangleLeftTop2x2,
            BrickType.TriangleRightBottom2x2, BrickType.TriangleRightTop2x2,
        ],
        [BloodCalType.Ninja] = [BrickType.Ninja],
    };

    static readonly BloodCalType[] groups = [.. Enum.GetValues<BrickType>().Select(static kind =>
        BloodClaTypeSettingDic.FirstOrDefault(group => group.Value.Contains(kind)).Key)];

    /// <summary>Kinds by their number in level files. The order differs from <see cref="BrickType"/>, and ice has none.</summary>
    static readonly string[] mBrickIndexDic = MakeIndex();

    static readonly Dictionary<string, int> indexOfName = mBrickIndexDic.Select(static (name, index) => (name, index))
        .ToDictionary(static row => row.name, static row => row.index);

    /// <summary>Targets by their number in level files; no level can ask for carrots.</summary>
    static readonly WinConditonType[] mConditionDic =
        [.. Enum.GetValues<WinConditonType>().Where(static type => type != WinConditonType.Carrot)];

    static string[] MakeIndex()
    {
        var names = Enum.GetNames<BrickType>().Where(static name => name != nameof(BrickType.Ice)).ToArray();
        Swap(BrickType.Balloon, BrickType.Coke);
        Swap(BrickType.Missile, BrickType.Wood1);
        // Stone trap, tree stone 3x1, tree stone 2x1.
        Swap(BrickType.TreeStone3x1, BrickType.StoneTrap);
        Swap(BrickType.TreeStone3x1, BrickType.TreeStone2x1);
        return names;

        void Swap(BrickType a, BrickType b)
        {
            var (at, to) = (Array.IndexOf(names, a.ToString()), Array.IndexOf(names, b.ToString()));
            (names[at], names[to]) = (names[to], names[at]);
        }
    }

    public static int GetIndex(string name) => indexOfName.TryGetValue(name, out var index) ? index : throw NotFound(name);

    public static string GetStringByIndex(int index) =>
        index >= 0 && index < mBrickIndexDic.Length ? mBrickIndexDic[index] : throw NotFound(index);

    public static int GetContionIndexByType(WinConditonType type) =>
        Array.IndexOf(mConditionDic, type) is >= 0 and var index ? index : throw NotFound(type);

    public static WinConditonType GetContionTypeByIndex(int index) =>
        index >= 0 && index < mConditionDic.Length ? mConditionDic[index] : throw NotFound(index);

    public static BloodCalType GetBloodTypeByBrickType(BrickType kind) => groups[(int)kind];

    static KeyNotFoundException NotFound(object key) => new("key not found," + key);
}
