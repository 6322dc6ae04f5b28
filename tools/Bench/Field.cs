/*
 * Builds a tree of bricks for measurements that copy it or let it rest. The components of a brick
 * refer to each other, to their own child nodes and to the field above them, and they hold lists,
 * a dictionary, a queue and an event handler. A copy thus meets references within the brick,
 * references out of it and collections of several kinds.
 */
using System.Numerics;

namespace BrickVolley.Bench;

/// <summary>Bricks such as a battle is full of: a node with four children and eight components.</summary>
static class Field
{
    sealed class Unit : Component
    {
        readonly List<int> cells = [1, 2, 3];
        readonly List<(int, int)> values = [(1, 2)];
        public Rules? Brick;
        public Node? Grid;

        public int Sum => cells.Count + values.Count;
    }

    sealed class Rules : Component
    {
        readonly List<Look> looks = [];
        readonly Dictionary<int, float> harm = new() { [1] = 2 };
        public Unit? Unit;
        public Node? Picture;
        public Vector2 Size = new(80);
        public string Effect = "";
        public int Hits = 12;

        public void Add(Look look) => looks.Add(look);

        public float Sum => looks.Count + harm.Count;
    }

    sealed class Look : Component
    {
        public Color Color { get; set; }
        public Node? Frame { get; set; }
    }

    sealed class Pulse : Component
    {
        readonly Queue<Vector2> points = new([Vector2.One]);
        public Look? Target;
        public event Action? Over;

        public void End() => Over?.Invoke();

        public int Count => points.Count;
    }

    /// <summary>
    /// The field comes back without a parent; the caller adds it to the scene.
    /// </summary>
    internal static Node Build(int bricks)
    {
        var field = new Node("field");
        for (var i = 0; i < bricks; i++)
        {
            Unit unit = new() { Grid = field };
            Rules rules = new() { Unit = unit };
            Pulse pulse = new();
            unit.Brick = rules;
            Look picture = new(), number = new(), flash = new() { Frame = field };
            rules.Add(picture);
            rules.Add(number);
            pulse.Target = flash;
            // The handler captures the one field variable that all bricks share, so each event
            // holds a reference to something outside its brick.
            pulse.Over += () => field.Name = "over";
            // Rows of 19, 0.8 apart: brick 20 lies at (0.8, 0.8).
            var brick = new Node($"brick{i}", unit, rules, pulse, new Body())
            {
                LocalPosition = new(i % 19 * 0.8f, i / 19 * 0.8f),
            };
            // The node becomes a child and the value of Picture at once, so the rules point into
            // their own brick's subtree.
            brick.Add(rules.Picture = new Node("picture", picture));
            brick.Add(new Node("shape", new BoxCollider { Size = new(0.8f) }) { Layer = 11 });
            brick.Add(new Node("number", number));
            brick.Add(new Node("flash", flash) { Active = false });
            field.Add(brick);
        }
        return field;
    }
}
