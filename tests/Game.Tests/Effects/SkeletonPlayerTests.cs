/*
 * Plays named animations through the player that sits on the same node as a skeleton built from a
 * small JSON text. Simulated time passes with Host.Run, and the list of what was told shows which
 * rounds and ends were reported, and in what order. The last test reads real skeleton assets and
 * compares their animation names, order included.
 */
namespace BrickVolley.Tests;

public class SkeletonPlayerTests : GameTest
{
    const string data = """
        {
          "bones": [ { "name": "arm" } ], "pictures": [], "skins": { "plain": {}, "gold": {} },
          "animations": { "rest": { "length": 2 }, "wave": { "length": 0.5 }, "jump": { "length": 1 } }
        }
        """;

    readonly OZKOsselPlayer player = new();
    readonly Skeleton skeleton = new(SkeletonData.Read(data));
    readonly List<string> told = [];

    public SkeletonPlayerTests()
    {
        World.Scene.Add(new Node("toy", skeleton, player));
        skeleton.Completed += () => told.Add("round");
    }

    [Fact]
    public void ItKeepsItsChoiceAndTellsTheEndOnce()
    {
        // Without a name the first animation plays: 1.9 s pass with no round, which just the 2 s
        // "rest" allows.
        player.Play(loop: true);
        Host.Run(1.9f);
        Assert.Empty(told);
        player.Play("wave", () => told.Add("end"), loop: true);
        // 1.1 s hold two rounds of 0.5 s, so the callback comes once, ahead of the first round,
        // and leaves 0.1 s of the third.
        Host.Run(1.1f);
        Assert.Equal(["end", "round", "round"], told);

        told.Clear();
        // Neither call may switch: 0.1 s plus 0.6 s passes one end of "wave", while "jump" would
        // not have ended yet.
        player.Play("unknown", loop: false);
        player.SetAnimationByIndex(7);
        Host.Run(0.6f);
        Assert.Single(told);
        Assert.Equal((0, 0.5f, 0), (player.GetAnimationDurationByIndex(-1), player.GetAnimationDurationByStr("wave"), player.GetAnimationDurationByStr("unknown")));
    }

    [Fact]
    public void ItStandsStillUntilItGoesOn()
    {
        player.Play("wave", loop: false);
        Host.Run(0.3f);
        player.SetSkin(5);
        player.SetSkin(1);
        Host.Run(1);
        Assert.Empty(told);
        player.Resume();
        // The animation begins anew: going on from 0.3 s, it would have ended 0.2 s into this
        // wait.
        Host.Run(0.4f);
        Assert.Empty(told);
        Host.Run(0.2f);
        Assert.Single(told);
    }

    /// <summary>The battle's undo copies whole bricks.</summary>
    [Fact]
    public void ACopyPlaysByItself()
    {
        var copy = player.Node.Copy().Need<OZKOsselPlayer>();
        var ends = 0;
        copy.Play("wave", () => ends++);
        Host.Run(0.6f);
        Assert.Equal(1, ends);
        // The original skeleton's handler hears nothing of the copy's round.
        Assert.Empty(told);
    }

    [Theory]
    [InlineData("rabbit", "rabbit_idle rabbit_walk rabbit_afraid rabbit_lose rabbit_sink rabbit_victory rabbit_twining_RC rabbit_twining_XH rabbit_twining_TC")]
    [InlineData("gold_box", "XH1 RC XH2")]
    [InlineData("../Guide/aim_hand", "XH1")]
    public void TheGamesSkeletonsHaveTheirAnimations(string name, string animations)
    {
        var found = Assets.Get<SkeletonData>($"Assets/Art/Bricks/{name}.skeleton");
        Assert.Equal(animations.Split(' '), found.Animations.Select(one => one.Name));
        World.Scene.Add(new Node("", new Skeleton(found)));
        Assert.Empty(Errors);
    }
}
