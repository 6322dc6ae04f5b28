/*
 * Defines three ball chests, one for each rarity from 1 to 3, with eight, ten and four balls.
 * Chest turns the listed ball types into resource ids, so readers of a row get ids and not
 * BallType values.
 */
using static BrickVolley.BallType;
using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A ball chest and the balls that it can yield.</summary>
public sealed record BallGiftboxVO(int id, string name, int rarity, List<int> ballsId) : IConfigRow
{
    /// <summary>
    /// No chest below sets its pictures, so all three share this case and the same three lid names.
    /// </summary>
    public string body_resource { get; init; } = "gift01_case.png";
    public List<string> cover_resource { get; init; } = ["gift01_lid.png", "gift02_lid.png", "gift03_lid.png"];
}

public sealed class BallGiftboxConfig : BaseConfig<BallGiftboxVO>
{
    protected override IEnumerable<BallGiftboxVO> InitConfig() =>
    [
        Chest(CommonBallChest, "chest_ball_common", 1,
            BasketBall, BlueBerryBall, PinenutsBall, BillardBall, OnionBall, PeachBall, TennisBall, RugbyBall),
        Chest(RareBallChest, "chest_ball_rare", 2,
            MinionsBall, SkullBall, LadybugBall, EyeBall, MushroomBall, PiggyBall, CactusBall, PufferfishBall, IcecreamBall, DuckBall),
        Chest(LegendaryBallChest, "chest_ball_legendary", 3,
            LavaBall, IceBall, LightningBall, CrystallBall),
    ];

    /// <summary>
    /// Keeps the balls in the order given; a ball named twice would stand in the list twice.
    /// </summary>
    static BallGiftboxVO Chest(int id, string name, int rarity, params BallType[] balls) =>
        new(id, name, rarity, [.. balls.Select(ResId.Ball)]);
}
