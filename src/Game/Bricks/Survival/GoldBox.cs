/*
 * Defines the gold box, which rides along with its table and opens when the rabbit wins. After a
 * ride Passenger calls Arrive, which asks a rabbit in the left or right cell to look for the box.
 * The box doesn't open by itself then: it waits for the event Survival_Game_Rabbit_Win.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>What the rabbit is after. It opens when the two are side by side.</summary>
public sealed class GoldBox : Passenger
{
    public OZKOsselPlayer player = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.GoldBox, "gold_box", Immune | Optional)
        {
            Burst = "gold", Letters = [new('!')], Template = "67_GoldBox/GoldBoxInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Unit.ForRabbitStand = false;
        brick.AddShine("Glow", "glow", 4.6f, Tone.Yellow.Main.WithAlpha(0.5f));
        brick.AddShine("Rays", "rays", 4.2f, Tone.Yellow.Light.WithAlpha(0.4f));
        // A full turn in 24 s ends where it began, so the loop has no visible jump.
        brick.Add(new Animator(new Animation("shine", 24).Turn("Rays", Ease.Linear, (0, 0), (24, 360)).Loop()));
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.08f, Tilt = 4 });
        brick.Add(new Glide());
        brick.Add(new GoldBox { player = brick.AddSkeleton("gold_box") });
    }

    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Survival_Game_Rabbit_Win, Open);
        player.Play("XH1", loop: true);
    }

    /// <summary>
    /// Pairs with OnEnable; otherwise a disabled box would still be called, and one enabled again
    /// would be registered twice.
    /// </summary>
    protected override void OnDisable() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.Survival_Game_Rabbit_Win, Open);

    void Open(EventArgsBase? _) => player.Play("RC", () => player.Play("XH2", loop: true));

    protected override void Arrive()
    {
        if (unit.GetMainCell() is not { } cell)
            return;
        cell.GetLeftCell()?.Unit?.Get<Rabbit>()?.LookForBox();
        cell.GetRightCell()?.Unit?.Get<Rabbit>()?.LookForBox();
    }
}
