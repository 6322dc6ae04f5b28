using static BrickVolley.BallType;

namespace BrickVolley;

public sealed partial record BallSkin
{
    /// <summary>Common balls look different, rare ones throw themselves about, legendary ones glow and have a burst of their own.</summary>
    public static readonly IReadOnlyList<BallSkin> All =
    [
        new(NormalBall, "ball", "#E4EDFF"),
        new(BasketBall, "basketball", "#FF9A3D"),
        new(BlueBerryBall, "blueberry", "#7C8CFF"),
        new(ChocolateBall, "chocolate", "#C58A58"),
        new(SmileyBall, "smiley", "#FFD84A"),
        new(PinenutsBall, "pinenuts", "#D6A16A"),
        new(MinionsBall, "minions", "#C8E05A", Pictures),
        new(SkullBall, "skull", "#EDE9F8", Pictures),
        new(LadybugBall, "ladybug", "#FF6A78", Pictures),
        new(EyeBall, "eyeball", "#9FDBFF", Pictures),
        new(MushroomBall, "mushroom", "#FF7A7A", Pictures),
        new(PiggyBall, "piggy", "#FF9EC8", Pictures),
        new(CactusBall, "cactus", "#6FD680", Pictures),
        new(LavaBall, "lavaball", "#FF7A1F", "lava_burst", Glows: true),
        new(IceBall, "iceball", "#9BE4FF", "ice_burst", Glows: true),
        new(BillardBall, "pullball", "#8A80C0"),
        new(OnionBall, "onion", "#E3A8F2"),
        new(PeachBall, "peach", "#FFB48A"),
        new(TennisBall, "tennisball", "#D3F04A"),
        new(SantaBall, "santa", "#FF5A6A", "santa_burst", Glows: true),
        new(SnowmanBall, "snowman", "#E6F2FF", Pictures),
        new(LightningBall, "lightning", "#FFE24A", "lightning_burst", Glows: true),
        new(PufferfishBall, "pufferfish", "#FFD25A", Pictures),
        new(IcecreamBall, "icecream", "#FFB0D0", Pictures),
        new(CrystallBall, "crystalball", "#C98AFF", "crystal_burst", Glows: true),
        new(DuckBall, "duckball", "#FFE05A", Pictures),
        new(RugbyBall, "rugby", "#D68A5A"),
        new(PumpkinmanBall, "pumpkinman", "#FF9A3D", Pictures),
        new(GhostBall, "ghost", "#B9AEFF", "ghost_burst", Glows: true),
    ];
}
