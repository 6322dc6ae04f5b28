using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>It sleeps until the rabbit stands on it. Then it holds the rabbit and can be hurt, until it dies.</summary>
public sealed class Vine : BrickBehaviour
{
    /// <summary>The body asleep and awake, and what is left of it.</summary>
    public Sprite Asleep = null!, Awake = null!;
    public Node Dead = null!;

    public bool _active;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Vine, "vine_block", Numbered | Optional)
        {
            Burst = "leaves", Letters = [new('&', Hits: 25)], Template = "66_Vine/VineInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Unit.StopRabbit = true;
        brick.Brick.NoEnemy = true;
        brick.Number!.Node.Active = false;
        brick.Number.Node.LocalPosition = brick.Center - new Vector2(0, 0.2f);
        var dead = brick.AddPicture("vine_block_dead", "Dead").Node;
        dead.Active = false;
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.015f, Softness = 0.1f, Tilt = 3 });
        brick.Add(new Vine { Asleep = brick.Picture.Sprite!, Awake = BrickTemplate.Art("vine_block_active"), Dead = dead });
    }

    Rabbit? Rabbit => unit.GetMainCell()?.GetUpCell()?.Unit?.Get<Rabbit>();

    /// <summary>Message: the player aims.</summary>
    void PlayEnter()
    {
        if (_active || brick.isDie || Rabbit is not { } rabbit)
            return;
        rabbit.DoVine();
        Wake(true);
        GameSoundManager.instance.playSound("sound_brick_vine");
    }

    void Wake(bool isAwake)
    {
        _active = isAwake;
        brick.NoEnemy = !isAwake;
        brick.Sp!.Sprite = isAwake ? Awake : Asleep;
        brick.PicNumber!.Node.Active = isAwake;
    }

    /// <summary>Message: it withers and lets go.</summary>
    void die()
    {
        Dead.Active = true;
        Rabbit?.UnVine();
    }

    void RecyleInPool()
    {
        Dead.Active = false;
        Wake(false);
    }
}
