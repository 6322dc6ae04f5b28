/*
 * Predicts which bricks a ball would touch by flying a spare one through the battle's own physics.
 * Fly launches it from the start position and steps it until it is home, has touched enough or
 * runs out of steps. Meanwhile the contact callbacks in Eyes fill the list that Fly returns.
 * Between flights the ball is parked, and Dispose takes its node out of the battle.
 */
namespace BrickVolley.Levels;

/// <summary>A ball that flies ahead within the frame, as the one behind the aim line does, and notes what it touches.</summary>
sealed class Scout : IDisposable
{
    sealed class Eyes : Component
    {
        /// <summary>
        /// A brick that is hit twice stands here twice, and counts twice towards the touches that
        /// end a flight.
        /// </summary>
        public readonly List<BrickBase> Touched = [];
        public bool IsHome;
        public required Random Random;

        Body body => field ??= Node.Need<Body>();

        /// <summary>What last sent it on, until it touches something.</summary>
        Component? sender;

        protected override void OnContact(in Contact contact)
        {
            // Even a shielded contact clears it, so after any bounce the same portal, can or arrow
            // can send the ball on again.
            sender = null;
            if (!IsShielded(contact))
                Note(contact.Other);
        }

        protected override void OnTriggerEnter(in Contact contact)
        {
            if (UnitOf(contact.Other) is not { } unit)
                return;
            // The exit becomes the sender, not the entrance: the ball arrives inside the exit's
            // trigger, which would otherwise send it straight back.
            if (unit.Get<Portal>() is { } portal && portal != sender && unit.mStatus == 0
                && unit.MyGrid.GetUnitByLinkId(unit)?.Get<Portal>() is { } exit)
                Send(exit.center.Position, body.Velocity, exit);
            else if (unit.Get<RotationCan>() is { } can && can != sender && unit.cellState == CellState.Normal)
                Send(can.Achtor.Position, can.GunPos.Position - can.Achtor.Position, can);
            else if (unit.Get<InvisibleRotation>() is { } arrow && arrow != sender)
                Send(Node.Position, arrow.GunPos.Position - arrow.Achtor.Position, arrow);
        }

        protected override void OnTriggerExit(in Contact contact)
        {
            if (UnitOf(contact.Other)?.Get<Multidirectional>() is { } gun && gun != sender)
            {
                // Between 30 and 150 degrees, so the shot never leaves flat or downwards.
                var way = Bot.Towards(30 + 120 * Random.NextSingle());
                Send(gun.GunContainer.Position + 0.6f * gun.Node.Zoom * way, way, gun);
            }
            // Bricks that are flown through count on leaving, not on entering, so one pass is
            // noted once.
            Note(contact.Other);
        }

        void Send(Vector2 from, Vector2 way, Component by)
        {
            (Node.Position, sender) = (from, by);
            // Only the direction of the way matters; the ball keeps its speed.
            body.Velocity = Vector2.Normalize(way) * body.Velocity.Length();
        }

        /// <summary>Pieces of a cake belong to the whole.</summary>
        static CellUnit? UnitOf(Collider other) => other.Node.GetAbove<CellUnit>();

        void Note(Collider other)
        {
            if (other.Node.Tag == "BottomWall")
                IsHome = true;
            else if (other.Node.Parent?.Get<BrickBase>() is { } brick)
                Touched.Add(brick);
        }

        /// <summary>A compass is hurt only where its needle points.</summary>
        static bool IsShielded(in Contact contact) => UnitOf(contact.Other) is { } unit && unit.Get<Campass>() is { } compass
            && !Campass.IsOnSide(compass.mDir, MathUtils.Vector2ToDegree(contact.Point - unit.CenterPos()));
    }

    /// <summary>A ball that hasn't come home by then has shown enough.</summary>
    const int mostSteps = 1500;

    readonly BattleBase battle;
    readonly Eyes eyes;
    readonly Node ball;

    /// <param name="random">For guns, which shoot anywhere.</param>
    public Scout(BattleBase battle, Random random)
    {
        this.battle = battle;
        eyes = new() { Random = random };
        // Parked until the first flight. Radius and zoom are taken here once, so later changes in
        // the battle don't reach this scout.
        ball = battle.BallShootPosT.Parent!.Add(new Node("Scout", eyes, new Body { Kind = BodyKind.Kinematic, Simulated = false },
            new CircleCollider { Radius = battle.curShootBallInfo.raidus }) { Layer = Stage.BallLayer, Zoom = battle.scale });
    }

    /// <returns>What it touches one after the other, until the next flight.</returns>
    public IReadOnlyList<BrickBase> Fly(Vector2 direction, int touches)
    {
        // The list handed out by the last flight is emptied too, so a caller who still needs it
        // must copy it first.
        eyes.Touched.Clear();
        eyes.IsHome = false;
        ball.Position = battle.startPos;
        var body = ball.Need<Body>();
        body.Kind = BodyKind.Dynamic;
        body.Simulated = true;
        body.Velocity = Ball.LaunchVelocity(direction, battle.BallSpeed);
        // Touches are checked between steps, so a step with several contacts can return more than
        // were asked for.
        for (var step = 0; step < mostSteps && !eyes.IsHome && eyes.Touched.Count < touches; step++)
            Physics.StepAlone(body, Clock.FixedStep);
        body.Velocity = default;
        body.Simulated = false;
        body.Kind = BodyKind.Kinematic;
        return eyes.Touched;
    }

    public void Dispose() => ball.DestroyNow();
}
