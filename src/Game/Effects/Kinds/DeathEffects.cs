using Type = BrickVolley.BrickType;

namespace BrickVolley;

/// <summary>What each kind of brick leaves behind when it dies.</summary>
static class DeathEffects
{
    /// <summary>Plain bricks name a colour, which is exchanged for the one they show.</summary>
    internal static string KeyOf(BrickKind kind) => MaterialOf(kind.Type) is { } material
        ? MaterialBursts.Key(material, kind.Columns, kind.Rows)
        : kind.Type == Type.Lego ? "" : BrickBursts.Key(kind.Columns, kind.Rows, Tone.Red, kind.Shape != BrickShape.Box);

    /// <summary>Null for plain bricks, and for bricks of blocks, which fall apart in a way of their own.</summary>
    internal static string? MaterialOf(BrickType type) => type switch
    {
        <= Type.Normal7x1 or Type.Lego => null,
        Type.Wood1 or Type.Wood2 or Type.Wood3 or Type.TreeStone2x1 or Type.TreeStone3x1 or Type.FruitBasket or Type.MoveTable => "wood",
        >= Type.StoneStatue1 and <= Type.StoneStatue5 or Type.Rock or Type.SpikedWall or Type.StoneTrap or Type.StoneTrap4x4 or Type.StoneTrap6x6 or Type.StoneTrap7x7 => "stone",
        Type.Bomb2x2 or Type.Bomb3x3 or Type.MissileLauncher2x2 => "boom",
        Type.HorizontalBomb or Type.VerticalBomb or Type.Missile => "fire",
        Type.Lighting => "sparks",
        Type.InvsibleSwich => "ghost",
        Type.Bubble or Type.AddBall or Type.Portal => "bubble",
        Type.WaterValve2X1 or Type.WaterValve3X1 or Type.WaterTrap4x4 or Type.WaterTrap5x5 or Type.WaterTrap6x6 or Type.WaterTrap7x7 => "water",
        Type.Coke => "juice_cola",
        Type.Orange => "juice_orange",
        Type.WaterMelon or Type.WaterMelonPieces or Type.JucieWaterMelon => "juice_melon",
        Type.BlackBerry => "juice_blackberry",
        Type.Kiwi => "juice_kiwi",
        Type.Virus or Type.SulfuricAcid => "juice_slime",
        Type.JuiceBottle1x2 or Type.JuiceBottle2x1 or Type.JuiceBottle2x2 or Type.MultiJuiceBottle2x2 or Type.HourGlass or Type.CureBrick => "glass",
        Type.Ice or Type.Refrigerator => "ice",
        Type.Snow or Type.SnowLaucher or Type.SnowMan => "snow",
        Type.Cloud => "cloud",
        Type.Chocolate => "chocolate",
        Type.Toast or Type.Clay => "crumbs",
        Type.Cake or Type.Ninja or Type.CandyHaw1 or Type.CandyHaw2 or Type.Variety => "candy",
        Type.Balloon or Type.Suprise or Type.LockBox => "gift",
        Type.BrickKey or Type.SurivalRewardKey or Type.GoldCoin or Type.GoldBox => "gold",
        Type.HayStrack => "straw",
        Type.SunFlower => "petals",
        Type.Carrot or Type.Vine => "leaves",
        Type.Chicken or Type.Rabbit => "feathers",
        _ => "metal",
    };
}
