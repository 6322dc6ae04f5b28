/*
 * Registers a SavedKind for each type that a save may hold, all in the static constructor.
 * SavedKind<T>.Known gets its kind from Find, and SaveWriter.Prepare walks through All. A new
 * member type in a record needs an entry here first. The names given here are written to the files
 * and compared when reading, so changing one makes earlier saves of that type unreadable.
 */
using System.Reflection.Metadata;

namespace BrickVolley;

/// <summary>The closed list of what is read from a save file and written to it.</summary>
static class SavedKinds
{
    /// <summary>All doubles of the records are times; the calendar begins and ends not far beyond.</summary>
    const double leastSeconds = -6e10, mostSeconds = 1e11;

    static readonly Dictionary<Type, SavedKind> kinds = [];

    static SavedKinds()
    {
        Number<bool>(1, (output, value) => output.Write(value));
        // A time outside the limits reads as 0: 2e11 does, and so does NaN, which fails both
        // comparisons.
        Number<double>(6, (output, value) => output.Write(value), seconds => seconds is > leastSeconds and < mostSeconds ? seconds : 0);
        Number<int>(8, (output, value) => output.Write(value));
        Number<long>(9, (output, value) => output.Write(value));
        Number<float>(11, (output, value) => output.Write(value), number => float.IsFinite(number) ? number : 0);
        // Added without collections, so a list or an array of texts has no kind and can't be a
        // member.
        Add(new TextKind());

        // Enumerations get no collections either.
        Enumeration<BallType>("BallType");
        Enumeration<E_EventSign>("E_EventSign");
        Enumeration<EventsType>("EventsType");
        Enumeration<E_Compaign>("E_Compaign");
        Enumeration<E_UserType>("E_UserType");
        Enumeration<DailyShopRecorType>("DailyShopRecorType");
        Enumeration<ECostType>("ECostType");
        Enumeration<EDailyShopType>("EDailyShopType");
        Enumeration<HalloweenStageEnum>("HalloweenStageEnum");

        Record<PlayerInfo7>("PlayerInfo7");
        Record<PlayerInfo>("PlayerInfo");
        Record<PlayerSettingInfo>("PlayerSettingInfo");
        Record<PlayerABTestInfo>("PlayerABTestInfo");
        Record<IntAdInterval>("IntAdInterval");
        Record<LimitData>("LimitData");
        Record<MyBallData>("MyBallData");
        Record<BallAnalyData>("BallAnalyData");
        Record<EventData>("EventData");
        Record<SurivalLevelData>("SurivalLevelData");
        Record<DailyShopData>("DailyShopData");
        Record<Robot>("Robot");
        Record<MedalRankRobot>("MedalRankRobot");
        Record<MedalGroup>("MedalGroup");
        Record<MedalMaxData>("MedalMaxData");
        Record<HalloweenPlayerData>("HalloweenPlayerData");
        Record<ClockMark>("ClockMark");
        Record<ClockMarks>("ClockMarks");
        WithCollections(new ValueKind<DailyShopRecordData>("DailyShopRecordData"));
        WithCollections(new ValueKind<DailyShopBuyRecord>("DailyShopBuyRecord"));

        // Name looks into the table, so text and bool must be registered by now.
        var (text, flag) = (Name<string>(), Name<bool>());
        Add(new RecordKind<KeyComparer>($"System.Collections.Generic.GenericEqualityComparer`1[[{text}]]", SavedKind.Format.SystemClass));
        // FlagsBody stores its pairs as Flag[], so the pair needs its array kind too.
        WithCollections(new ValueKind<Flag>($"System.Collections.Generic.KeyValuePair`2[[{text}],[{flag}]]", SavedKind.Format.SystemClass));
        Add(new CollectionKind<Dictionary<string, bool>, FlagsBody>(
            $"System.Collections.Generic.Dictionary`2[[{text}],[{flag}]]", FlagsBody.Of, flags => flags.ToDictionary()));
    }

    public static IEnumerable<SavedKind> All => kinds.Values;

    /// <summary>
    /// Runs while Known is initialised, so callers see the exception wrapped in a
    /// TypeInitializationException.
    /// </summary>
    public static SavedKind<T> Find<T>() => kinds.TryGetValue(typeof(T), out var kind)
        ? (SavedKind<T>)kind
        : throw new NotSupportedException($"{typeof(T).Name} is not among the types of the save files");

    /// <summary>The name without element types, in which libraries are named as their makers like.</summary>
    public static string WithoutElements(TypeName name) =>
        (name.IsConstructedGenericType ? name.GetGenericTypeDefinition() : name).FullName;

    /// <summary>
    /// For text it gives "System.String, mscorlib".
    /// </summary>
    static string Name<T>() => kinds[typeof(T)].FullName;

    /// <param name="mend">What is taken for a stored number.</param>
    static void Number<T>(byte code, Action<BinaryWriter, T> write, Func<T, T>? mend = null) where T : struct =>
        WithCollections(new NumberKind<T>(code, write, mend));

    static void Enumeration<T>(string name) where T : struct, Enum => Add(new EnumKind<T>(name));

    static void Record<T>(string name) where T : class, ISaved, new() => WithCollections(new RecordKind<T>(name));

    /// <summary>
    /// One call for int registers int, int[] and List&lt;int&gt;. The list depends on the array,
    /// since ListBody keeps its items in one.
    /// </summary>
    static void WithCollections<T>(SavedKind<T> element)
    {
        Add(element);
        Add(new ArrayKind<T>(element));
        Add(new CollectionKind<List<T>, ListBody<T>>(
            $"System.Collections.Generic.List`1[[{element.FullName}]]", ListBody<T>.Of, list => list.ToList()));
    }

    /// <summary>
    /// Keyed by the C# type, so a second kind for the same type would replace the first.
    /// </summary>
    static void Add<T>(SavedKind<T> kind) => kinds[typeof(T)] = kind;
}
