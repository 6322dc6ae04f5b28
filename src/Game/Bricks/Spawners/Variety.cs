using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Doesn't go when it dies: it opens, and in the next turn it is a brick of another kind.</summary>
public sealed class Variety : BrickBehaviour
{
    /// <summary>Open, and waiting for its turn.</summary>
    public bool IsOpen;

    public VarietyTargetAsset varietyTargetAsset = new(
        [new(BrickType.Kiwi, 0), new(BrickType.BlackBerry, 0), new(BrickType.Virus, 461), new(BrickType.CureBrick, 541), new(BrickType.SunFlower, 601)]);

    Sprite closed = null!, open = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Variety, "variety", Numbered | LeavesByItself)
        {
            Burst = "candy", Makes = [BrickType.Virus, BrickType.Kiwi, BrickType.BlackBerry, BrickType.SunFlower, BrickType.CureBrick],
            Letters = [new('%', Strength: 0.5f)], Template = "61_Variety/VarietyBrickInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new Variety { closed = brick.Picture.Sprite!, open = BrickTemplate.Art("variety_active") });
        brick.Brick.IsHideChildrenWhenDie = false;
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.02f, Softness = 0.1f, Tilt = 6 });
    }

    protected override void OnEnable() => Show();

    /// <summary>Message: its hit points are used up.</summary>
    void die()
    {
        IsOpen = true;
        Show();
        GameSoundManager.instance.playSoundByLock("sound_brick_variety", 0.1f);
    }

    void RecyleInPool()
    {
        IsOpen = false;
        Show();
    }

    /// <summary>An undo may bring an open one back.</summary>
    void Show()
    {
        brick.isDie = brick.NoEnemy = IsOpen;
        brick.ItemT = !IsOpen;
        brick.PicNumber!.Node.Active = !IsOpen;
        brick.Sp!.Sprite = IsOpen ? open : closed;
    }

    /// <summary>Message: it is the bricks' turn.</summary>
    void BrickTurn()
    {
        if (!IsOpen || BattleBase.Running is not { } battle || unit.GetMainCell() is not { } cell)
            return;
        var level = PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum;
        var kinds = varietyTargetAsset.bricks.FindAll(kind => kind.unlockLv <= level);
        if (kinds.Count == 0)
        {
            Log.Debug(Node.Name + " variety count==0");
            return;
        }
        var kind = kinds[Rng.Int(0, kinds.Count)].brickType;
        GameEffectManager.instance.PlayEffect("61_Variety_fx", unit.CenterPos());
        battle.WaitCounterPlusThenMinus(0.1f);
        TaskletHandler.instance.StartStaticTasklet(PlaceNewUnit(battle, kind, cell.Index, brick.MaxHp));
    }

    /// <summary>In place of this one. Clouds and the like begin to move at once.</summary>
    static IEnumerator<Wait> PlaceNewUnit(BattleBase battle, BrickType kind, int cell, int hp)
    {
        yield return Wait.Frame;
        Thrown.Put(battle, kind, cell, hp)?.Get<BrickBase>()?.DoPlay();
    }
}
