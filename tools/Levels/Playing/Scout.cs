namespace BrickVolley.Levels;

/// <summary>A ball that flies ahead within the frame, as the one behind the aim line does, and notes what it touches.</summary>
sealed class Scout : IDisposable
{
    sealed class Eyes : Component
    {
        public List<CellUnit> Touched = [];
        public bool IsHome;

        protected override void OnContact(in Contact contact) => Note(contact.Other);

        protected override void OnTriggerExit(in Contact contact) => Note(contact.Other);

        void Note(Collider other)
        {
            if (other.Node.Tag == "BottomWall")
                IsHome = true;
            else if (other.Node.Parent?.Get<CellUnit>() is { } unit)
                Touched.Add(unit);
        }
    }

    /// <summary>A ball that hasn't come home by then has shown enough.</summary>
    const int mostSteps = 1500;

    readonly BattleBase battle;
    readonly Eyes eyes = new();
    readonly Node ball;
    readonly Dictionary<CellUnit, float> left = [];
    readonly List<Node> ghosts = [];

    public Scout(BattleBase battle)
    {
        this.battle = battle;
        ball = battle.BallShootPosT.Parent!.Add(new Node("Scout", eyes, new Body { Kind = BodyKind.Kinematic, Simulated = false },
            new CircleCollider { Radius = battle.curShootBallInfo.raidus }) { Layer = Stage.BallLayer, Zoom = battle.scale });
    }

    /// <summary>What a volley in that direction is worth.</summary>
    public float Worth(Vector2 direction, int touches, int waves)
    {
        left.Clear();
        var worth = 0f;
        for (var wave = 0; wave < waves; wave++)
        {
            Fly(direction, touches);
            foreach (var unit in eyes.Touched)
                worth += Hit(unit, battle.BallCount / (float)waves);
        }
        foreach (var node in ghosts)
            node.Layer = Stage.BrickLayer;
        ghosts.Clear();
        return worth;
    }

    /// <summary>Low bricks are urgent; what is gone lets the next balls through.</summary>
    float Hit(CellUnit unit, float balls)
    {
        var brick = unit.Get<BrickBase>()!;
        if (unit.GetMainCell() is not { } cell)
            return 0;
        if (brick.Node.GetBelow<Collider>() is { IsTrigger: true })
            return Pass(unit, cell, balls);
        var hp = left.GetValueOrDefault(unit, brick.hp);
        if (hp <= 0 || !brick.BallT)
            return 0;
        var harm = Math.Min(hp, balls);
        left[unit] = hp - harm;
        var row = cell.ToPoint().Y;
        var urgency = (1 + 12f / (row * row)) * Importance(unit.UnitPrefabKey);
        if (hp > harm)
            return harm * urgency;
        foreach (var child in unit.Node.Children)
            if (child.Layer == Stage.BrickLayer)
            {
                child.Layer = Layers.Of("NoCollisionInAim");
                ghosts.Add(child);
            }
        return (harm + 5) * urgency;
    }

    /// <summary>Lasers hit whole lines for each ball that flies through; an extra ball is there once.</summary>
    float Pass(CellUnit unit, GridCell cell, float balls)
    {
        var field = LevelManager.Instance;
        return unit.UnitPrefabKey switch
        {
            BrickType.LaserHorizontal => balls * Across(),
            BrickType.LaserVertical => balls * Up(),
            BrickType.LaserCross => balls * (Across() + Up()),
            BrickType.AddBall => left.TryAdd(unit, 0) ? 20 : 0,
            _ => 0,
        };

        int Across() => Hurt(field.GetHorizonBricks(cell, unit, HarmType.Laser));
        int Up() => Hurt(field.GetVerticalBricks(cell, unit, HarmType.Laser));
    }

    static int Hurt(List<BrickBase> line) => line.Count(static brick => brick.CaculateReduceHp(1, HarmType.Laser) > 0);

    /// <summary>What the level asks for, and what clears the field.</summary>
    float Importance(BrickType kind) => kind is BrickType.Bomb2x2 or BrickType.Bomb3x3
        || BrickKind.Of(kind).Collects is var target and not WinConditonType.None && battle.winConditionList.Exists(asked => asked.type == target)
        ? 3 : 1;

    void Fly(Vector2 direction, int touches)
    {
        eyes.Touched.Clear();
        eyes.IsHome = false;
        ball.Position = battle.startPos;
        var body = ball.Need<Body>();
        body.Kind = BodyKind.Dynamic;
        body.Simulated = true;
        body.Velocity = Ball.LaunchVelocity(direction, battle.BallSpeed);
        for (var step = 0; step < mostSteps && !eyes.IsHome && eyes.Touched.Count < touches; step++)
            Physics.StepAlone(body, Clock.FixedStep);
        body.Velocity = default;
        body.Simulated = false;
        body.Kind = BodyKind.Kinematic;
    }

    public void Dispose() => ball.DestroyNow();
}
