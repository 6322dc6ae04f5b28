/*
 * Tests what moves over time: tweens, sequences, animators and skeletons. The constructor puts one
 * shared node into the scene and sets a frame to 0.1 seconds, so a count of steps reads as tenths
 * of a second. The tests step the host and compare places, states and callbacks with what that
 * time should give.
 */
namespace BrickVolley.Tests;

public class MotionTests : WorldTest
{
    class Box : Component
    {
        public readonly List<string> Heard = [];
        void DoClose()
        {
            Heard.Add("closed");
            Node.Active = false;
        }
    }

    readonly Node node = new("box");

    public MotionTests()
    {
        World.Scene.Add(node);
        Host.FrameTime = 0.1f;
    }

    [Fact]
    public void ATweenKeepsItsTimeAndEndsWithItsOwner()
    {
        var ended = 0;
        // The delay takes five steps and the way ten more, so after ten steps the node is halfway,
        // at 5. It is inactive by then, which must not hold the tween up.
        var tween = node.MoveTo(new(10, 0), 1).With(Ease.Linear).After(0.5f).Then(() => ended++);
        Host.Step(5);
        Assert.Equal(0, node.Position.X, 1e-3);
        node.Active = false;
        Host.Step(5);
        Assert.Equal(5, node.Position.X, 1e-3);
        Host.Step(5);
        Assert.Equal(10, node.Position.X);
        Assert.True(tween.IsDone);
        Assert.Equal(1, ended);

        // Neither a stopped tween nor one whose node is destroyed may call its end, so the count
        // stays at 1.
        node.MoveTo(default, 1).Then(() => ended++).Stop();
        node.ScaleTo(2, 1).Then(() => ended++);
        node.Destroy();
        Host.Step(20);
        Assert.Equal(1, ended);
        Assert.Empty(Errors);
    }

    [Fact]
    public void LoopsGoThereAndBack()
    {
        var seen = new List<float>();
        // One way takes two steps, giving 2 and 4, and the way back is the second loop, giving 2
        // and 0. The two steps left over must report nothing.
        Tween.Run(0, 4, 0.2f, seen.Add).With(Ease.Linear).Loop(2, thereAndBack: true);
        Host.Step(6);
        Assert.Equal([2, 4, 2, 0], seen.Select(value => MathF.Round(value, 3)));
    }

    [Fact]
    public void ASequencePlaysItsPartsInTurn()
    {
        var said = new List<string>();
        var other = World.Scene.Add(new Node());
        // With runs beside the part before it, so the first callback waits for the longer move and
        // comes at step four. The pause then takes two steps, which puts the end at step six.
        new Sequence(node)
            .Then(node.MoveTo(new(1, 0), 0.2f)).With(other.MoveTo(new(0, 1), 0.4f))
            .Then(() => said.Add($"{node.Position.X} {other.Position.Y}"))
            .Then(0.2f)
            .Then(() => said.Add("end"));
        Host.Step(3);
        Assert.Empty(said);
        Host.Step();
        Assert.Equal(["1 1"], said);
        Host.Step();
        Assert.Single(said);
        Host.Step();
        Assert.Equal(["1 1", "end"], said);
    }

    [Fact]
    public void ABoxOpensClosesAndStartsAnew()
    {
        var box = new Box();
        var fader = new Fader();
        var animator = new Animator(
            new Animation("appear", 0.2f).Zoom("", Ease.Linear, (0, 0.5f), (0.2f, 1)).Then("idle"),
            new Animation("idle", 0.4f).Turn("Icon", Ease.Linear, (0, 0), (0.4f, 40)).Loop(),
            new Animation("disappear", 0.2f).Fade("", Ease.Linear, (0, 1), (0.2f, 0)).End("DoClose"));
        var template = new Node("panel", box, fader, animator);
        template.Add(new Node("Icon"));
        // The copy shows the first frame of "appear" before any step. It fades its own fader, so
        // that of the template is still at 1 in the end.
        var panel = template.Copy();
        animator = panel.Need<Animator>();
        Assert.Equal(0.5f, panel.Zoom);
        Host.Step(2);
        Assert.Equal("idle", animator.State);
        Assert.Equal(1, panel.Zoom);
        // Five steps are 0.5 seconds in a loop of 0.4, so the icon is 0.1 seconds into its second
        // round, at 10 degrees.
        Host.Step(5);
        Assert.Equal(10, panel[0].LocalAngle, 1e-2);

        animator.SetTrigger("nonsense");
        // An animation's name works as a trigger without a rule for it, and an unknown one is
        // passed over without an error. The state changes with a later step, not within the call.
        animator.SetTrigger("disappear");
        Assert.Equal("idle", animator.State);
        Host.Step(4);
        Assert.Equal(["closed"], panel.Need<Box>().Heard);
        Assert.Equal(0, panel.Need<Fader>().Alpha);
        Assert.Equal(1, fader.Alpha);

        // DoClose has switched the panel off; waking it starts again at the first animation.
        panel.Active = true;
        Assert.Equal("appear", animator.State);
        Assert.Equal(0.5f, panel.Zoom);
        Assert.Equal(0, animator.LengthOf("nonsense"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void ATriggerWaitsForItsState()
    {
        var animator = new Animator(
            new Animation("a", 0.3f).Then("b"), new Animation("b", 1).Loop(), new Animation("c", 1))
            .On("go", "c", from: "b");
        node.Add(animator);
        // The rule holds only from "b", so the trigger is kept while "a" runs its three steps and
        // is used once "b" is reached.
        animator.SetTrigger("go");
        Host.Step(2);
        Assert.Equal("a", animator.State);
        Host.Step(3);
        Assert.Equal("c", animator.State);
    }

    [Fact]
    public void ASkeletonTellsEachRoundAndNamesWhatIsWrong()
    {
        const string text = """
            { "bones": [ { "name": "root" }, { "name": "arm", "parent": "root", "at": [0, 10] } ],
              "pictures": [],
              "animations": { "idle": { "length": 0.3 }, "wave": { "length": 0.2, "arm": { "turn": [[0, 0], [0.2, 30]] } } } }
            """;
        var skeleton = new Skeleton(SkeletonData.Read(text));
        node.Add(skeleton);
        var rounds = 0;
        skeleton.Completed += () => rounds++;
        Assert.True(skeleton.Play("wave", loop: true));
        // Five steps hold two whole rounds of 0.2 seconds. Played once after that, the animation
        // adds just one more, however long the host runs.
        Host.Step(5);
        Assert.Equal(2, rounds);
        Assert.True(skeleton.Play("wave", loop: false));
        Host.Step(10);
        Assert.Equal(3, rounds);
        Assert.False(skeleton.Play("none", loop: false));
        Assert.Contains("\"leg\"", Assert.Throws<FormatException>(() => SkeletonData.Read(text.Replace("\"arm\": {", "\"leg\": {"))).Message);
    }

    [Fact]
    public void ShiftsCountFromWhereTheNodeRested()
    {
        node.LocalPosition = new(3, 0);
        var animator = node.Add(new Animator(
            new Animation("out", 0.2f).Shift("", Ease.Linear, (0, default), (0.2f, new(10, 0))),
            new Animation("in", 0.2f).Shift("", Ease.Linear, (0, new(10, 0)), (0.2f, default))));
        // Shifts are added to the resting place: 3 + 10 = 13. "in" must end at 3 again, so it may
        // not take 13 for a new resting place.
        Host.Step(3);
        Assert.Equal(13, node.LocalPosition.X);
        animator.SetTrigger("in");
        Host.Step(4);
        Assert.Equal(3, node.LocalPosition.X);
    }
}
