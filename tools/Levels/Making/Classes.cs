namespace BrickVolley.Levels;

/// <summary>
/// The game tells beginners from masters by what they have won and lost: the bricks of the road are weaker for the ones and
/// stronger for the others. Bots play the levels as they were drawn.
/// </summary>
static class Classes
{
    /// <summary>Percent, in the order of <see cref="PlayerLevelEnum"/>.</summary>
    static readonly int[] shares = [85, 100, 110, 120];

    /// <summary>Of less a share would be no whole hit, and more can't be shown.</summary>
    const int least = 10, most = 999 * 100 / 120;

    public static void Add(LevelData level)
    {
        foreach (var unit in level.list.Where(static unit => unit.Kind.Is(BrickTraits.Numbered) && unit.HpValue is >= least and <= most && !unit.IsHpSeed()))
            unit.list.AddRange([new(CellUnitDataType.IS_HP_SEED, 1), .. shares.Select(static (share, i) => new CellUnitDataStruct(CellUnitDataType.HP_SEED_EASY + i, share))]);
    }

    public static LevelData Without(LevelData level)
    {
        foreach (var unit in level.list)
            unit.list.RemoveAll(static entry => entry.type is >= CellUnitDataType.IS_HP_SEED and <= CellUnitDataType.HP_SEED_CHALLENGE);
        return level;
    }
}
