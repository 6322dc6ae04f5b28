using System.Diagnostics;

namespace BrickVolley.Engine;

/// <summary>Lets sixty frames a second begin, evenly.</summary>
sealed class FramePace
{
    const double FrameTime = 1 / 60.0, LongestFrame = 0.1, NearlyEven = 0.004;

    readonly long beginning = Stopwatch.GetTimestamp();
    double shortest = FrameTime, due, last, owed;
    int earlyFrames;

    /// <param name="displayRate">Pictures a second.</param>
    internal FramePace(int displayRate)
    {
        // A display that fits sets the pace itself; this only catches what comes far too early.
        FollowsDisplay = displayRate > 0 && (displayRate + 1) % 60 <= 2;
        if (FollowsDisplay)
            shortest = FrameTime * 0.75;
    }

    internal bool FollowsDisplay { get; }

    /// <summary>Waits for its time; gives the seconds since the last one, evened out where they nearly are.</summary>
    internal double Next()
    {
        double now;
        while ((now = Stopwatch.GetElapsedTime(beginning).TotalSeconds) < due)
        {
            if (due - now > 0.002)
                Thread.Sleep(1);
            else
                Thread.SpinWait(50);
        }
        // A little too late is made up for by the next one.
        due = Math.Max(due, now - shortest) + shortest;
        // Some drivers don't wait for the display although they were told to.
        earlyFrames = now - last < FrameTime * 0.9 ? earlyFrames + 1 : 0;
        if (earlyFrames > 60)
            shortest = FrameTime;
        owed = Math.Min(owed + now - last, LongestFrame);
        last = now;
        var seconds = Math.Abs(owed - FrameTime) < NearlyEven ? FrameTime : owed;
        owed -= seconds;
        return seconds;
    }
}
