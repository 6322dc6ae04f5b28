namespace BrickVolley;

/// <summary>Kinds of levels, their folders, and the height of the field.</summary>
public static class LevelMetrix
{
    public const string NORMAL_LEVEL = "normal";
    public const string ONE_BALL_LEVEVEL = "one_ball";
    public const string SURVIVAL = "survival";
    public const string SURVIVALA = "survival_A";

    /// <summary>Columns, and the rows of the field that go with them.</summary>
    public static readonly int[,] PageSizeSettingList = { { 10, 13 }, { 11, 14 }, { 13, 16 }, { 15, 19 }, { 17, 21 }, { 19, 24 } };

    public const int PageSizeSettingCount = 6;

    public static bool HasWidth(int columns) => Enumerable.Range(0, PageSizeSettingCount).Any(i => PageSizeSettingList[i, 0] == columns);

    public static int FindRowSizeByCol(int col)
    {
        for (var i = 0; i < PageSizeSettingCount; i++)
            if (PageSizeSettingList[i, 0] == col)
                return PageSizeSettingList[i, 1];
        throw new InvalidDataException("col setting not find," + col);
    }

    /// <summary>Where the editor keeps its levels.</summary>
    public static string GetLevelStorePath(string LeveTag) => LeveTag switch
    {
        ONE_BALL_LEVEVEL => ONE_BALL_LEVEVEL,
        SURVIVAL => SURVIVALA,
        _ => "levels",
    };
}
