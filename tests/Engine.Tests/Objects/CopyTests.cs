namespace BrickVolley.Tests;

public class CopyTests : WorldTest
{
    [Copied]
    class Notes
    {
        public Component? About;
        public List<int> Marks = [];
    }

    struct Slot
    {
        public Node Place;
        public int Number;
    }

    class Shared;

    class Brick : Component
    {
        readonly List<Brick> neighbours = [];
        readonly Dictionary<string, Node> places = [];
        readonly Slot[] slots = new Slot[1];
        readonly Brick?[,] field = new Brick?[1, 2];
        Notes notes = new();
        Notes sameNotes;
        object? anything;
        int hits = 1;

        public Shared Table = new();
        public Node? Outside;
        public int Woken;
        public event Action? Hit;

        public Brick() => sameNotes = notes;

        public void Know(Brick other, Node outside)
        {
            neighbours.Add(other);
            places["other"] = other.Node;
            slots[0] = new Slot { Place = other.Node, Number = 7 };
            field[0, 1] = other;
            notes.About = other;
            notes.Marks.Add(3);
            anything = other;
            Outside = outside;
            hits = 5;
            Hit += () => Woken += 100;
        }

        protected override void OnEnable() => Woken++;

        public void CheckCopyOf(Brick original, Node tree)
        {
            Assert.Equal(5, hits);
            Assert.NotSame(original.neighbours, neighbours);
            var other = Assert.Single(neighbours);
            Assert.True(other.Node.IsBelow(tree));
            Assert.Same(other.Node, places["other"]);
            Assert.Same(other.Node, slots[0].Place);
            Assert.Equal(7, slots[0].Number);
            Assert.Same(other, field[0, 1]);
            Assert.Same(other, notes.About);
            Assert.Same(notes, sameNotes);
            Assert.NotSame(original.notes, notes);
            Assert.NotSame(original.notes.Marks, notes.Marks);
            Assert.Same(other, anything);
            Assert.Same(original.Table, Table);
            Assert.Same(original.Outside, Outside);
            Assert.Null(Hit);
            Assert.Equal(original.Woken + 1, Woken);
        }
    }

    [Fact]
    public void ACopyIsDeepAndKeepsToItself()
    {
        var outside = new Node("outside");
        var tree = new Node("tree", new Brick()) { LocalPosition = new(3, 4) };
        var child = new Node("child", new Brick());
        tree.Add(child);
        var rect = new RectNode("rect") { Size = new(5, 6) };
        tree.Add(rect);
        World.Scene.Add(outside);
        World.Scene.Add(tree);
        tree.Need<Brick>().Know(child.Need<Brick>(), outside);
        child.Add(new Node("gone")).Destroy();

        var copy = tree.Copy();

        copy.Need<Brick>().CheckCopyOf(tree.Need<Brick>(), copy);
        Assert.Equal(new(3, 4), copy.Position);
        Assert.Equal(["child", "rect"], copy.Children.Select(node => node.Name));
        Assert.Equal(0, copy[0].ChildCount);
        Assert.Equal(new(5, 6), Assert.IsType<RectNode>(copy[1]).Size);
        Assert.NotEqual(tree.Id, copy.Id);

        // A copy of a copy, with the first original gone: what the undo does.
        tree.DestroyNow();
        var again = copy.CopyAsleep();
        copy.DestroyNow();
        again.Active = true;
        Assert.True(again[0].Need<Brick>().Node.IsBelow(again));
        Assert.Empty(Errors);
    }
}
