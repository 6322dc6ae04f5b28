using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A gun that shoots each ball on somewhere upwards. After the volley in which it was used it is gone.</summary>
public sealed class Multidirectional : Component, ICatchesBalls
{
    const float leastAngle = 30, mostAngle = 150;

    /// <summary>Between two shots that make it glow longer.</summary>
    const float glowPause = 0.05f;

    const float triggerRadius = 0.18f;

    /// <summary>Turns; at 0 it points right.</summary>
    public Node GunContainer = null!;

    /// <summary>The muzzle.</summary>
    public Node GunPos = null!;

    public UseGlow EffectObj = null!;
    public float HitAddTime = 0.05f;

    public bool isWork;
    float lastAddTime;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.MultiDirection, "gun_base", Optional | Airy | NoTarget)
        {
            Shape = BrickShape.Own, Points = new(29, 0, BrickScoreType.None), Letters = [new('G')], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var container = brick.Picture.Node.Add(new Node("GunContainer") { LocalAngle = 90 });
        var muzzle = container.Add(new Node("GunPos") { LocalPosition = new(0.5f, 0) });
        var barrel = container.Add(new Node("Barrel", new SpriteView(BrickTemplate.Art("gun_barrel")) { SortingLayer = "above_brick", Size = new(0.53f, 1) }) { LocalAngle = -90 });
        var light = new SpriteView(BrickTemplate.Art("gun_active")) { SortingLayer = "above_brick", Order = 1 };
        muzzle.Add(new Node("Glow", light));
        brick.ColliderNode.Add(new CircleCollider { Radius = triggerRadius, IsTrigger = true });
        brick.Add(new Multidirectional { GunContainer = container, GunPos = muzzle, EffectObj = brick.Add(new UseGlow { Light = light }) });
        brick.Add(new Recoil { Barrel = barrel });
    }

    protected override void OnEnable()
    {
        isWork = false;
        lastAddTime = 0;
        GunContainer.LocalAngle = 90;
    }

    protected override void OnTriggerExit(in Contact contact)
    {
        if (contact.Ball() is not { } ball || BattleBase.Running is not { } battle)
            return;
        battle.hitBrickCount++;
        GunContainer.LocalAngle = Rng.Float(leastAngle, mostAngle);
        var (from, way) = (GunContainer.Position, GunPos.Position - GunContainer.Position);
        // Large balls too must start outside of the trigger, or they would be shot again and again.
        var distance = Math.Max(way.Length(), triggerRadius * Node.Zoom + ball.Raidus * ball.Node.Zoom + 0.02f);
        way = Vector2.Normalize(way);
        ball.JumpTo(from + way * distance, way, from: this);
        isWork = true;
        Get<Recoil>()?.Kick();
        GameSoundManager.instance.playSoundByLock("sound_brick_gun", 0.1f);
        if (Clock.Now <= lastAddTime + glowPause)
            return;
        EffectObj.activeKeepTime += HitAddTime;
        lastAddTime = Clock.Now;
    }

    /// <summary>Message: the volley is over. Before the rows fall, or a used gun could lose the level.</summary>
    void EndWait()
    {
        if (isWork)
            Node.Need<BrickBase>().ReduceHpWithOutCheck(BrickBase.SureKill);
    }
}
