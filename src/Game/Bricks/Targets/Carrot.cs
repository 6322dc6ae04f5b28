namespace BrickVolley;

public sealed class Carrot : Component
{
    [BrickParts(BrickType.Carrot)]
    static void Build(BrickTemplate brick)
    {
        brick.Add(new Carrot());
        brick.Add(new Wobble { Body = brick.Picture, Sway = 3, Tilt = 10 });
    }

    /// <summary>Message: it is pulled out.</summary>
    void die()
    {
        GameEffectManager.instance.PlayEffect("Carrotcollect_fx", Node.Need<CellUnit>().CenterPos());
        BattleBase.Running?.WaitCounterPlusThenMinus(0.7f);
    }
}
