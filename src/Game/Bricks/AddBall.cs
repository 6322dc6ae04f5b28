using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>The first ball through it picks it up: it drops to the floor, and after the volley joins as one more ball.</summary>
public sealed class AddBall : Component
{
    const float dropTime = 1, rollTime = 0.5f;

    /// <summary>From the line of the balls to the lower edge of what lies there.</summary>
    const float belowBalls = 0.18f;

    const string whiteBall = "add_white_ball";

    public Collider mcollider = null!;

    /// <summary>Still to be picked up.</summary>
    public bool isActive;

    BrickBase brick = null!;
    SpriteView picture = null!;
    Tween? _tweener;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.AddBall, "add_ball", Optional | Airy | NoTarget)
        {
            Shape = BrickShape.Trigger, Points = new(46, 0, BrickScoreType.None), Burst = "bubble", Letters = [new('@')], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new AddBall { mcollider = brick.ColliderNode.Need<BoxCollider>(), picture = brick.Picture });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.04f });
    }

    /// <summary>The template of the ball that rolls to the others.</summary>
    public static Node BuildWhiteBall() =>
        new(whiteBall, new SpriteView { SortingLayer = "above_brick" }, new PoolAble { ObjTypeInPool = whiteBall }) { Active = false };

    protected override void OnCreate() => brick = Node.Need<BrickBase>();

    protected override void OnEnable()
    {
        isActive = mcollider.Enabled = true;
        picture.SortingLayer = "brick";
    }

    protected override void OnDisable() => StopListening();

    protected override void OnTriggerExit(in Contact contact)
    {
        if (!isActive || contact.Ball() is null || BattleBase.Running is not { } battle)
            return;
        battle.hitBrickCount++;
        isActive = mcollider.Enabled = false;
        picture.SortingLayer = "above_brick";
        _tweener = Node.MoveYTo(battle.fallPos.Y - belowBalls, dropTime).With(Ease.OutBounce);
        LevelManager.Instance.battleLevelController.RemoveUnit(Node.Need<CellUnit>(), false);
        battle.AddBallCount++;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Game_ShowAddBall, DoAddBall);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Game_RecyleRemovedBrick, ToRecyle);
        // Nobody should aim at it any more.
        brick.isDie = true;
        GameSoundManager.instance.playSound("sound_brick_harvest");
    }

    /// <summary>The volley is over.</summary>
    void DoAddBall(EventArgsBase? args)
    {
        StopListening();
        if (BattleBase.Running is { CurShootBallTmp: { } skin } battle)
            RollBall(battle, skin);
        brick.isDie = false;
        brick.ReduceHpWithOutCheck(BrickBase.SureKill);
    }

    void RollBall(BattleBase battle, Node skin)
    {
        var ball = ObjPoolManager.Instance.Get(whiteBall);
        var (look, own) = (ball.Need<SpriteView>(), skin.GetBelow<SpriteView>(withInactive: true)!);
        (look.Sprite, look.Size) = (own.Sprite, own.Size);
        ball.SetParent(battle.Node.Parent, keepPlace: false);
        ball.Zoom = battle.scale;
        ball.Position = battle.fallPos with { X = brick.CenterPos().X };
        ball.Active = true;
        ball.MoveXTo(battle.fallPos.X, rollTime).Then(() => ObjPoolManager.Instance.Recyle(ball));
    }

    /// <summary>The volley is taken back, or the level begins anew.</summary>
    void ToRecyle(EventArgsBase? args)
    {
        _tweener?.Stop();
        StopListening();
        ObjPoolManager.Instance.Recyle(Node);
    }

    /// <summary>Message: it is gone. What a prop or a bomb destroys is nobody's.</summary>
    void die() => isActive = false;

    void StopListening()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.Game_ShowAddBall, DoAddBall);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.Game_RecyleRemovedBrick, ToRecyle);
    }
}
