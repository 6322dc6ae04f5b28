namespace BrickVolley;

/// <summary>Opens when it dies, and throws other bricks onto the field.</summary>
public abstract class Spawner : BrickBehaviour
{
    /// <summary>From the throw until it is gone itself.</summary>
    const float restTime = 0.3f;

    public float FlyDelay = 0.5f;

    /// <summary>From its death to the throw.</summary>
    protected virtual float OpenTime => 0.45f;

    protected abstract string Sound { get; }

    /// <summary>Chooses the cells and says what comes there, with its hit points.</summary>
    protected abstract IEnumerable<(BrickType Kind, int Cell, int Hp)> Fill();

    protected abstract void Shoot(Vector2 from, Vector2 to, Sprite what);

    /// <param name="open">Its picture as it throws.</param>
    /// <param name="opensAt">Seconds after its death.</param>
    protected static void Build(BrickTemplate brick, Spawner kind, string open, float opensAt)
    {
        brick.Add(kind);
        brick.AddDetail(open, "Open");
        brick.Brick.IsPlayDefaultDeathPartice = false;
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.012f, Softness = 0.06f, Tilt = 3 });
        var (flat, tall, usual) = (new Vector2(1.12f, 0.85f), new Vector2(0.92f, 1.12f), Vector2.One);
        brick.Add(new Animator(
            new Animation("idle", 0).Fade("Sp", Ease.Linear, (0, 1)).Show("Sp/Open", (0, false)),
            new Animation("open", 1)
                .Fade("Sp", Ease.Linear, (0, 1), (opensAt, 1), (opensAt + 0.01f, 0)).Show("Sp/Open", (0, false), (opensAt, true))
                .Scale("Sp/Open", Ease.OutQuad, (0, flat), (opensAt, flat), (opensAt + 0.1f, tall), (opensAt + 0.2f, usual))));
    }

    /// <summary>Message: it dies. Its parts are hidden by then.</summary>
    void die()
    {
        if (BattleBase.Running is not { } battle)
            return;
        var things = Fill().ToList();
        foreach (var (kind, cell, hp) in things)
            Thrown.Land(battle, kind, cell, hp, OpenTime + FlyDelay);
        brick.Sp!.Node.Active = true;
        Get<Wobble>()?.Shake();
        Get<Animator>()?.SetTrigger("open");
        GameSoundManager.instance.playSoundByLock(Sound, 0.1f);
        Run(Throw(unit.CenterPos(), things));
    }

    IEnumerator<Wait> Throw(Vector2 from, List<(BrickType Kind, int Cell, int Hp)> things)
    {
        if (OpenTime > 0)
            yield return Wait.Seconds(OpenTime);
        foreach (var (type, cell, _) in things)
        {
            var kind = BrickKind.Of(type);
            Shoot(from, Thrown.Goal(kind, cell), BrickTemplate.Art(kind.Picture));
        }
        yield return Wait.Seconds(restTime);
        brick.DieEffect();
        brick.Sp!.Node.Active = false;
    }
}
