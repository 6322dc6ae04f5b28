namespace BrickVolley;

/// <summary>Eats a neighbour in each turn, unless the volley destroyed some of it.</summary>
public sealed class Chocolate : Component
{
    [BrickParts(BrickType.Chocolate)]
    static void Build(BrickTemplate brick) => brick.Add(new Chocolate());

    /// <summary>Message: it dies.</summary>
    void die()
    {
        if (BattleBase.Running is { } battle)
            battle.isKillChocolate = true;
    }
}
