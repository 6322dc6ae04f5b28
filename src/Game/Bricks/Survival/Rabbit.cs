namespace BrickVolley;

/// <summary>Walks over the bricks.</summary>
static class Rabbit
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Rabbit, "rabbit") { Size = (1, 2), Burst = "feathers", Template = "68_Rabbit/RabbitInBattle" },
    ];
}
