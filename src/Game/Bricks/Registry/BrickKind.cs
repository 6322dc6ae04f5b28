namespace BrickVolley;

/// <summary>What sets a kind apart from a brick that balls destroy.</summary>
[Flags]
public enum BrickTraits
{
    None = 0,

    /// <summary>Shows its hit points.</summary>
    Numbered = 1,

    /// <summary>Nothing hurts it from outside.</summary>
    Immune = 2,

    /// <summary>Balls don't hurt it by touching it.</summary>
    BallProof = 4,

    /// <summary>The level can be won while it stands.</summary>
    Optional = 8,

    /// <summary>Its colour says something else than its hit points.</summary>
    OneColour = 16,

    /// <summary>Killed by a prop, it keeps the player from aiming until its effect has played.</summary>
    HoldsAim = 32,

    /// <summary>Dead, it stays until its own component takes it off the field.</summary>
    LeavesByItself = 64,

    /// <summary>What it throws must land before the rows fall.</summary>
    StaysLonger = 128,
}

/// <summary>What balls meet: a triangle is named after its right angle.</summary>
public enum BrickShape
{
    Box, LeftTop, RightTop, LeftBottom, RightBottom,

    /// <summary>Balls fly through and are noticed.</summary>
    Trigger,

    /// <summary>Balls bounce off the outline of a whole group; only rays find the single brick.</summary>
    RaysOnly,

    /// <summary>The kind's own parts bring it.</summary>
    Own,
}

/// <summary>
/// A row of the table of bricks. A special kind adds its own parts in its own file: see <see cref="BrickPartsAttribute"/>.
/// </summary>
/// <param name="Picture">Below Art/Bricks; "{colour}" stands for five pictures that follow the hit points.</param>
/// <param name="Collects">Its death counts for this target.</param>
/// <param name="Template">Below Prefabs/Bricks2, for kinds that are loaded when a level needs them.</param>
public sealed partial record BrickKind(
    BrickType Type, int Columns, int Rows, string Picture, BrickTraits Traits = BrickTraits.None,
    BrickShape Shape = BrickShape.Box, WinConditonType Collects = WinConditonType.None, string Template = "")
{
    /// <summary>Empty for kinds that are there from the start.</summary>
    public string Address => Template == "" ? "" : $"Assets/Prefabs/Bricks2/{Template}.prefab";

    /// <summary>The name of its objects; tutorials look for some.</summary>
    public string Name => Template == "" ? Type + "BrickInBattle" : Path.GetFileName(Template);

    public bool Is(BrickTraits trait) => (Traits & trait) != 0;

    [TemplateList]
    static IEnumerable<Template> BattleTemplates() => All.Select(static kind => kind.Address == ""
        ? new Template($"Assets/Prefabs/Bricks/{kind.Name}.prefab", () => BrickTemplate.Build(kind), BrickDataBase.BattleLabel)
        : new Template(kind.Address, () => BrickTemplate.Build(kind)));
}
