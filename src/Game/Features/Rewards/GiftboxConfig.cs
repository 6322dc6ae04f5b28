/*
 * Lists the gift boxes with their content and the file names of their two pictures. Most rows go
 * through Small, Large or Mega, which pick a name and a look and leave it to Box to build the id
 * and the file names. The last four rows are written out, since their ids and pictures don't
 * follow that pattern.
 */
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>What a gift box holds and how it looks.</summary>
public sealed record GiftboxVO(int id, string name, List<int> items, string body_resource, string cover_resource) : IConfigRow;

public sealed class GiftboxConfig : BaseConfig<GiftboxVO>
{
    /// <summary>
    /// Items alternate between a resource id and a count, so [EndlessPower, 60, ReviveCard, 1] is
    /// two things. Readers step through them in twos, and a missing count would shift all that
    /// follows.
    /// </summary>
    protected override void InitConfig() => AddRange(
    [
        Small(1, [EndlessPower, 30]),
        Small(2, [Diamond, 200, AimLine, 30]),
        Small(3, [Diamond, 300, AimLine, 30]),
        Small(4, [Diamond, 400, AimLine, 30]),
        Small(5, [Diamond, 50]),
        Small(6, [Diamond, 100]),
        Large(7, [EndlessPower, 60, ReviveCard, 1]),
        Large(8, [Diamond, 300, AimLine, 60, Hammer, 2]),
        Large(9, [Diamond, 500, AimLine, 60, Hammer, 2]),
        Large(10, [Diamond, 1000, AimLine, 60, Hammer, 2]),
        Large(11, [Diamond, 200, Rocket, 2]),
        Mega(12, [Hammer, 1, BoxingGlove, 1, DoubleBall, 1, Rocket, 1]),
        Mega(13, [Hammer, 1, BoxingGlove, 1, DoubleBall, 1, Rocket, 1, ReviveCard, 1]),
        Mega(14, [Hammer, 1, BoxingGlove, 1, DoubleBall, 1, Rocket, 1, ReviveCard, 2]),
        Mega(15, [Hammer, 1, BoxingGlove, 1, DoubleBall, 1, Rocket, 1, ReviveCard, 3]),
        Mega(16, [Diamond, 200, Hammer, 1, BoxingGlove, 1]),

        // The daily bonus's three boxes: only their looks are used
        new(10017, "", [], "gift04_case.png", "gift04_lid.png"),
        new(10018, "", [], "gift05_case.png", "gift05_lid.png"),
        new(10019, "", [], "gift06_case.png", "gift06_lid.png"),
        new(GoldChest, "", [Diamond, 100], "box04_case.png", "box04_lid01.png"),
    ]);

    static GiftboxVO Small(int number, List<int> items) => Box(number, "gift_box_small", items, "gift01");

    static GiftboxVO Large(int number, List<int> items) => Box(number, "gift_box_large", items, "gift02");

    static GiftboxVO Mega(int number, List<int> items) => Box(number, "gift_box_mega", items, "gift03");

    /// <summary>
    /// The look "gift01" becomes "gift01_case.png" and "gift01_lid.png"; the views put the folder
    /// in front.
    /// </summary>
    static GiftboxVO Box(int number, string name, List<int> items, string look) =>
        new(GiftBox(number), name, items, look + "_case.png", look + "_lid.png");
}
