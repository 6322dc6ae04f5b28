namespace BrickVolley;

/// <summary>Also shows the ball of the event.</summary>
public sealed class OneShotBoxOfGift_Halloween : OneShotBoxOfGift
{
    public Node obj_halloweenBall = null!;

    internal static new OneShotBoxOfGift Build(string screen, float size)
    {
        var gift = new OneShotBoxOfGift_Halloween { obj_halloweenBall = Kit.Picture("Balls/pumpkinman", size) };
        return gift.Assemble(screen, size).With(gift.obj_halloweenBall);
    }

    public override void RefreshUI(ResVO? resource)
    {
        base.RefreshUI(resource);
        if (resource is not null)
            obj_halloweenBall.Active = resource.id == ResId.Ball(BallType.PumpkinmanBall);
    }
}
