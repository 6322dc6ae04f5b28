namespace BrickVolley;

/// <summary>A crate in one of three strengths: each hit takes a layer, whatever hits.</summary>
public sealed class Wood : Component
{
    [BrickParts(BrickType.Wood1, BrickType.Wood2, BrickType.Wood3)]
    static void Build(BrickTemplate brick)
    {
        var strength = brick.Kind.Type - BrickType.Wood1 + 1;
        brick.Brick.ColorSpriteList = [.. Enumerable.Range(1, strength).Select(left =>
            new BrickChangeColorStruct((float)left / strength, BrickTemplate.Art("wood_" + left)))];
        brick.Add(new Wood());
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.08f, Tilt = 4 });
    }

    /// <summary>Message: it lost a layer.</summary>
    void DoReduceHp() => GameSoundManager.instance.playSoundByLock("sound_brick_wood", 0.07f);
}
