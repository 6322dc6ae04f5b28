namespace BrickVolley.Levels;

/// <summary>Looks on while a bot plays.</summary>
interface IOnlooker
{
    /// <summary>A volley begins, or the battle is over.</summary>
    void Pause(BattleBase battle);

    /// <summary>Balls fly, or the turn ends.</summary>
    void Step(BattleBase battle) { }
}
