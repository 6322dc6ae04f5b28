/*
 * A gift box that can also show the event's pumpkin, which is built from layers with
 * HalloweenLook.
 */
namespace BrickVolley;

/// <summary>Also shows the ball of the event.</summary>
public sealed class OneShotBoxOfGift_Halloween : OneShotBoxOfGift
{
    public Node obj_halloweenBall = null!;

    internal static new OneShotBoxOfGift Build(string screen, float size)
    {
        var gift = new OneShotBoxOfGift_Halloween { obj_halloweenBall = HalloweenLook.Pumpkin(size) };
        return gift.Assemble(screen, size).With(gift.obj_halloweenBall);
    }

    public override void RefreshUI(ResVO? resource)
    {
        // No resource counts as not the ball and goes to the base. The base picture is emptied for
        // the ball, so the two never overlap.
        obj_halloweenBall.Active = resource?.id == ResId.Ball(BallType.PumpkinmanBall);
        if (obj_halloweenBall.Active)
            ShowNothing();
        else
            base.RefreshUI(resource);
    }
}
