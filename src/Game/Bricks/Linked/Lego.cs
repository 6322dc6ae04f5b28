/*
 * The unit's status is the index of its colour. Paint fills it in from the place in the level
 * where none is given, OnEnable turns it into picture, number and trail, and die breaks the block
 * in the same colour.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A block to collect, in the colour that its status says.</summary>
public sealed class Lego : BrickBehaviour
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Lego, "lego_{colour}", Numbered | OneColour | BurnsAtOnce | Incurable)
        {
            Points = new(72, 200), Burst = "", Collects = WinConditonType.Lego, Letters = [new('e', Strength: 0.4f)], Parts = Build, Tie = Paint,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new Lego());
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.1f, Tilt = 5 });
    }

    /// <summary>One letter stands for all colours.</summary>
    static void Paint(CellUnitData lego, LevelData level)
    {
        // Zero counts as no colour given. Column 3 and row 4 make 7, which leaves colour 2, so
        // neighbours in a row differ; the sum may also leave 0, the first colour.
        if (lego.Status == 0)
            lego.Status = (level.PlaceOf(lego).X + level.PlaceOf(lego).Y) % 5;
    }

    protected override void OnEnable()
    {
        // A status past the end of the list takes the last colour: with five pictures, 7 becomes
        // 4.
        var colour = Math.Min(unit.Status, brick.ColorSpriteList.Count - 1);
        brick.curColorIndex = colour;
        brick.Sp!.Sprite = brick.ColorSpriteList[colour].img;
        brick.PicNumber?.ShowOn(colour);
        if (Get<DieCollectAble>() is { } collected)
            collected.trailSp = brick.Sp.Sprite;
    }

    /// <summary>Message: it comes off.</summary>
    void die()
    {
        GameSoundManager.instance.playSoundByLock("sound_brick_lego", 0.08f);
        GameEffectManager.instance.PlayEffectLego("44_lego_break_default_fx", unit.CenterPos(), brick.CurColor);
    }
}
