/*
 * Looks up balls in the BallConfig table and judges their sale dates. Searches by type go through
 * the resource row of a ball, whose resSubType holds the type. A missing table or row gives null,
 * 0 or an empty list instead of an exception.
 */
namespace BrickVolley;

public static partial class DataHelper
{
    public static BallVO? GetBallVO(int id) => Get<BallConfig>()?.GetObjectById(id);

    public static BallType GetBallType(int id) => (BallType)(GetResVO(id)?.resSubType ?? 0);

    /// <summary>
    /// The first match in table order wins; balls without a resource row are passed over.
    /// </summary>
    public static BallVO? GetBallVOByType(BallType type) =>
        Get<BallConfig>()?.list.Find(ball => GetResVO(ball.id) is { } resource && resource.resSubType == (int)type);

    public static int GetBallIdByType(BallType type) => GetBallVOByType(type)?.id ?? 0;

    public static List<BallVO> GetBallsByRarity(int rarity) => GetBallVOsByRarity(rarity);

    public static List<BallVO> GetBallVOsByRarity(int rarity) => Get<BallConfig>()?.list.FindAll(ball => ball.rarity == rarity) ?? [];

    /// <summary>Whether the ball has ever been on sale: old seasonal balls stay in the ball bag.</summary>
    public static bool IsStartedBall(BallVO? ball) =>
        ball is not null && GameHelper.GetNowLocalTimestamp() >= TimeHelper.ConvertFormatDateToTimeStamp(ball.beginTime);

    public static List<BallVO> GetStartedBallVOs() => Get<BallConfig>()?.list.FindAll(IsStartedBall) ?? [];

    /// <summary>Whether the ball is on sale now; seasonal ones are each year.</summary>
    public static bool IsValidBall(BallVO? ball)
    {
        if (ball is null)
            return false;
        var begin = TimeHelper.ConvertFormatDateToTimeStamp(ball.beginTime);
        // The day goes through TableYear.DayOf before it meets the table's dates, whereas
        // IsStartedBall compares the plain current time.
        var now = GameHelper.ToTimestamp(TableYear.DayOf(GameHelper.GetNowLocalDateTime()));
        // A begin of 0 or less means no season, and the end is not read. Otherwise the end is
        // exclusive: from 100 to 200, 199 passes and 200 fails.
        return begin <= 0 || begin <= now && now < TimeHelper.ConvertFormatDateToTimeStamp(ball.endTime);
    }

    public static bool IsValidBall(int id) => IsValidBall(GetBallVO(id));
}
