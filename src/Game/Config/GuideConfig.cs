namespace BrickVolley;

/// <summary>A step of the tutorial.</summary>
/// <param name="level">The level on which it runs.</param>
/// <param name="group">Steps of one group are one lesson.</param>
/// <param name="uiKey">The screen on which it runs.</param>
/// <param name="tarName">The node that it points out.</param>
public sealed record GuideVO(int id, int level, string group, string uiKey, string tarName) : IConfigRow
{
    /// <summary>Text key of the hint; empty for the hand alone.</summary>
    public string infos { get; init; } = "";

    /// <summary>Where the hint stands, seen from the target; without a hint, where the hand does.</summary>
    public required float posx { get; init; }
    public required float posy { get; init; }

    public bool showFinger { get; init; } = true;

    /// <summary>Which of the panel's masks covers the screen.</summary>
    public int imageIndex { get; init; }

    /// <summary>Width of the hole over a brick; 0 takes the brick's own.</summary>
    public float tarW { get; init; }
}

public sealed class GuideConfig : BaseConfig<GuideVO>
{
    protected override void InitConfig() => AddRange(
    [
        new(1, 5, "starReward", "mainMenu", "btnGetReward") { posx = 138, posy = 0 },

        new(2, 9, "hammer", "battleTop", ConstantConfig.HAMMER_GUIDE_NAME)
            { infos = "tutorial_text_item_select_hammer", posx = 60, posy = 150, imageIndex = 1 },
        new(3, 9, "hammer", "battleTop", "NormalBrickInBattle93")
            { infos = "tutorial_text_hammer_use", posx = 78, posy = 75, imageIndex = 1 },

        new(4, 11, "cleanLine", "battleTop", ConstantConfig.CLEARLINE_GUIDE_NAME)
            { infos = "tutorial_text_item_select_boxing_glove", posx = 40, posy = 150, imageIndex = 1 },
        new(5, 11, "cleanLine", "battleTop", "NormalBrickInBattle123")
            { infos = "tutorial_text_boxing-glove_use", posx = 20, posy = 70, imageIndex = 2, tarW = 1004 },

        new(6, 13, "doubleBall", "battleTop", ConstantConfig.DOUBLEBALL_GUIDE_NAME)
            { infos = "tutorial_text_item_select_double_balls", posx = 50, posy = 150, imageIndex = 1 },

        new(7, 16, "rockets", "battleTop", ConstantConfig.CLEANFIVE_GUIDE_NAME)
            { infos = "tutorial_text_item_select_rockets", posx = -40, posy = 150, imageIndex = 1 },
    ]);
}
