namespace BrickVolley;

/// <summary>What a typed entry of a unit says. Level files hold the numbers: add new ones at the end.</summary>
public enum CellUnitDataType
{
    ID, LINKID,
    CAKE_HP1, CAKE_HP2, CAKE_HP3, CAKE_HP4, CAKE_HP5, CAKE_HP6, CAKE_HP7, CAKE_HP8,
    IS_HP_SEED, HP_SEED_EASY, HP_SEED_NORMAL, HP_SEED_HARD, HP_SEED_CHALLENGE,
    IS_STATUS_SEED, STATUS_SEED_EASY, STATUS_SEED_NORMAl, STATUS_SEED_HARD, STATUS_SEED_CHALLENGE,
    UP_UNIT_INDEX, DOWN_UNIT_INDEX, TARGET_ORDER_COUNT, LEFT_UNIT_INDEX, RIGHT_UNIT_INDEX,
    INVISIBLE_COUNT, INVISIBLE_FALL,
}

/// <summary>What a typed entry of a cell says. Level files hold the numbers: add new ones at the end.</summary>
public enum CellDataType
{
    IS_TERRIAN_SEED, TERRIAN_SEED_EASY, TERRIAN_SEED_NORMAL, TERRIAN_SEED_HARD, TERRIAN_SEED_CHALLANGE,
}

/// <summary>A number with its meaning. Units share theirs with the level's data; an undo's copy has its own.</summary>
[Copied]
public abstract class LevelEntry<T>(T type, int value) where T : struct, Enum
{
    public T type = type;
    public int value = value;
}

public sealed class CellUnitDataStruct(CellUnitDataType t, int v) : LevelEntry<CellUnitDataType>(t, v);

public sealed class CellDataStruct(CellDataType t, int v) : LevelEntry<CellDataType>(t, v);

/// <summary>Lists of entries: of several with one type, the first counts.</summary>
public static class LevelEntries
{
    /// <summary>-1 when there is none.</summary>
    public static int ValueOf<TEntry, T>(this List<TEntry> list, T type) where TEntry : LevelEntry<T> where T : struct, Enum =>
        list.Entry(type)?.value ?? -1;

    public static TEntry? Entry<TEntry, T>(this List<TEntry> list, T type) where TEntry : LevelEntry<T> where T : struct, Enum
    {
        foreach (var entry in list)
            if (EqualityComparer<T>.Default.Equals(entry.type, type))
                return entry;
        return null;
    }

    public static void Delete<TEntry, T>(this List<TEntry> list, T type) where TEntry : LevelEntry<T> where T : struct, Enum =>
        list.RemoveAll(entry => EqualityComparer<T>.Default.Equals(entry.type, type));
}
