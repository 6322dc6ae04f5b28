/*
 * Checks how routines, waits, delayed calls and messages by name behave frame by frame. Each test
 * starts something on one Runner, usually moves the game on with Host.Step, and compares the
 * runner's log, where an entry such as "step@2" joins a word to the frame in which it was said.
 * Run carries a routine to its first wait before it returns, so words from the starting frame
 * appear without a step. The constructor leaves the clock at frame 1, and the expected numbers
 * count from there.
 */
namespace BrickVolley.Tests;

public class RoutineTests : WorldTest
{
    class Runner : Component
    {
        public readonly List<string> Said = [];

        public void Say(string word) => Said.Add($"{word}@{Clock.Frame}");

        /// <summary>
        /// Says the word before each wait and "end" after the last one, so with times at 0 it ends
        /// at once without waiting.
        /// </summary>
        public IEnumerator<Wait> Count(Wait wait, int times = 2, string word = "step")
        {
            for (var i = 0; i < times; i++)
            {
                Say(word);
                yield return wait;
            }
            Say("end");
        }

        public IEnumerator<Wait> Outer(Func<Routine> inner)
        {
            Say("outer");
            yield return inner();
            Say("after");
        }

        public IEnumerator<Wait> Fails()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("broken");
        }

        void Tick() => Say("tick");

