using System.Numerics;

namespace BrickVolley.Bench;

/// <summary>
/// What a battle adds to the flight of its balls: bricks lose hit points, numbers change, sounds are asked for. It is
/// measured against the same balls among the same boxes, where nobody listens.
/// </summary>
sealed class BattleStep : Figure
{
    const int balls = 200, warmUps = 4, rounds = 8, steps = 200;

    protected override string What => $"a step of a battle with {balls} balls, against the bare flight of the same";

    protected override double Bound => 2;

    protected override string Unit => "times";

    protected override double Measure()
    {
        List<double> full = [], bare = [];
        // Both take turns, so that a busy machine slows both.
        for (var round = -warmUps; round < rounds; round++)
        {
            if (round == 0)
            {
                full.Clear();
                bare.Clear();
            }
            using var battle = new BattleField(10, 4, 12, hits: 90000);
            battle.Shoot(balls);
            // The floor keeps them all in the air.
            World.FindTagged("BottomWall")!.Tag = "";
            var boxes = World.Scene.GetAllBelow<BoxCollider>().ConvertAll(static box => (box.Node.WorldMatrix, box.Size));
            var flying = battle.Balls.ConvertAll(static ball => (ball.Position, ball.Need<Body>().Velocity));
            Run(full);

            World.Reset();
            Layers.SetTouch(1, 1, false);
            foreach (var (place, size) in boxes)
                World.Scene.Add(new Node("box", new BoxCollider { Size = size })
                {
                    LocalPosition = place.Translation, LocalScale = new(place.M11, place.M22),
                });
            foreach (var (place, velocity) in flying)
                World.Scene.Add(new Node("ball", new Body { Kind = BodyKind.Dynamic, Velocity = velocity }, new CircleCollider { Radius = 0.2f })
                {
                    LocalPosition = place, Layer = 1,
                });
            Run(bare);
        }
        return Median(full) / Median(bare);
    }

    static void Run(List<double> times)
    {
        for (var step = 0; step < steps; step++)
            times.Add(Milliseconds(Step));
    }

    static void Step()
    {
        Life.FixedStep();
        PhysicsWorld.Step();
        Routine.RunFixedStep();
    }
}
