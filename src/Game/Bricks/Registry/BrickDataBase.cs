namespace BrickVolley;

/// <summary>
/// Knows all kinds of bricks: the numbers that level files give them and their targets, their templates, and which
/// of them share a colour scale.
/// </summary>
public static partial class BrickDataBase
{
    /// <summary>Kinds by their number in level files. The order differs from <see cref="BrickType"/>, and ice has none.</summary>
    static string[] mBrickIndexDic = MakeIndex();

    static Dictionary<string, int> indexOfName = Number(mBrickIndexDic);

    /// <summary>Targets by their number in level files; no level can ask for carrots.</summary>
    static WinConditonType[] mConditionDic =
        [.. Enum.GetValues<WinConditonType>().Where(static type => type != WinConditonType.Carrot)];

    /// <summary>For levels that number bricks and targets in another order: from now on that one holds.</summary>
    public static void LoadBrickListSyn(BrickListAsset list)
    {
        mBrickIndexDic = [.. list.BrickList.Select(static brick => brick.Key.ToString())];
        indexOfName = Number(mBrickIndexDic);
        mConditionDic = [.. list.WinTargetList.Select(static target => target.Key)];
    }

    static Dictionary<string, int> Number(string[] names) => names.Index().ToDictionary(static row => row.Item, static row => row.Index);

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

    public static BrickKind GetKindByIndex(int index) => BrickKind.Of(Enum.Parse<BrickType>(GetStringByIndex(index)));

    public static int GetContionIndexByType(WinConditonType type) =>
        Array.IndexOf(mConditionDic, type) is >= 0 and var index ? index : throw NotFound(type);

    public static WinConditonType GetContionTypeByIndex(int index) =>
        index >= 0 && index < mConditionDic.Length ? mConditionDic[index] : throw NotFound(index);

    public static BloodCalType GetBloodTypeByBrickType(BrickType kind) => BrickKind.Of(kind).ColourScale;

    static KeyNotFoundException NotFound(object key) => new("key not found," + key);
}
