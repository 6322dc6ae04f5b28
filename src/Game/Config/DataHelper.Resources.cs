/*
 * Looks up resources, items and boxes in the config tables that Get returns. When Get returns
 * null, single lookups give null, lists are empty and the yes-or-no questions give false.
 */
namespace BrickVolley;

public static partial class DataHelper
{
    public static ResVO? GetResVO(int id) => Get<ResConfig>()?.GetObjectById(id);

    public static List<ResVO> GetResVOByType(ResType resType) => Get<ResConfig>()?.list.FindAll(row => row.resType == resType) ?? [];

    public static bool IsItem(int id) => GetResVO(id) is { resType: ResType.Item };

    public static List<ResVO> GetAllItemConfig() => GetResVOByType(ResType.Item);

    /// <summary>
    /// The type is checked as well as the sub type, since numbers repeat between types: 1 is
    /// BoxingGloves for an item but Normal for power.
    /// </summary>
    public static ResVO? GetItemByType(ItemType itemType) =>
        Get<ResConfig>()?.list.Find(row => row.resType == ResType.Item && row.resSubType == (int)itemType);

    public static GiftboxVO? GetGiftboxVO(int id) => Get<GiftboxConfig>()?.GetObjectById(id);

    public static BallGiftboxVO? GetBallGiftboxVO(int id) => Get<BallGiftboxConfig>()?.GetObjectById(id);

    public static bool IsGoldBox(ResVO? resVO) =>
        resVO is { resType: ResType.GiftBox, resSubType: ConstantConfig.CHALLENGE_GOLD_CHEST_ID };

    /// <summary>
    /// The names differ from the enum's, as BoxingGloves becomes "CleanLine"; types not listed,
    /// such as RandomItem, give empty text.
    /// </summary>
    public static string ItemTypeToAnalytic(ItemType itemType) => itemType switch
    {
        ItemType.Hammer => "Hammer",
        ItemType.BoxingGloves => "CleanLine",
        ItemType.AddBall => "DoubleBall",
        ItemType.Rocket => "CleanFive",
        _ => "",
    };
}
