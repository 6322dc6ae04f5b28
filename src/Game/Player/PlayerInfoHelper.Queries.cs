/*
 * Answers questions about the player's balls, item counts, unlocks and subscription, and makes a
 * few changes that SaveDateImmediately then saves. Ball questions by id find the resource first
 * and then the entry in MyBalls; the "forever" ones also test that entry's time.
 */
namespace BrickVolley;

public sealed partial class PlayerInfoHelper
{
    /// <summary>Owned for good.</summary>
    public bool CheckBallExist(ResVO vo) => IsMyBallForeverByType((BallType)vo.resSubType);

    public MyBallData? FindMyBall(int id) =>
        DataHelper.GetResVO(id) is { resType: ResType.Ball } ball ? FindMyBall((BallType)ball.resSubType) : null;

    static MyBallData? FindMyBall(BallType type) => Player.MyBalls.Find(ball => ball.ballType == type);

    /// <summary>
    /// True for a lent ball too: its entry is enough, and the end time isn't compared with now.
    /// </summary>
    public bool IsMyBallById(int id) => FindMyBall(id) is not null;

    public bool IsMyBallForeverById(int id) => IsMyBallForever(FindMyBall(id));

    public bool IsMyBallForeverByType(BallType ballType) => IsMyBallForever(FindMyBall(ballType));

    /// <summary>
    /// A time of 0 or less marks a ball owned for good, and a positive one is when a loan ends.
    /// Null gives false.
    /// </summary>
    public bool IsMyBallForever(MyBallData? ball) => ball is { time: <= 0 };

    public int GetItemOrReviveCardCountById(int id) => GetItemOrReviveCardCountByVO(DataHelper.GetResVO(id));

    /// <summary>
    /// The subtype itself is the index into PropNums, so only Hammer to Rocket may pass; timed and
    /// random items give 0.
    /// </summary>
    public int GetItemOrReviveCardCountByVO(ResVO? vo) => vo switch
    {
        { resType: ResType.Item, resSubType: >= (int)ItemType.Hammer and <= (int)ItemType.Rocket } => Player.PropNums[vo.resSubType],
        { resType: ResType.ReviveCard } => Player.PropNums[(int)EPropType.Resurrection],
        _ => 0,
    };

    /// <summary>
    /// An unknown id or another unlock type counts as locked.
    /// </summary>
    public bool IsUnlockedRes(int id) => DataHelper.GetResVO(id) switch
    {
        { unlockType: EUnLockType.NONE } => true,
        { unlockType: EUnLockType.BYLEVEL } resource => Player.CurrentLevelNum >= resource.unlockValue,
        _ => false,
    };

    /// <summary>The last of the three numbers of the player's level.</summary>
    public int GetPigbankMaxDiamondByLv() => ConstantConfig.PIGBANK_COIN_ZONE[Player.PigBankLv * 3 - 1];

    public void UseBall(int id)
    {
        if (FindMyBall(id) is not { } ball)
            return;
        Player.SetCurBall(ball);
        SaveDateImmediately();
    }

    public SubscribeType GetSubType() => (SubscribeType)Player.Subscibetype;

    public void SetSubInfo(SubscribeType type)
    {
        Player.Subscibetype = (int)type;
        SaveDateImmediately();
    }

    public void SaveDateImmediately() => Manager.SaveDataToDisk(0.1f);
}
