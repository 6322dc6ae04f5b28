using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>
/// After each volley it walks to the right, over whatever can be walked on. Beside the gold box it has won; spikes and acid
/// end it.
/// </summary>
public sealed class Rabbit : Passenger
{
    const float walkTime = 0.5f, dropTime = 0.1f, untilWin = 0.6f, untilLoss = 0.5f;

    /// <summary>It steps into acid that lies no deeper than so many cells below the floor.</summary>
    const int SulfuricAcidUp = 2;

    public OZKOsselPlayer player = null!;

    /// <summary>It steps into acid; once on a moving table it has learnt better.</summary>
    bool isCareless = true;

    internal bool IsCareless => isCareless;

    bool isHeld, isOver;

    /// <summary>What it does while it stands.</summary>
    string mood = "";

    static BattleManager? battle => BattleBase.Running as BattleManager;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Rabbit, "rabbit", Immune | Optional)
        {
            Size = (1, 2), Burst = "feathers", Letters = [new('R')], Template = "68_Rabbit/RabbitInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Unit.ForRabbitStand = false;
        brick.AddShine("Glow", "glow", 3.4f, Color.White.WithAlpha(0.28f));
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.06f, Tilt = 5 });
        brick.Add(new Glide());
        brick.Add(new Rabbit { player = brick.AddSkeleton("rabbit") });
    }

    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Survival_Game_Rabbit_Die, DoDie);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Survival_Game_Rabbit_Win, DoWin);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.BATTLE_SHOW_LOSE, Despair);
        mood = "";
        Rest(isHeld ? "rabbit_twining_XH" : "rabbit_idle");
    }

    protected override void OnDisable()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.Survival_Game_Rabbit_Die, DoDie);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.Survival_Game_Rabbit_Win, DoWin);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.BATTLE_SHOW_LOSE, Despair);
    }

    /// <summary>Message: the volley is over, and it walks before the bricks have their turn.</summary>
    void BeforeBrickTurn()
    {
        if (isHeld || isOver || unit.GetMainCell()?.Neighbour(1, -1) is not { } floor || !IsFloor(floor))
            return;
        while (floor.Unit is { StopRabbit: false, StandDie: false } && floor.GetRightCell() is { } next && IsFloor(next))
            floor = next;
        Walk(to: floor.GetUpCell()!);
    }

    /// <summary>There is room above it, and it carries the rabbit or leads it into acid.</summary>
    bool IsFloor(GridCell floor)
    {
        for (var row = 1; row <= unit.RowCount; row++)
            if (floor.Neighbour(0, row) is not { Unit: not { RabbitObstruct: true } })
                return false;
        return floor.Unit?.ForRabbitStand ?? isCareless && IsAboveAcid(floor);
    }

    static bool IsAboveAcid(GridCell floor)
    {
        for (var depth = 1; depth <= SulfuricAcidUp; depth++)
            if (floor.Neighbour(0, -depth)?.Unit is { UnitPrefabKey: BrickType.SulfuricAcid })
                return true;
        return false;
    }

    void Walk(GridCell to)
    {
        var landing = to;
        while (landing.GetDownCell() is { Unit: not { RabbitObstruct: true } } below)
            landing = below;
        if (landing.GetDownCell()?.Unit is not { } ground)
            isCareless = true;
        else if (ground.UnSulfuricAcidUp)
            isCareless = false;
        var (start, edge, end) = (Node.Position, to.Node.Position, landing.Node.Position);
        var walks = landing == to ? 1 : 1 - dropTime / walkTime;
        unit.MyGrid.PlaceUnit(unit, landing, false);
        LevelManager.Instance.SetIndex(unit);
        Rest("rabbit_walk");
        GameSoundManager.instance.playSound("sound_brick_rabbit");
        HoldTurn(walkTime);
        Node.Need<Glide>().Along(WayAt, walkTime, Arrive);

        Vector2 WayAt(float share) => share <= walks ? Vector2.Lerp(start, edge, share / walks) : Vector2.Lerp(edge, end, (share - walks) / (1 - walks));
    }

    protected override void Arrive()
    {
        if (unit.GetMainCell()?.GetDownCell()?.Unit is { StandDie: true })
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Survival_Game_Rabbit_Die);
        else
            LookForBox();
    }

    /// <summary>It must stand beside the rabbit, at its feet.</summary>
    public void LookForBox()
    {
        if (IsBox(unit.GetMainCell()?.GetLeftCell()) || IsBox(unit.GetMainCell()?.GetRightCell()))
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Survival_Game_Rabbit_Win);
        else
            ShowMood();

        static bool IsBox(GridCell? cell) => cell?.Unit is { UnitPrefabKey: BrickType.GoldBox };
    }

    /// <summary>It is afraid with nothing below it, and next to spikes.</summary>
    void ShowMood()
    {
        if (isHeld || isOver || unit.GetMainCell() is not { } cell)
            return;
        var isAfraid = cell.GetDownCell() is { Unit: null }
            || unit.cells.Exists(static own => HasSpikes(own.GetLeftCell()) || HasSpikes(own.GetRightCell()));
        Rest(isAfraid ? "rabbit_afraid" : "rabbit_idle");
    }

    static bool HasSpikes(GridCell? cell) => cell?.Unit is { UnitPrefabKey: BrickType.SpikedWall };

    void Rest(string animation)
    {
        if (mood != animation)
            player.Play(mood = animation, static () => { }, loop: true);
    }

    void Act(string animation, string then = "")
    {
        mood = then;
        player.Play(animation, () =>
        {
            if (then != "")
                player.Play(then, loop: true);
        });
    }

    void DoDie(EventArgsBase? _)
    {
        if (isOver)
            return;
        isOver = true;
        battle?.Lose();
        // On a normal level the player may aim already. An undo of that volley would bring the loss back.
        HoldTurn(untilLoss);
        var isInAcid = unit.GetMainCell()?.GetDownCell()?.Unit is { UnitPrefabKey: BrickType.SulfuricAcid };
        if (isInAcid)
            GameEffectManager.instance.PlayEffect(MaterialBursts.Key("juice_slime"), unit.GetMainCell()!.CenterPos());
        // It falls away from the spikes.
        player.Node.LocalScale = new(unit.cells.Exists(static own => HasSpikes(own.GetRightCell())) ? -1 : 1, 1);
        Act(isInAcid ? "rabbit_sink" : "rabbit_lose");
        GameSoundManager.instance.playSound("sound_brick_rabbit_lose");
        Run(End());

        static IEnumerator<Wait> End()
        {
            yield return Wait.Seconds(untilLoss);
            battle?.DoSurivalModeLose();
        }
    }

    /// <summary>It stays where it is, without its treasure.</summary>
    void Despair(EventArgsBase? _)
    {
        if (!isHeld && !isOver)
            Rest("rabbit_afraid");
    }

    void DoWin(EventArgsBase? _)
    {
        if (isOver)
            return;
        isOver = true;
        battle?.SurivalModeWin();
        Act("rabbit_victory", then: "rabbit_victory");
        GameSoundManager.instance.playSound("bunny_win");
        Run(End());

        static IEnumerator<Wait> End()
        {
            yield return Wait.Seconds(untilWin);
            battle?.DoSurivalModeWin();
        }
    }

    /// <summary>The vine below caught it.</summary>
    public void DoVine()
    {
        if (isHeld || isOver)
            return;
        isHeld = true;
        Act("rabbit_twining_RC", then: "rabbit_twining_XH");
    }

    public void UnVine()
    {
        if (!isHeld)
            return;
        isHeld = false;
        Act("rabbit_twining_TC", then: "rabbit_idle");
    }

    /// <summary>Message: the player aims.</summary>
    void PlayEnter() => ShowMood();

    /// <summary>Message: a brick is gone, which may have been its floor.</summary>
    void OnBrickRemoveInbattle(CellUnit _) => ShowMood();

    void RecyleInPool()
    {
        (isCareless, isHeld, isOver) = (true, false, false);
        player.Node.LocalScale = Vector2.One;
    }
}
