using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>
/// A pit with a cub in it. In each of the bricks' turns the water rises a step, and when the pit is full, the level is
/// lost. The end of a <see cref="WaterValve"/> lets the water out and wins it.
/// </summary>
public class WaterTrap : BrickBehaviour
{
    const float riseTime = 0.5f, drainTime = 1;

    /// <summary>How long one sees the cub cheer before the level ends.</summary>
    protected const float EndTime = 2.5f;

    /// <summary>With this step the pit is full; see <see cref="StepsOf"/>.</summary>
    public int TotalLeftStep = 5;

    public int CurStep = 1;

    /// <summary>A valve has opened, and no water comes any more.</summary>
    public bool hasWaterDown;

    public PitRoom Room;
    public PitWater Water = null!;
    public Cub Cub = null!;
    public SpriteView Limit = null!;

    /// <summary>Moss grows on them, or snow lies there.</summary>
    public SpriteView[] Corners = [];

    /// <summary>From the first use until it goes back to the pool; what an undo brings back goes on where it was.</summary>
    bool isInit;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        Pit(BrickType.WaterTrap4x4, 4, '4', "WaterTrap/WaterTrap4x4InBattle", Build),
        Pit(BrickType.WaterTrap5x5, 5, '5', "WaterTrap/WaterTrapInBattle", Build),
        Pit(BrickType.WaterTrap6x6, 6, '6', "WaterTrap/WaterTrap6x6InBattle", Build),
        Pit(BrickType.WaterTrap7x7, 7, '7', "WaterTrap/WaterTrap7x7InBattle", Build),
    ];

    /// <summary>Its hit points are the step at which the water stands first.</summary>
    protected static BrickKind Pit(BrickType type, int size, char letter, string template, Action<BrickTemplate> parts) =>
        new(type, $"../Survival/pit_back_{size}x{size}", Immune | Optional | NoTarget | FixedHits)
        {
            Size = (size, size), Burst = "stone", Letters = [new(letter)], OwnHits = new(1, "First water level", StepsOf(size) - 1),
            Template = "53_WaterTrap/" + template, Parts = parts,
        };

    static void Build(BrickTemplate brick) => PitParts.Add(brick, new WaterTrap());

    /// <summary>A large pit takes longer to fill.</summary>
    /// <param name="cells">Its width and height.</param>
    public static int StepsOf(int cells) => cells > 5 ? cells + 1 : 5;

    protected virtual Cub.Moods Feeling =>
        BattleBase.Running is { isWin: true } || hasWaterDown && Water.IsResting ? Cub.Moods.Cheer
        : IsFull && Water.IsResting ? Cub.Moods.Under
        : CurStep >= TotalLeftStep - 1 && !hasWaterDown ? Cub.Moods.Danger
        : Cub.Moods.Float;

    /// <summary>Nothing can happen to it any more.</summary>
    public virtual bool IsCubFree => hasWaterDown;

    /// <summary>The words that tell why its cub was lost.</summary>
    public virtual string LossKey => IsFull ? "ui_survival_why_water" : "ui_survival_why_bricks";

    bool IsFull => CurStep >= TotalLeftStep;

    /// <summary>Not even the strongest bomb breaks a pit: nobody could win any more.</summary>
    public override int Taken(int taken, HarmType type) => 0;

    protected override void OnEnable()
    {
        if (!isInit)
            Begin();
        Settle();
        var cover = BrickTemplate.Art(BattleBase.Running is BattleManagerA { Snow.Active: true } ? "../Survival/pit_snow" : "../Survival/pit_moss");
        foreach (var corner in Corners)
            corner.Sprite = cover;
    }

    protected virtual void Begin()
    {
        isInit = true;
        hasWaterDown = false;
        CurStep = Math.Min(unit.HpValue, TotalLeftStep - 1);
    }

    /// <summary>Everything where it belongs, whatever was on its way.</summary>
    protected virtual void Settle()
    {
        Water.Stand(Room.Level(CurStep, TotalLeftStep));
        Cub.Place = new(Cub.Place.X, Water.Height);
        Cub.Feel(Feeling);
    }

    /// <summary>Message: on its way back to the pool.</summary>
    void RecyleInPool() => isInit = false;

    /// <summary>Message: it is the bricks' turn.</summary>
    void BrickTurn()
    {
        if (hasWaterDown)
            return;
        CurStep++;
        GameSoundManager.instance.playSound("sound_pit_rise");
        Run(WaterUp(riseTime));
    }

    protected override void OnFrame()
    {
        Cub.Feel(Feeling);
        // The last line blinks when the next step reaches it.
        var isNear = CurStep == TotalLeftStep - 1 && !hasWaterDown;
        Limit.Glow = isNear ? 0.3f + 0.3f * MathF.Sin(Clock.Now * 8) : 0;
        Limit.Node.LocalScale = new(1, isNear ? 1.25f + 0.25f * MathF.Sin(Clock.Now * 8) : 1);
    }

    IEnumerator<Wait> WaterUp(float duration)
    {
        var height = Room.Level(CurStep, TotalLeftStep);
        Water.RiseTo(height, duration);
        if (!IsFull)
        {
            Float(height, duration);
            yield break;
        }
        // The cub stays below.
        yield return Wait.Frame;
        BattleBase.Running?.ReycleAllBalls(false, 0.02f);
        BattleBase.Running?.ChangeToUnInit();
        yield return Wait.Seconds(duration);
        yield return Wait.Seconds(UntilLost);
        BattleBase.Running?.DoSurivalModeLose();
    }

    protected virtual float UntilLost => 0;

    /// <summary>A valve has broken: the water runs off.</summary>
    public void WaterdDown()
    {
        if (hasWaterDown || IsFull)
            return;
        hasWaterDown = true;
        WinIfFree();
        GameSoundManager.instance.playSound("sound_pit_drain");
        // Nothing else may end the turn, or the level, before one has seen it.
        BattleBase.Running?.WaitCounterPlusThenMinus(drainTime + EndTime + 0.5f);
        Run(WaterDown(drainTime));
    }

    /// <summary>What one still sees of it changes nothing.</summary>
    protected void WinIfFree()
    {
        if (IsCubFree)
            BattleBase.Running?.BookWin();
    }

    IEnumerator<Wait> WaterDown(float duration)
    {
        Water.RunOff(duration);
        Float(Room.Floor, duration);
        yield return Wait.Seconds(duration);
        BattleBase.Running?.ReycleAllBalls(false, 0.02f);
        foreach (var wait in End())
            yield return wait;
    }

    /// <summary>The cub is saved.</summary>
    protected virtual IEnumerable<Wait> End()
    {
        GameSoundManager.instance.playSound("bunny_win");
        GameEffectManager.instance.PlayEffect("53_Saved_fx", Cub.Picture.Node.Position);
        yield return Wait.Seconds(EndTime);
        BattleBase.Running?.DoSurivalModeWin();
    }

    /// <summary>Takes along who swims.</summary>
    protected virtual void Float(float height, float seconds) => MoveTo(Cub, height, seconds);

    protected void MoveTo<T>(Swimmer<T> who, float height, float seconds) where T : struct, Enum =>
        Tween.Run(who.Place.Y, Math.Max(height, Room.Floor + who.Feet * who.Scale), seconds, y => who.Place.Y = y, who).With(Ease.Linear);
}
