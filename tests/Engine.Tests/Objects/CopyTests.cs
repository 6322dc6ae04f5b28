/*
 * Tests that a copied tree stands on its own. The components here hold nodes and other components
 * in many kinds of fields; in the copy, what pointed into the tree must point to the copy's own
 * parts, while what lay outside stays the same object. Other tests cover fields that can't be
 * copied, exceptions during a copy and copying below a destroyed node.
 */
namespace BrickVolley.Tests;

public class CopyTests : WorldTest
{
    /// <summary>
    /// Objects of a class with this attribute are copied along with the component. Shared lacks it,
    /// so original and copy use the same one.
    /// </summary>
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
        /// <summary>
        /// Refers to the same object as notes. The copy must again have one object in both fields,
        /// not two equal ones.
        /// </summary>
        Notes sameNotes;
        object? anything;
        int hits = 1;

        public Shared Table = new();
        public Node? Outside;
        public int Woken;
        public event Action? Hit;

        public Brick() => sameNotes = notes;

        /// <summary>
        /// Fills each kind of field with a way to the other brick, so that one forgotten by the
        /// copying shows up in CheckCopyOf.
        /// </summary>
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
            // The handler belongs to the original; if it were copied, the copy's event would
            // change the original's count.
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
            // The count is copied as it stands, and then the copy wakes once itself.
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
        // Destroyed but not yet cleared away, so the copy has to leave it out.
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
        // Asleep, the copy does not wake until it is made active. Its source is gone by then, so
        // any reference still leading there would show.
        var again = copy.CopyAsleep();
        copy.DestroyNow();
        again.Active = true;
        Assert.True(again[0].Need<Brick>().Node.IsBelow(again));
        Assert.Empty(Errors);
    }

    class Cube : Component
    {
        readonly Node?[,,] places = new Node?[1, 1, 2];

        public void Know(Node node) => places[0, 0, 1] = node;

        public Node? Known => places[0, 0, 1];
    }

    class Keeper : Component
    {
        public IList<int> Numbers = new List<int> { 1 };
        public IReadOnlyList<Component> Parts = [];
        public object Mixed = new Dictionary<string, Node>();
    }

    [Fact]
    public void CollectionsBehindInterfacesAndOfManyDimensionsAreTheCopysOwn()
    {
        var (keeper, cube) = (new Keeper(), new Cube());
        var tree = new Node("tree", keeper, cube);
        // The list holds its own keeper, so the copying meets an object it has already begun and
        // must use that copy.
        keeper.Parts = [cube, keeper];
        ((Dictionary<string, Node>)keeper.Mixed)["me"] = tree;
        cube.Know(tree);

        var copy = tree.Copy();

        var kept = copy.Need<Keeper>();
        // Changes only the copy; the original list must still hold just 1.
        kept.Numbers.Add(2);
        Assert.Equal([1], keeper.Numbers);
        Assert.Equal([copy.Need<Cube>(), kept], kept.Parts);
        Assert.Same(copy, ((Dictionary<string, Node>)kept.Mixed)["me"]);
        Assert.Same(copy, copy.Need<Cube>().Known);
    }

    class Sorted : Component
    {
        public SortedSet<int> Order = [];
    }

    class Hidden : Component
    {
        /// <summary>
        /// The declared type does not tell what is inside, so the message has to name the type of
        /// the object itself.
        /// </summary>
        public IEnumerable<int> Order = new LinkedList<int>();
    }

    class Touchy : Component
    {
        protected override void OnCopied() => throw new InvalidOperationException("touched");
    }

    class Nested : Component
    {
        public Node? Inner;

        /// <summary>
        /// Starts another copy while the outer one is under way; neither may disturb the other.
        /// </summary>
        protected override void OnCopied() => Inner = new Node("inner", new Brick()).CopyDetached();
    }

    [Fact]
    public void WhatCantBeCopiedSaysSoAndHarmsNoOtherCopy()
    {
        // Twice, because the second try must fail with the same message as the first.
        for (var time = 0; time < 2; time++)
        {
            Assert.Contains("Sorted.Order", Assert.Throws<NotSupportedException>(() => new Node("", new Sorted()).Copy()).Message);
            Assert.Contains("LinkedList", Assert.Throws<NotSupportedException>(() => new Node("", new Hidden()).Copy()).Message);
        }
        Assert.Empty(Errors);
        // What can't be copied throws to the caller, but an exception in OnCopied is only logged.
        // The other components are still finished and woken, so the brick counts 1.
        var copy = new Node("tree", new Touchy(), new Nested(), new Brick()).Copy();
        Assert.Contains("touched", Assert.Single(Errors));
        Assert.Equal("inner", copy.Need<Nested>().Inner?.Name);
        Assert.Equal(1, copy.Need<Brick>().Woken);
    }

    [Fact]
    public void NothingIsCopiedBelowWhatIsDestroyed()
    {
        var gone = World.Scene.Add(new Node("gone"));
        gone.Destroy();
        // Refused before anything is added, so the destroyed node gets no child.
        Assert.Throws<InvalidOperationException>(() => new Node("late").Copy(gone));
        Assert.Equal(0, gone.ChildCount);
    }
}
