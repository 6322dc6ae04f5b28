namespace BrickVolley;

/// <summary>
/// The road on which the levels lie. It winds up the hills and over the ridge; as the player gets on, it comes nearer.
/// </summary>
public sealed class HomeRoad : MeshGraphic
{
    /// <summary>Levels behind the player that the road still shows, and levels ahead.</summary>
    const float behind = 3, ahead = 5.1f;

    /// <summary>Enough for all that can be seen at once.</summary>
    public const int StonesInSight = 8;

    const float foot = 685, height = 1000, shrinking = 0.17f;
    const float width = 96, bend = 235, stepsPerLevel = 9;

    float position = 1;
    int firstLevel;

    /// <summary>Used in turn, each for the next level that comes into sight.</summary>
    public List<LevelStone> Stones = [];

    public HomeBall Ball = null!;

    /// <summary>The level that is being played; the stones know from it what they are.</summary>
    public int Current { get; private set; }

    /// <summary>The level that pays the next reward.</summary>
    public int RewardLevel
    {
        get;
        set
        {
            field = value;
            Dress();
        }
    }

    /// <summary>Where the player is, in levels; between two while the road moves.</summary>
    public float Position
    {
        get => position;
        set
        {
            position = value;
            VerticesAreOld();
            PlaceStones();
        }
    }

    public void Show(int level)
    {
        Current = level;
        Position = level;
        Dress();
        Ball.Stand();
    }

    /// <summary>The ball jumps onto the next stone, and the road follows.</summary>
    public void Advance(int level, float jump, float follow = 0.9f)
    {
        if (level == Current)
            return;
        var from = Current;
        Ball.Jump(PointOf(level) - PointOf(from), jump, () =>
        {
            Current = level;
            Dress();
            StoneOf(level)?.Celebrate();
            Ball.Stand();
            // From now on the ball belongs to its new stone.
            PlaceStones();
            Tween.Run(from, level, follow, value => Position = value, this).With(Ease.InOutQuad);
        });
    }

    protected override void OnResize()
    {
        base.OnResize();
        PlaceStones();
    }

    protected override void Build(List<Vertex> vertices, List<ushort> triangles)
    {
        var last = (int)((behind + ahead) * stepsPerLevel);
        var before = PointOf(position - behind - 0.1f);
        for (var i = 0; i <= last; i++)
        {
            var level = position - behind + i / stepsPerLevel;
            var point = PointOf(level);
            var along = Vector2.Normalize(point - before);
            var side = new Vector2(along.Y, -along.X) * (SizeOf(level) * width / 2);
            before = point;
            // It goes out of sight behind the ridge.
            var color = Color.White.WithAlpha(Math.Clamp((last - i) / (stepsPerLevel * 0.7f), 0, 1));
            vertices.Add(new(point - side, new(0, 0.5f), color));
            vertices.Add(new(point + side, new(1, 0.5f), color));
            if (i == 0)
                continue;
            var at = (ushort)(vertices.Count - 4);
            triangles.AddRange([at, (ushort)(at + 1), (ushort)(at + 2), (ushort)(at + 1), (ushort)(at + 3), (ushort)(at + 2)]);
        }
    }

    /// <summary>How large things are there; 1 where the player stands.</summary>
    float SizeOf(float level) => RectNode.Width / Canvas.Reference.X / (1 + shrinking * (level - position));

    /// <summary>The middle of the road, in its own space.</summary>
    Vector2 PointOf(float level)
    {
        var unit = RectNode.Width / Canvas.Reference.X;
        var size = SizeOf(level);
        // Two waves of different length, so that no two bends are alike.
        var x = bend * (MathF.Sin(level * 1.7f) + 0.25f * MathF.Sin(level * 0.63f + 1));
        return new Vector2(x * size, RectNode.Area.Min.Y + (foot + height) * unit - height * size);
    }

    LevelStone? StoneOf(int level) => Stones.Find(stone => stone.Level == level);

    void PlaceStones()
    {
        var first = (int)MathF.Floor(position) - 1;
        if (first != firstLevel)
        {
            firstLevel = first;
            Dress();
        }
        foreach (var stone in Stones)
        {
            stone.Node.LocalPosition = PointOf(stone.Level);
            stone.Node.Zoom = SizeOf(stone.Level);
            stone.Fader.Alpha = Math.Clamp((position + ahead - 0.7f - stone.Level) * 2, 0, 1);
        }
        Ball.Place.LocalPosition = PointOf(Current);
        Ball.Place.Zoom = SizeOf(Current);
    }

    /// <summary>Each stone gets its level; the far ones lie behind the near ones.</summary>
    void Dress()
    {
        for (var i = 0; i < Stones.Count; i++)
        {
            var level = firstLevel + i;
            var stone = Stones[level % Stones.Count is var slot && slot >= 0 ? slot : slot + Stones.Count];
            stone.Show(level, Current, RewardLevel);
            stone.Node.MoveToBack();
        }
    }
}