        protected override void OnDisable() => Say("off");
    }

    readonly Runner runner = new();

    public RoutineTests()
    {
        World.Scene.Add(new Node("host", runner));
        // Fixes a frame at 0.02 seconds, so a wait of 0.1 seconds takes five frames: started in
        // frame 4, it ends in frame 9.
        Host.FrameTime = 0.02f;
        Host.Step();
    }

    [Fact]
    public void WaitsResumeOnTheirFrames()
    {
        runner.Run(runner.Count(Wait.Frame));
        Assert.Equal(["step@1"], runner.Said);
        Host.Step(3);
        Assert.Equal(["step@1", "step@2", "end@3"], runner.Said);

        // The clock has reached frame 4 by now. A wait of zero seconds still costs one frame.
        runner.Said.Clear();
        runner.Run(runner.Count(Wait.Seconds(0), 1));
        runner.Run(runner.Count(Wait.Seconds(0.1f), 1));
        Host.Step(10);
        Assert.Equal(["step@4", "step@4", "end@5", "end@9"], runner.Said);

        runner.Said.Clear();
        // At scale 0 game time stands still, so the routine that waits for game seconds says no
        // "end", while real seconds go on.
        Clock.Scale = 0;
        runner.Run(runner.Count(Wait.Seconds(0.02f), 1, "game"));
        runner.Run(runner.Count(Wait.RealSeconds(0.02f), 1, "real"));
        Host.Step(5);
        Assert.Equal(["game@14", "real@14", "end@15"], runner.Said);
    }

    [Fact]
    public void ARoutineWaitsForAnotherWithoutLosingAFrame()
    {
        // With one wait inside, the outer routine halts until frame 2. With none, the inner
        // routine is done when it is yielded, and "after@1" follows in the starting frame.
        runner.Run(runner.Outer(() => runner.Run(runner.Count(Wait.Frame, 1))));
        runner.Run(runner.Outer(() => runner.Run(runner.Count(Wait.Frame, 0))));
        Assert.Equal(["outer@1", "step@1", "outer@1", "end@1", "after@1"], runner.Said);
        Host.Step(2);
        Assert.Equal(["end@2", "after@2"], runner.Said[5..]);
    }

    IEnumerator<Wait> Many(int count, Func<Wait> wait)
    {
        for (var i = 0; i < count; i++)
            yield return wait();
        runner.Say("all");
    }

    /// <summary>
    /// Going on after something already done has to work without a nested call for each, because
    /// 50,000 of them would overflow the 256 KB stack given to the thread.
    /// </summary>
    [Fact]
    public void WhatIsThereAlreadyCostsNoFrameAndNoDepth()
    {
        Assets.Add("Test/loaded", typeof(Shared), static () => new Shared());
        Assets.Get<Shared>("Test/loaded");
        runner.Run(Many(100, static () => Assets.Load<Shared>("Test/loaded")));
        // As much stack as the main thread has on some systems.
        var thread = new Thread(() => runner.Run(Many(50_000, () => runner.Run(Many(0, null!)))), 256 * 1024);
        thread.Start();
        thread.Join();
        // One comes from the hundred loads, one from the outer routine and 50,000 from the inner
        // ones. Their null wait is not called, as they loop zero times.
        Assert.Equal(2 + 50_000, runner.Said.Count(static word => word == "all@1"));
    }

    class Shared;

    /// <summary>
    /// Builds 20,001 routines, each waiting for the one before. One step ends the first and must
    /// carry that end through to the last, on a stack too small for deep recursion.
    /// </summary>
    [Fact]
    public void ALongChainEndsInOneFrame()
    {
        var last = runner.Run(Many(1, static () => Wait.Frame));
        for (var i = 0; i < 20_000; i++)
        {
            var before = last;
            last = runner.Run(Many(1, () => before));
        }
        var thread = new Thread(() => Host.Step(), 256 * 1024);
        thread.Start();
        thread.Join();
        Assert.True(last.IsDone);
    }

    [Fact]
    public void AMinimisedGameStandsStill()
    {
        runner.Run(runner.Count(Wait.Frame, 100));
        runner.Run(runner.Count(Wait.FrameEnd, 100));
        runner.CallEvery("Tick", 0.02f, 0.02f);
        Host.Step();
        var said = runner.Said.Count;
        var now = Clock.Now;
        Host.SetFocus(false);
        Host.Run(60);
        Assert.Equal((said, now), (runner.Said.Count, Clock.Now));
        Host.SetFocus(true);
        Host.Step();
        // The three new words are one each from the frame wait, the frame-end wait and Tick.
        Assert.Equal((said + 3, now + 0.02f), (runner.Said.Count, Clock.Now));
    }

    [Fact]
    public void WhatStopsCountsAsEndedAndWhatFailsDoesNot()
    {
        var stopped = runner.Run(runner.Count(Wait.Frame, 100, "inner"));
        runner.Run(runner.Outer(() => stopped));
        var failing = runner.Run(runner.Fails());
        var waiting = runner.Run(runner.Outer(() => failing));
        runner.Said.Clear();
        // A stopped routine lets its waiter go on in the next frame. The one that throws leaves
        // its waiter undone and logs one error.
        stopped.Stop();
        Host.Step(3);
        Assert.Equal(["after@2"], runner.Said);
        Assert.False(waiting.IsDone);
        Assert.Contains("broken", Assert.Single(Errors));
    }

    [Fact]
    public void RoutinesEndWithTheirNodeAndDelayedCallsDoNot()
    {
        runner.Run(runner.Count(Wait.Frame, 100));
        runner.CallEvery("Tick", 0.02f, 0.04f);
        // Disabling the component ends neither the routine nor the repeated call. Deactivating the
        // node ends the routine, while Tick goes on every second frame.
        runner.Enabled = false;
        Host.Step();
        Assert.Equal(["step@1", "off@1", "step@2", "tick@2"], runner.Said);
        runner.Node.Active = false;
        Host.Step(4);
        Assert.Equal(["tick@4", "tick@6"], runner.Said[4..]);

        // On a sleeping node Run hands back a finished routine and logs an error. It says nothing,
        // so the log still has six entries below.
        Assert.True(runner.Run(runner.Count(Wait.Frame)).IsDone);
        Assert.Contains("sleeps", Assert.Single(Errors));

        runner.CancelCalls("Tick");
        Host.Step(4);
        Assert.Equal(6, runner.Said.Count);
        runner.CallLater("Missing", 1);
        Assert.Contains("Missing", Errors[^1]);
    }

    /// <summary>Though it is there until the frame ends.</summary>
    [Fact]
    public void NobodyWhoWasDestroyedIsCalledAnyMore()
    {
        // The first Tick would fall due in frame 2, the same frame in which OnDisable runs, but it
        // is dropped.
        runner.CallEvery("Tick", 0.02f, 0.02f);
        runner.Node.Destroy();
        Host.Step(3);
        Assert.Equal(["off@2"], runner.Said);
    }

    [Fact]
    public void MessagesFindPrivateMethodsByName()
    {
        runner.Node.Send("Tick");
        runner.Node.Send("Say", "hello");
        // Tick takes no argument, so the 5 is ignored and the method is still called.
        runner.Node.Send("Tick", 5);
        Assert.Equal(["tick@1", "hello@1", "tick@1"], runner.Said);
        runner.Node.Send("Nobody");
        Assert.Empty(Errors);
        runner.Node.Send("Nobody", required: true);
        Assert.Contains("Nobody", Assert.Single(Errors));
    }
}
