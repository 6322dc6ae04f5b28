/*
 * Builds each table afresh and turns its rows into full addresses, each paired with the table and
 * row that name it, for AddressTests to look up. All gives the folders per table, In joins folder
 * and name, and Rows drops whatever came out empty. A blank cell therefore counts as nothing
 * named, not as something missing.
 */
namespace BrickVolley.Tests.LooseEnds;

/// <summary>The pictures and templates that rows of tables name, in the folders where the game looks for them.</summary>
static class TableAddresses
{
    /// <summary>
    /// Needs its closing slash, since In only puts the two strings together.
    /// </summary>
    const string sprites = "Assets/Prefabs/Sprites/";
    const string screens = "Assets/Prefabs/UI/";

    /// <summary>
    /// Some cells stand for two addresses. A ball whose fxPrefab is filled also needs a twin of its
    /// display template, so "a.prefab" asks for "a_normal.prefab" too; a daily icon "b.png" also
    /// asks for "b_01.png". Replacing in an empty cell leaves it empty, so no half address arises.
    /// </summary>
    internal static IEnumerable<(string Address, string By)> All() =>
    [
        .. Rows<ResConfig, ResVO>(row => [In(ConstValue.UIPropIconPath, row.icon)]),
        .. Rows<GiftboxConfig, GiftboxVO>(row => [In(sprites + "GiftBox/", row.body_resource), In(sprites + "GiftBox/", row.cover_resource)]),
        .. Rows<BallGiftboxConfig, BallGiftboxVO>(row => [.. row.cover_resource.Append(row.body_resource).Select(name => In(sprites + "GiftBox/", name))]),
        .. Rows<BallConfig, BallVO>(row =>
        [
            In("Assets/Prefabs/Ball/", row.showPrefab),
            In(ConstValue.UIBallPrefabPath, row.displayPrefab),
            In(ConstValue.UIBallPrefabPath, row.fxPrefab == "" ? "" : row.displayPrefab.Replace(".prefab", "_normal.prefab")),
            In(screens + "Ballshow/", row.previewPrefab),
        ]),
        .. Rows<goldpassConfig, goldpassVO>(row =>
        [
            In("Sprites/ClaimReward/", row.goldpass_topshow),
            In(sprites + "MainMenu/", row.goldpass_mainshow),
            In(sprites + "ClaimReward/", row.goldpass_post),
        ]),
        .. Rows<EventsConfig, EventsVO>(row => [In(ConstValue.UIEventIconPath, row.icon)]),
        .. Rows<DailyEventsConfig, DailyEventsVO>(row =>
            [In(ConstValue.UIDailyPath, row.iconResource), In(ConstValue.UIDailyPath, row.iconResource.Replace(".png", "_01.png"))]),
        .. Rows<ThemeConfigConfig, ThemeConfigVO>(row =>
        [
            In(screens + "Theme/", row.themePrefab),
            .. new[] { ConstValue.BattleTopThemePath, ConstValue.BattleCenterThemePath, ConstValue.BattleBottomThemePath }
                .Select(path => string.Format(path, row.id)),
        ]),
        .. Rows<BrickGuideConfig, BrickGuideVO>(row => [In(screens + "NewBrickGuide/", row.prefabName)]),
    ];

    /// <summary>
    /// An empty name stays empty instead of becoming the bare folder, which Rows would let through
    /// as an address.
    /// </summary>
    static string In(string folder, string name) => name == "" ? "" : folder + name;

    /// <summary>
    /// The second value tells where to look when an address is dead: row 7 of BallConfig gives
    /// "BallConfig 7".
    /// </summary>
    static IEnumerable<(string, string)> Rows<TTable, TRow>(Func<TRow, string[]> addresses)
        where TTable : BaseConfig<TRow>, new() where TRow : class, IConfigRow =>
        from row in new TTable().list
        from address in addresses(row)
        where address != ""
        select (address, $"{typeof(TTable).Name} {row.id}");
}
