namespace BrickVolley;

/// <summary>A season of the pass.</summary>
/// <param name="goldpass_starttime">The day after the season, as yyyymmdd: the first row whose day is still to come is chosen.</param>
/// <param name="goldpass_rewardid">The first and the last of its tiers in <see cref="GoldPassRewardConfig"/>.</param>
/// <param name="goldpass_title">Text key.</param>
/// <param name="goldpass_topshow">Picture above the star track.</param>
/// <param name="goldpass_mainshow">Picture of the home screen's button.</param>
/// <param name="goldpass_post">Picture of the new season's notice.</param>
public sealed record goldpassVO(
    int id,
    int goldpass_starttime,
    List<int> goldpass_rewardid,
    string goldpass_title,
    string goldpass_topshow,
    string goldpass_mainshow,
    string goldpass_post) : IConfigRow
{
    /// <summary>Snow lies there, and nobody flies a kite.</summary>
    public bool IsWinter { get; init; }
}

public sealed class goldpassConfig : BaseConfig<goldpassVO>
{
    protected override void InitConfig() => AddRange(
    [
        new(1, 20201201, Track(1), "title_gold_pass_christmas", "gold_pass_bg_07.jpg", "goldpass_03.png", "gold_pass_christmas.png") { IsWinter = true },
        new(2, 20210103, Track(2), "title_gold_pass_christmas", "gold_pass_bg_07_christmas.jpg", "goldpass_03_2.png", "gold_pass_christmas.png") { IsWinter = true },
        new(3, 20210203, Track(3), "title_gold_pass_2021_01", "gold_pass_2021_01.jpg", "goldpass_2021_01.png", "gold_pass_202101.png") { IsWinter = true },
        new(4, 20210301, Track(4), "title_gold_pass_2021_02", "gold_pass_2021_02.jpg", "goldpass_2021_02.png", "gold_pass_202102.png"),
        Month(5, 20210401, Track(5), "03"),
        Month(6, 20210501, Track(6), "04"),
        Month(7, 20210601, Track(7), "05"),
        Month(8, 20210701, Track(8), "06"),
        Month(9, 20210801, Track(3), "07"),
        Month(10, 20210901, Track(1), "08"),
        Month(11, 20211001, Track(2), "09"),
        Month(12, 20211101, Track(3), "10"),
        Month(13, 20211201, Track(4), "11"),
    ]);

    static List<int> Track(int number) => GoldPassRewardConfig.TiersOf(number);

    static goldpassVO Month(int id, int endDay, List<int> tiers, string month) => new(id, endDay, tiers,
        $"title_gold_pass_2021_{month}",
        $"gold_pass_2021_{month}_banner.png",
        $"goldpass_2021_{month}_icon_home.png",
        $"gold_pass_2021{month}_event_unlock.png");
}
