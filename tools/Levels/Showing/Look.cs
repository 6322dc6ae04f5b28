/*
 * Names the picture files of a unit in the order in which Sheet draws them, so a later one covers
 * those before it; kinds without a case here give their own single picture.
 */
namespace BrickVolley.Levels;

/// <summary>Pictures that lie on each other, for kinds that one alone doesn't tell.</summary>
static class Look
{
    /// <summary>
    /// Status is the index of the needle, so it must be 0 to 3. A sixth pair of portals starts
    /// again with the first ring.
    /// </summary>
    static readonly string[] needles = ["north", "east", "south", "west"], rings = ["blue", "yellow", "green", "red", "purple"];

    public static string[] Of(CellUnitData unit, LevelData level) => unit.Kind.Type switch
    {
        BrickType.Campass => ["compass_" + needles[unit.Status]],
        BrickType.Cage => ["cage_back", "cage_animal", "cage_bars", "cage_top"],
        BrickType.Cake => ["cake_plate", .. Enumerable.Range(0, unit.Kind.Pieces).Where(piece => unit.GetCellUnitValue(CellUnitDataType.CAKE_HP1 + piece) != 0).Select(static piece => "cake_piece_" + piece)],
        BrickType.Portal => [$"portal_{(unit.Status > 0 ? "out" : "in")}_{rings[PairOf(unit, level) % rings.Length]}"],
        BrickType.MultiDirection => ["gun_base", "gun_active"],
        BrickType.Missile => ["missile", "missile_rocket"],
        BrickType.HorizontalBomb => ["line_bomb", "line_bomb_arrows_horizontal"],
        BrickType.VerticalBomb => ["line_bomb", "line_bomb_arrows_vertical"],
        _ => [unit.Kind.Picture],
    };

    /// <summary>Both ends of a way have one colour.</summary>
    static int PairOf(CellUnitData portal, LevelData level) =>
        level.list.Where(static unit => unit.Kind.Type == BrickType.Portal).Select(Number).Distinct().Order().ToList().IndexOf(Number(portal));

    /// <summary>
    /// The smaller of both ids is the same from either end: portals 7 and 12 that link to each
    /// other both give 7. The rank of that number among all pairs then picks the ring.
    /// </summary>
    static int Number(CellUnitData portal) => Math.Min(portal.Id, portal.GetCellUnitValue(CellUnitDataType.LINKID));
}
