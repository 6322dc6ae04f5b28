/*
 * Checks which moments of their life components hear about, and in what order, then how nodes and
 * rectangles are placed under their parents. A Teller writes each moment it hears into the shared
 * list told, with its name in front, and may then run an extra action. The tests change the tree
 * or step the host and compare the lines that Take hands out and clears, so a comparison covers
 * what happened since the one before. The last two tests leave the log aside and compare places
 * and sizes.
 */
namespace BrickVolley.Tests;

public class LifeTests : WorldTest
{
    static readonly List<string> told = [];

    class Teller : Component
    {
        public string Name = "";
        public Action<string>? Also;

        void Tell(string moment)
        {
            // The line goes in before Also runs, so a moment is on record even when the action
            // throws.
            told.Add($"{Name} {moment}");
            Also?.Invoke(moment);
        }

        protected override void OnCreate() => Tell("create");
        protected override void OnEnable() => Tell("enable");
        protected override void OnStart() => Tell("start");
        protected override void OnFixedStep() => Tell("fixed");
        protected override void OnFrame() => Tell("frame");
        protected override void OnLateFrame() => Tell("late");
        protected override void OnDisable() => Tell("disable");
        protected override void OnDestroy() => Tell("destroy");
    }

    /// <summary>
    /// xUnit makes a new instance for each test, but the list is static and would still hold the
    /// lines of the test before.
    /// </summary>
    public LifeTests() => told.Clear();

    static List<string> Take()
    {
        // A copy, because clearing the shared list would empty the result as well.
        var taken = told.ToList();
        told.Clear();
        return taken;
    }

    [Fact]
    public void MomentsComeInOrder()
    {
        var node = new Node("a", new Teller { Name = "a" });
        node.Add(new Node("b", new Teller { Name = "b" }));
        Assert.Empty(Take());

        // The whole tree is created before any of it is enabled, parent before child. Start waits
        // for the first step.
        World.Scene.Add(node);
        Assert.Equal(["a create", "b create", "a enable", "b enable"], Take());
        // A frame as long as one fixed step gives one fixed moment per Host.Step, which the
        // expected lists count on.
        Host.FrameTime = Clock.FixedStep;
        Host.Step();
        Assert.Equal(["a start", "b start", "a fixed", "b fixed", "a frame", "b frame", "a late", "b late"], Take());

        node.Active = false;
        Assert.Equal(["a disable", "b disable"], Take());
        // Waking up again repeats enable, but neither create nor start.
        node.Active = true;
        Host.Step();
        Assert.Equal(["a enable", "b enable", "a fixed", "b fixed", "a frame", "b frame", "a late", "b late"], Take());

        // Alive turns false at once, yet the nodes still run through the next step. Only then are
        // they taken down: disable goes from parent to child, destroy from child to parent.
        node.Destroy();
        Assert.False(node.Alive());
        Assert.Empty(Take());
        Host.Step();
        Assert.Equal(["a fixed", "b fixed", "a frame", "b frame", "a late", "b late",
            "a disable", "b disable", "b destroy", "a destroy"], Take());
        Host.Step();
        Assert.Empty(Take());
    }

    [Fact]
    public void ANodeMadeAsleepHearsNothingUntilItWakes()
    {
        var template = new Node("t", new Teller { Name = "t" });
        var copy = template.CopyAsleep();
        Host.Step();
        // This copy was never awake, so it has no disable or destroy to hear, even when it is
        // destroyed on the spot.
        copy.DestroyNow();
        Assert.Empty(Take());

        copy = template.CopyAsleep();
        copy.Active = true;
        Assert.Equal(["t create", "t enable"], Take());
    }

