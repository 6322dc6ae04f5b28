using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>One of several haws on a stick. Only the top one can be hurt, but for props; the lowest one carries the stick.</summary>
public sealed class CandyHaw : BrickBehaviour
{
    /// <summary>Of the lowest haw.</summary>
    CandyStick? stick;

    SpriteView body = null!;
    Sprite bare = null!, wrapped = null!;
    Node number = null!;

    /// <summary>The next one that is left, perhaps still waiting for its row.</summary>
    CandyHaw? above;

    bool isLinked;

    /// <summary>Gone before the others; it stays, unseen, for its stick.</summary>
    bool isEaten;

    [BrickKinds]
    static BrickKind[] Kinds => [Haw(BrickType.CandyHaw1, 70), Haw(BrickType.CandyHaw2, 71, new BrickLetter('Y', Strength: 0.4f))];

    static BrickKind Haw(BrickType type, int points, params BrickLetter[] letters) => new(type, "candy_haw", Numbered)
    {
        Points = new(points, 200), Burst = "candy", Collects = WinConditonType.CandyHaw, Letters = letters, Parts = Build, Tie = Thread,
    };

    static void Build(BrickTemplate brick)
    {
        var haw = brick.Add(new CandyHaw
        {
            body = brick.Picture, bare = brick.Picture.Sprite!, wrapped = BrickTemplate.Art("candy_haw_wrapped"), number = brick.Number!,
        });
        if (brick.Kind.Type == BrickType.CandyHaw1)
            haw.stick = CandyStick.AddTo(brick);
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.02f, Softness = 0.14f });
    }

    /// <summary>The lowest of those drawn on each other gets a stick for all.</summary>
    static void Thread(CellUnitData haw, LevelData level)
    {
        Pile.Tie(haw, level);
        var isLowest = Pile.Neighbour(haw, level, -1) is null;
        haw.PrefabIndex = BrickDataBase.GetIndex((isLowest ? BrickType.CandyHaw1 : BrickType.CandyHaw2).ToString());
        haw.Status = isLowest ? 1 + Pile.CountAbove(haw, level) : 0;
    }

    /// <summary>Whatever seeks a target by itself seeks the top one.</summary>
    public override bool IsWorthHitting => IsTop;

    bool IsTop => !above.Alive();

    protected override void OnEnable()
    {
        // An undo may bring it back without its fruit.
        (brick.isDie, brick.IsRemoveFromGrid) = (isEaten, !isEaten);
        Run(Begin());
    }

    /// <summary>When all have their place.</summary>
    IEnumerator<Wait> Begin()
    {
        yield return Wait.FrameEnd;
        if (!this.Alive())
            yield break;
        if (!isLinked)
        {
            var id = unit.GetCellUnitValue(CellUnitDataType.UP_UNIT_INDEX);
            above = (LevelManager.Instance.battleLevelController.levelGrid.GetUnitById(id)
                ?? LevelManager.Instance.levelController.levelGrid.GetUnitById(id))?.Get<CandyHaw>();
            stick?.SetScale(Math.Max(1, unit.Status));
            isLinked = true;
        }
        Look();
    }

    /// <summary>Message: the player aims.</summary>
    void PlayEnter() => Look();

    /// <summary>Message: some brick has left the field.</summary>
    void OnBrickRemoveInbattle()
    {
        if (isLinked)
            Look();
    }

    void Look()
    {
        if (isEaten && IsTop)
            Leave();
        if (brick.isDie)
            return;
        if (IsTop && body.Sprite == wrapped)
        {
            GameEffectManager.instance.PlayEffect("41_CandyHaw_unwrap_fx", unit.CenterPos());
            GameSoundManager.instance.playSoundByLock("sound_brick_unwrap", 0.1f);
            Get<Wobble>()?.Shake();
        }
        body.Sprite = IsTop ? bare : wrapped;
        number.Active = brick.BallT = brick.BombT = brick.LaserT = brick.LightingT = IsTop;
    }

    /// <summary>Message: it is eaten.</summary>
    void die()
    {
        GameSoundManager.instance.playSoundByLock("sound_brick_crunch", 0.1f);
        foreach (var other in unit.MyGrid.unitList)
            if (other.Get<CandyHaw>() is { } below && below.above == this)
                below.above = above;
        if (stick is null)
            return;
        isEaten = !IsTop;
        brick.IsRemoveFromGrid = !isEaten;
        if (isEaten)
            stick.Node.Active = true;
        else
            stick.Break();
    }

    void Leave()
    {
        isEaten = false;
        stick?.Break();
        if (BattleBase.Running is not { } battle)
            return;
        battle.AddScoreInBattle(brick);
        battle.RemoveBrickFromBattle(brick, true);
    }

    void RecyleInPool()
    {
        (isLinked, isEaten, above) = (false, false, null);
        body.Sprite = bare;
    }
}
