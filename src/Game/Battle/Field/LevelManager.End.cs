namespace BrickVolley;

/// <summary>After a win the rest of the field bursts, brick by brick.</summary>
public sealed partial class LevelManager
{
    float deltaTime = 0.1f;

    public float AddEndScoreTime => deltaTime * Units.Count;

    public IEnumerator<Wait> DoAddEndScore()
    {
        deltaTime = 0.1f;
        while (Units.Count > 0)
        {
            var unit = Units[0];
            if (unit.Get<BrickBase>() is { } brick)
            {
                brick.DieEffect();
                BattleBase.Running?.RemoveBrickFromBattle(brick, false);
            }
            else
            {
                RemoveUnitFromBattleGrid(unit);
            }
            yield return Wait.Seconds(deltaTime);
        }
    }

    /// <summary>The player is in a hurry.</summary>
    public void SkipEndAddScore()
    {
        if (BattleBase.Running?.LogoEff is { IsActive: true } logo)
            ObjPoolManager.Instance.Recyle(logo);
        deltaTime = 0;
    }
}