    [Fact]
    public void TheTreeMayChangeWhileItRuns()
    {
        var others = new List<Node>();
        var first = new Teller { Name = "first" };
        first.Also = moment =>
        {
            // The action must wait for the frame: create and enable already come while first is
            // being added, when others is still empty.
            if (moment != "frame")
                return;
            others[0].DestroyNow();
            others[1].Active = false;
            World.Scene.Add(new Node("late", new Teller { Name = "new" }));
            first.Node.Destroy();
        };
        World.Scene.Add(new Node("first", first));
        foreach (var name in new[] { "gone", "asleep", "stays" })
        {
            others.Add(new Node(name, new Teller { Name = name }));
            World.Scene.Add(others[^1]);
        }
        // This step makes the changes, and its lines are dropped. In the next one the destroyed
        // and sleeping nodes are silent, and the node added in mid-frame gets its start.
        Host.Step();
        Take();
        Host.Step();
        Assert.Equal(["new start", "stays frame", "new frame", "stays late", "new late"],
            Take().Where(line => !line.EndsWith("fixed")));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AnErrorInOneMomentLeavesTheRestRunning()
    {
        World.Scene.Add(new Node("bad", new Teller { Name = "bad", Also = moment => throw new InvalidOperationException(moment) }));
        World.Scene.Add(new Node("good", new Teller { Name = "good" }));
        Host.Step();
        Assert.Contains("good late", Take());
        // The search respects case, so "frame" is not found in "OnFrame" and must come from the
        // exception's message.
        Assert.Contains(Errors, line => line.Contains("Teller.OnFrame on \"Scene/bad\"") && line.Contains("frame"));
    }

    [Fact]
    public void PlacesFollowTheirParents()
    {
        var parent = new Node { LocalPosition = new(10, 0), LocalAngle = 90, LocalScale = new(2) };
        var child = new Node { LocalPosition = new(1, 0) };
        parent.Add(child);
        // (1, 0) is doubled to (2, 0), turned by 90 degrees to (0, 2) and moved by (10, 0), which
        // gives (10, 2).
        Assert.Equal(10, child.Position.X, 1e-4);
        Assert.Equal(2, child.Position.Y, 1e-4);

        var other = new Node { LocalPosition = new(-5, 3), LocalAngle = 30, LocalScale = new(0.5f) };
        // A new parent keeps the place, angle and scale in the world, so the local values must
        // change: the angle to 90 - 30 = 60, the scale to 2 / 0.5 = 4.
        child.SetParent(other);
        Assert.Equal(10, child.Position.X, 1e-4);
        Assert.Equal(2, child.Position.Y, 1e-4);
        Assert.Equal(90, child.Angle, 1e-3);
        Assert.Equal(2, child.WorldScale.X, 1e-4);

        child.Position = new(7, 7);
        Assert.Equal(7, child.Position.X, 1e-4);
        // The child already hangs below other, so this would close a circle.
        Assert.Throws<InvalidOperationException>(() => other.SetParent(child));
    }

    [Fact]
    public void RectanglesStretchBetweenTheirAnchors()
    {
        var parent = new RectNode { Size = new(200, 100) };
        var child = new RectNode();
        parent.Add(child);
        child.Fill(left: 10, bottom: 20, right: 30, top: 5);
        // 200 - 10 - 30 = 160 wide and 100 - 20 - 5 = 75 high.
        Assert.Equal(new(160, 75), child.Size);
        Assert.Equal(new(10, 20), child.OffsetMin);
        Assert.Equal(new(-30, -5), child.OffsetMax);

        parent.Size = new(300, 100);
        Assert.Equal(new(260, 75), child.Size);
        // Measured from the parent's middle, the child now reaches from -140 to 120 and from -30
        // to 45, so its own middle is (-10, 7.5).
        Assert.Equal(new(-10, 7.5f), child.LocalPosition);

        child.OffsetMin = new(0, 20);
        Assert.Equal(new(270, 75), child.Size);
        Assert.Equal(new(-30, -5), child.OffsetMax);

        child.Anchor(new(1, 0.5f), new(1, 0.5f));
        child.Pivot = new(1, 0.5f);
        child.Size = new(50, 50);
        child.AnchoredPosition = new(-4, 0);
        // The anchor is the middle of the parent's right side, at x = 150, and the pivot lies 4 to
        // the left of it.
        Assert.Equal(new(146, 0), child.LocalPosition);
        child.LocalPosition = new(100, 0);
        Assert.Equal(new(-50, 0), child.AnchoredPosition);
    }
}
