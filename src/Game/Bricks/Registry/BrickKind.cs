using System.Reflection;

namespace BrickVolley;

/// <summary>
/// All that is known of a kind of brick, but for what its component does. Rows stand in the kinds' own files: see
/// <see cref="BrickKindsAttribute"/>.
/// </summary>
/// <param name="Picture">Below Art/Bricks; "{colour}" stands for five pictures that follow the hit points.</param>
public sealed record BrickKind(BrickType Type, string Picture, BrickTraits Traits = BrickTraits.None)
{
    /// <summary>In cells.</summary>
    public (int Columns, int Rows) Size { get; init; } = (1, 1);

    public BrickShape Shape { get; init; }

    /// <summary>Null for kinds that are worth nothing.</summary>
    public BrickPoints? Points { get; init; }

    /// <summary>What it leaves behind: one of the <see cref="MaterialBursts"/>, blocks of its colour if null, or nothing if empty.</summary>
    public string? Burst { get; init; } = "metal";

    /// <summary>Kinds of one scale are coloured by the strongest of them on the field.</summary>
    public BloodCalType ColourScale { get; init; }

    /// <summary>Its death counts for this target.</summary>
    public WinConditonType Collects { get; init; }

    /// <summary>So many of its pieces count instead, each on its own.</summary>
    public int Pieces { get; init; }

    /// <summary>What it holds for a target: its death sets it free, or its last piece.</summary>
    public BrickStore? Holds { get; init; }

    /// <summary>This target is met when none of them is left.</summary>
    public WinConditonType ClearedFor { get; init; }

    /// <summary>Missiles seek the highest first, and the lowest on the field among equals.</summary>
    public int Rank { get; init; }

    /// <summary>Other kinds that it makes during the battle.</summary>
    public BrickType[] Makes { get; init; } = [];

    /// <summary>Null where a brick drawn in the editor has those of the one before, or always the same.</summary>
    public BrickHits? OwnHits { get; init; }

    /// <summary>Taken up anew in the editor, it is set as the last one was.</summary>
    public bool KeepsSettings { get; init; }

    /// <summary>For the drawings of levels.</summary>
    public BrickLetter[] Letters { get; init; } = [];

    /// <summary>In levels made from drawings: says of a unit what no letter can, such as which other ones belong to it.</summary>
    public Action<CellUnitData, LevelData>? Tie { get; init; }

    /// <summary>Below Prefabs/Bricks2, for kinds that are loaded when a level needs them.</summary>
    public string Template { get; init; } = "";

    /// <summary>Adds its component, and whatever else it has beyond this row, to the template.</summary>
    public Action<BrickTemplate>? Parts { get; init; }

    public int Columns => Size.Columns;

    public int Rows => Size.Rows;

    /// <summary>Empty for kinds that are there from the start.</summary>
    public string Address => Template == "" ? "" : $"Assets/Prefabs/Bricks2/{Template}.prefab";

    /// <summary>The name of its objects; tutorials look for some.</summary>
    public string Name => Template == "" ? Type + "BrickInBattle" : Path.GetFileName(Template);

    public string DeathEffect => Burst switch
    {
        null => BrickBursts.Key(Columns, Rows, Tone.Red, Shape != BrickShape.Box),
        "" => "",
        _ => MaterialBursts.Key(Burst, Columns, Rows),
    };

    public bool Is(BrickTraits trait) => (Traits & trait) != 0;

    /// <summary>In the order of <see cref="BrickType"/>. Frozen bricks are a state, not a kind of their own.</summary>
    public static readonly BrickKind[] All = [.. typeof(BrickKind).Assembly.GetTypes()
        .SelectMany(static type => type.GetProperties(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        .Where(static property => property.IsDefined(typeof(BrickKindsAttribute)))
        .SelectMany(static property => (BrickKind[])property.GetValue(null)!)
        .OrderBy(static kind => kind.Type)];

    static readonly Dictionary<BrickType, BrickKind> byType = All.ToDictionary(static kind => kind.Type);

    public static BrickKind Of(BrickType type) => byType[type];

    [TemplateList]
    static IEnumerable<Template> BattleTemplates() => All.Select(static kind => kind.Address == ""
        ? new Template($"Assets/Prefabs/Bricks/{kind.Name}.prefab", () => BrickTemplate.Build(kind), BrickDataBase.BattleLabel)
        : new Template(kind.Address, () => BrickTemplate.Build(kind)));

    [TemplateList]
    static IEnumerable<Template> EditorTemplates() => All.Select(static kind =>
        new Template($"Assets/Prefabs/BricksInEditor/{kind.Type}.prefab", () => BrickTemplate.Build(kind), BrickDataBase.EditorLabel));
}
