/*
 * Checks that a node with StandsStill set holds up frames, delayed calls, tweens and routines for
 * everything below it, and for nothing else. A Worker starts one of each timed kind, all due after
 * one second, and notes in Done which have finished. Two equal Workers run side by side, one below
 * the held node and one beside it.
 */
namespace BrickVolley.Tests;

public class StillnessTests : WorldTest
{
    sealed class Worker : Component
    {
        public readonly List<string> Done = [];

        public int Frames;

        void Call() => Done.Add("call");

        protected override void OnFrame() => Frames++;

        public void Begin()
        {
            CallLater(nameof(Call), 1);
            Node.MoveTo(new(10, 0), 1).With(Ease.Linear).Then(() => Done.Add("tween"));
            Run(Steps());
        }

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Seconds(1);
            Done.Add("routine");
        }
    }

    /// <summary>However long it lasts: afterwards everything takes the time that it still needed.</summary>
    [Fact]
    public void WhatStandsStillGoesOnWhereItWas()
    {
        var (still, other) = (new Worker(), new Worker());
        var above = World.Scene.Add(new Node("above"));
        above.Add(new Node("below", still));
        World.Scene.Add(new Node("beside", other));
        still.Begin();
        other.Begin();
        Host.Run(0.5f);
        var (frames, place) = (still.Frames, still.Node.Position);

        // Set on the parent, while the Worker sits on the child: the hold must reach down the
        // tree.
        above.StandsStill = true;
        Host.Run(3);
        Assert.Equal((frames, place, 0, 3), (still.Frames, still.Node.Position, still.Done.Count, other.Done.Count));

        above.StandsStill = false;
        // 0.5 + 0.45 seconds of its own time is just short of the second; the next 0.1 takes it
        // past. The three seconds of standing still do not count.
        Host.Run(0.45f);
        Assert.Empty(still.Done);
        Host.Run(0.1f);
        // Sorted, because the order in which the three finish is not part of the promise.
        Assert.Equal(["call", "routine", "tween"], still.Done.Order());
        Assert.Empty(Errors);
    }

    /// <summary>A copy of it goes on, and so does the rest of the world when it is destroyed.</summary>
    [Fact]
    public void NothingElseIsHeld()
    {
        var node = World.Scene.Add(new Node("still", new Worker()) { StandsStill = true });
        var copy = node.Copy().Need<Worker>();
        Host.Run(0.1f);
        Assert.Equal((0, false), (node.Need<Worker>().Frames, copy.Frames == 0));
        node.Destroy();
        Host.Run(0.1f);
        Assert.True(copy.Frames > 5);
    }
}
