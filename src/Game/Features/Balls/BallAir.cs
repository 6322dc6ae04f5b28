using static BrickVolley.BallMove;
using static BrickVolley.BallType;

namespace BrickVolley;

/// <summary>What never rests about a ball's figure, beside its breath.</summary>
public enum BallMove { Rests, Sways, Flaps, Flickers, Glows, Floats }

/// <summary>A row of the table of ball figures: how a ball stands there and what is in the air around it.</summary>
/// <param name="Top">How far the figure reaches above the ball's middle.</param>
/// <param name="Ground">How far below the ball's middle it stands.</param>
/// <param name="Dark">The air's colour above.</param>
/// <param name="Light">The air's colour below.</param>
/// <param name="Spark">What flies in the air and behind the ball; a picture of the sparks.</param>
public sealed record BallAir(BallType Type, int Top, int Ground, Color Dark, Color Light, string Spark, BallMove Move)
{
    static readonly Dictionary<BallType, BallAir> all = new BallAir[]
    {
        Row(NormalBall, 58, 58, "#3D7EDB", "#B5DCFF", "star"),
        Row(BasketBall, 128, 116, "#F2A65A", "#FFE2B0", "star"),
        Row(BlueBerryBall, 112, 60, "#7FA6F5", "#D3E4FF", "leaf", Sways),
        Row(ChocolateBall, 58, 86, "#F59AB8", "#FFE3EC", "star"),
        Row(SmileyBall, 140, 58, "#38B6E8", "#C4F3FF", "confetti", Sways),
        Row(PinenutsBall, 104, 58, "#5DB98A", "#D7F7DC", "snowflake", Sways),
        Row(MinionsBall, 80, 76, "#7A4BD6", "#D9B8FF", "drop", Flaps),
        Row(SkullBall, 90, 70, "#2F6FB8", "#9FD8F5", "star", Sways),
        Row(LadybugBall, 108, 70, "#55B84E", "#D8F7A8", "leaf", Flaps),
        Row(EyeBall, 96, 58, "#4B3AA0", "#C08BE8", "star", Flaps),
        Row(MushroomBall, 82, 74, "#3E9C7A", "#BDF0B8", "leaf"),
        Row(PiggyBall, 68, 72, "#57B5F5", "#FFE0F0", "heart", Flaps),
        Row(CactusBall, 70, 102, "#F0A04A", "#FFE9A8", "star", Sways),
        Row(LavaBall, 136, 84, "#3A1A4A", "#D8502E", "flame", Flickers),
        Row(IceBall, 136, 84, "#1F5FB8", "#9BE4FA", "snowflake", Glows),
        Row(BillardBall, 92, 80, "#2E9B6B", "#A8E8C0", "star"),
        Row(OnionBall, 140, 66, "#9CCB5A", "#EEF9C8", "leaf", Sways),
        Row(PeachBall, 100, 58, "#F58CA8", "#FFE6D8", "leaf", Sways),
        Row(TennisBall, 122, 78, "#E0764A", "#FFD0A0", "star", Sways),
        Row(SantaBall, 130, 80, "#A01F48", "#FFB48A", "snowflake", Glows),
        Row(SnowmanBall, 66, 126, "#4A90E0", "#E4F5FF", "snowflake"),
        Row(LightningBall, 140, 90, "#241F70", "#7E7BEA", "sparkle", Flickers),
        Row(PufferfishBall, 100, 66, "#1C86C9", "#7FE4EC", "dot", Flaps),
        Row(IcecreamBall, 130, 128, "#5CC8D8", "#FFF0D8", "heart"),
        Row(CrystallBall, 136, 102, "#3F1F92", "#D88BF5", "sparkle", Glows),
        Row(DuckBall, 58, 72, "#2FA8E0", "#B0F0FF", "drop", Floats),
        Row(RugbyBall, 136, 96, "#4DAF62", "#CFF3B8", "star"),
        Row(PumpkinmanBall, 136, 60, "#3D2A80", "#F09050", "leaf", Sways),
        Row(GhostBall, 132, 118, "#1F1C5C", "#8C83E0", "sparkle", Floats),
    }.ToDictionary(static row => row.Type);

    public static BallAir Of(BallType type) => all[type];

    /// <summary>The largest size, up to a limit, at which the whole figure is no higher than that.</summary>
    public float ZoomFor(float height, float most) => Math.Min(most, height / (Top + Ground));

    static BallAir Row(BallType type, int top, int ground, string dark, string light, string spark, BallMove move = Rests) =>
        new(type, top, ground, Color.Hex(dark), Color.Hex(light), spark, move);
}
