/*
 * Lists the ball chests, one row for each rarity from 1 to 3, with the ids of the balls that each
 * may yield. GiftBoxPanel and BoxReward look up a row to choose texts, pictures and animations by
 * its rarity.
 */
using static BrickVolley.BallType;
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A ball chest and the balls that it can yield.</summary>
public sealed record BallGiftboxVO(int id, string name, int rarity, List<int> ballsId) : IConfigRow
{
    /// <summary>
    /// BoxReward takes the case from here, while GiftBoxPanel derives it from the name of the lid.
    /// </summary>
    public string body_resource { get; init; } = "gift01_case.png";
    /// <summary>
    /// In order of rarity: GiftBoxPanel picks entry rarity - 1, and BoxReward gives entry i to its
    /// lid i, so it needs one for each lid.
    /// </summary>
    public List<string> cover_resource { get; init; } = ["gift01_lid.png", "gift02_lid.png", "gift03_lid.png"];
}

public sealed class BallGiftboxConfig : BaseConfig<BallGiftboxVO>
{
    protected override void InitConfig() => AddRange(
    [
        new(CommonBallChest, "chest_ball_common", 1,
            [Ball(BasketBall), Ball(BlueBerryBall), Ball(PinenutsBall), Ball(BillardBall), Ball(OnionBall), Ball(PeachBall), Ball(TennisBall), Ball(RugbyBall)]),
        new(RareBallChest, "chest_ball_rare", 2,
            [Ball(MinionsBall), Ball(SkullBall), Ball(LadybugBall), Ball(EyeBall), Ball(MushroomBall), Ball(PiggyBall), Ball(CactusBall), Ball(PufferfishBall), Ball(IcecreamBall), Ball(DuckBall)]),
        new(LegendaryBallChest, "chest_ball_legendary", 3,
            [Ball(LavaBall), Ball(IceBall), Ball(LightningBall), Ball(CrystallBall)]),
    ]);
}
