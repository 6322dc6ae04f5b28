/*
 * Checks a level against the presentation of new kinds, against lessons that point at fixed cells,
 * and against the terms of survival. The methods yield faults one by one from the folder, config
 * and units of a single level. Novelties ties the game's table of presentations to the list of
 * kinds by position, while both checks in Lessons read the table of cells. Novelties and the
 * glove's rule keep to normal levels by themselves; Survival doesn't look at the folder, so its
 * caller has to choose when it applies.
 */
namespace BrickVolley.Levels;

/// <summary>Rules of the road: lessons, new kinds, and modes of their own.</summary>
sealed partial class Rules
{
    /// <summary>
    /// Kinds that the game presents, each on a level of the main road: they are on that level, and on none before.
    /// In the order of the table of presentations.
    /// </summary>
    static readonly BrickType[][] novelties =
    [
        [BrickType.Bomb2x2, BrickType.Bomb3x3],
        [BrickType.LaserHorizontal, BrickType.LaserVertical, BrickType.LaserCross],
        [BrickType.Bubble],
        [BrickType.MultiDirection],
        [BrickType.HorizontalBomb, BrickType.VerticalBomb],
        [BrickType.HorizontalRotation, BrickType.CrossRotation],
        [BrickType.Missile],
        [BrickType.Coke],
        [BrickType.Switch],
        [BrickType.Cloud],
        [BrickType.RotationCan],
        [BrickType.Cage],
        [BrickType.Balloon],
        [BrickType.Campass],
        [BrickType.Cake],
        [BrickType.Clay],
        [BrickType.Ninja],
        [BrickType.Toast],
        [BrickType.WaterMelon],
        [BrickType.InvsibleSwich],
        [BrickType.Chocolate],
        [BrickType.Washer],
        [BrickType.HayStrack],
        [BrickType.StoneStatue1, BrickType.StoneStatue2, BrickType.StoneStatue3, BrickType.StoneStatue4, BrickType.StoneStatue5],
        [BrickType.Refrigerator],
        [BrickType.CandyHaw1],
        [BrickType.Lego],
        [BrickType.Orange],
        [BrickType.Truck2x1, BrickType.Truck3x1, BrickType.Truck4x1, BrickType.Truck5x1],
        [BrickType.Virus],
        [BrickType.MultiJuiceBottle2x2],
        [BrickType.TrainHead],
        [BrickType.TrafficLight2x1, BrickType.TrafficLight3x1, BrickType.TrafficLight4x1, BrickType.TrafficLight5x1],
        [BrickType.CureBrick],
        [BrickType.MissileLauncher2x2],
        [BrickType.Chicken],
        [BrickType.SunFlower],
        [BrickType.HourGlass],
        [BrickType.FruitBasket],
        [BrickType.Variety],
        [BrickType.SnowLaucher],
    ];

    /// <summary>Bricks that a lesson points at.</summary>
    static readonly (string Folder, int Level, int Cell, BrickType Kind)[] pointedAt =
    [
        (LevelMetrix.NORMAL_LEVEL, 9, 93, BrickType.Normal),
        (LevelMetrix.NORMAL_LEVEL, 11, 123, BrickType.Normal),
        (LevelMetrix.SURVIVAL, 1, 119, BrickType.Rabbit),
        (LevelMetrix.SURVIVAL, 1, 123, BrickType.GoldBox),
        (LevelMetrix.SURVIVAL, 2, 132, BrickType.MoveTable),
        (LevelMetrix.SURVIVAL, 5, 112, BrickType.Vine),
        (LevelMetrix.SURVIVAL, 9, 231, BrickType.SpikedWall),
        (LevelMetrix.SURVIVAL, 13, 99, BrickType.SulfuricAcid),
        (LevelMetrix.SURVIVALA, 1, 106, BrickType.WaterValve3X1),
        (LevelMetrix.SURVIVALA, 2, 155, BrickType.StoneTrap6x6),
        (LevelMetrix.SURVIVALA, 2, 248, BrickType.TreeStone3x1),
    ];

    /// <summary>The boxing glove's lesson takes this row, whichever neighbour the player touches.</summary>
    const int gloveLevel = 11, gloveRow = 6;

    IEnumerable<Fault> Novelties()
    {
        if (folder != LevelMetrix.NORMAL_LEVEL)
            yield break;
        // Zip pairs the two tables by position and stops at the shorter, so an entry inserted in
        // only one of them ties the kinds behind it to the wrong levels.
        foreach (var (number, kinds) in new BrickGuideConfig().list.Select(static row => row.level).Zip(novelties))
        {
            if (number == config.Number && !units.Exists(unit => kinds.Contains(unit.Kind.Type)))
                yield return Fault($"the level presents a {kinds[0]} and has none");
            // Without a match Find gives a default pair whose Data is null, so the pattern fails.
            // For a kind presented on level 20, levels 1 to 19 must not hold it, level 20 must,
            // and later ones are free to.
            if (number > config.Number && units.Find(unit => kinds.Contains(unit.Kind.Type)) is { Data: { } early })
                yield return Fault($"nobody knows a {kinds[0]} before level {number}", early.CellIndex);
        }
    }

    IEnumerable<Fault> Lessons()
    {
        // The brick must also lie on the first page: Page times Col is the first cell beyond it,
        // and a brick there counts as absent even when its kind is right.
        foreach (var (of, number, cell, kind) in pointedAt)
            if (of == folder && number == config.Number && !units.Exists(unit => unit.Data.CellIndex == cell && unit.Kind.Type == kind && cell < Page * config.Col))
                yield return Fault($"the lesson looks for a {kind} here", cell);
        // Index 1 is the brick of level 11, so the order of pointedAt matters. Cell 123 lies in
        // row 6 with 19 columns, but in row 11 with 11.
        if (folder == LevelMetrix.NORMAL_LEVEL && config.Number == gloveLevel && pointedAt[1].Cell / config.Col != gloveRow)
            yield return Fault($"the lesson takes row {gloveRow}", pointedAt[1].Cell);
    }

    /// <summary>Rows never move there, and a rabbit or a gold box decides.</summary>
    IEnumerable<Fault> Survival()
    {
        if (config.Row != Page)
            yield return Fault("only the first page is ever seen");
        if (config.RoundCounter <= 0)
            yield return Fault("there are no rounds");
        // One of either kind is enough.
        if (!units.Exists(static unit => unit.Kind.Type is BrickType.Rabbit or BrickType.GoldBox))
            yield return Fault("nothing decides who wins");
    }
}
