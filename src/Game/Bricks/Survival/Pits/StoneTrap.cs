namespace BrickVolley;

/// <summary>
/// A pit with a shark in it, which gets the cub when the water is gone. First a <see cref="TreeStone"/> must fall on it.
/// </summary>
public sealed class StoneTrap : WaterTrap
{
    const float lungeTime = 0.5f, biteTime = 1.5f;

    /// <summary>A stone has fallen, or is about to hit it.</summary>
    public bool hasSharkDie;

    public Shark Shark = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        Pit(BrickType.StoneTrap4x4, 4, '$', "StoneTrap/SharkBrickInBattle4x4", Build),
        Pit(BrickType.StoneTrap, 5, '%', "StoneTrap/SharkBrickInBattle", Build),
        Pit(BrickType.StoneTrap6x6, 6, '~', "StoneTrap/SharkBrickInBattle6x6", Build),
        Pit(BrickType.StoneTrap7x7, 7, '&', "StoneTrap/SharkBrickInBattle7x7", Build),
    ];

    static void Build(BrickTemplate brick) => PitParts.Add(brick, new StoneTrap());

    protected override Cub.Moods Feeling => base.Feeling switch
    {
        Cub.Moods.Cheer when IsCubCaught => Cub.Moods.Scared,
        Cub.Moods.Float when Shark.Mood != Shark.Moods.Dizzy => Cub.Moods.Danger,
        var feeling => feeling,
    };

    public override bool IsCubFree => hasWaterDown && hasSharkDie;

    /// <summary>The water is gone, and the shark still awake.</summary>
    bool IsCubCaught => hasWaterDown && !hasSharkDie;

    public override string LossKey => IsCubCaught ? "ui_survival_why_shark" : base.LossKey;

    /// <summary>Where a stone hits it.</summary>
    public Vector2 SharkHead => Shark.Picture.Node.Parent!.ToWorld(Shark.Place + Shark.Scale * new Vector2(-0.4f, 0.6f));

    protected override float UntilLost => EndTime;

    protected override void Begin()
    {
        base.Begin();
        hasSharkDie = false;
    }

    protected override void Settle()
    {
        Shark.Feel(hasSharkDie ? Shark.Moods.Dizzy : Shark.Moods.Swim);
        base.Settle();
        Shark.Place = new(Room.Half * PitParts.SharkSide, Water.Height);
    }

    protected override void Float(float height, float seconds)
    {
        base.Float(height, seconds);
        MoveTo(Shark, height, seconds);
    }

    /// <summary>A stone is on its way; from now on the cub is safe.</summary>
    public void SetSharkDie()
    {
        hasSharkDie = true;
        WinIfFree();
    }

    /// <summary>The stone has arrived.</summary>
    public void HitShark()
    {
        Shark.Feel(Shark.Moods.Dizzy);
        GameSoundManager.instance.playSound("sound_pit_stone");
        GameEffectManager.instance.PlayEffect(MaterialBursts.Key("water"), SharkHead);
        BattleBase.Running?.BattleCamera.Shake(0.25f, new(0.1f), vibrato: 40);
    }

    protected override IEnumerable<Wait> End() => hasSharkDie ? base.End() : Bite();

    IEnumerable<Wait> Bite()
    {
        Shark.Feel(Shark.Moods.Bite);
        Tween.Run(Shark.Place.X, Cub.Place.X + Shark.Scale * 1.3f, lungeTime, x => Shark.Place.X = x, Shark).With(Ease.InQuad);
        yield return Wait.Seconds(lungeTime);
        if (!hasSharkDie)
        {
            GameSoundManager.instance.playSound("sound_pit_bite");
            yield return Wait.Seconds(biteTime);
        }
        if (!hasSharkDie)
        {
            BattleBase.Running?.DoSurivalModeLose();
            yield break;
        }
        // In the last moment a stone has come down after all.
        BattleBase.Running?.WaitCounterPlusThenMinus(EndTime + 0.5f);
        foreach (var wait in base.End())
            yield return wait;
    }
}
