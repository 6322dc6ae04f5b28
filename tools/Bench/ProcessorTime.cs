/*
 * Runs an action between two readings of a clock and returns the difference. On Linux this is the
 * thread's own processor time; elsewhere it is elapsed time, in which waiting counts too.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace BrickVolley.Bench;

/// <summary>What this thread has used of the processor: others on a busy machine don't count.</summary>
static partial class ProcessorTime
{
    const int ofThisThread = 3;

    /// <summary>
    /// The system fills this by position, so seconds must come first.
    /// </summary>
    struct Moment
    {
        internal long Seconds, Nanoseconds;
    }

    internal static double Milliseconds(Action action)
    {
        var start = Now;
        action();
        return Now - start;
    }

    static double Now
    {
        get
        {
            if (!OperatingSystem.IsLinux())
                return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
            _ = GetTime(ofThisThread, out var now);
            // 2 seconds and 500000 nanoseconds make 2000.5.
            return now.Seconds * 1e3 + now.Nanoseconds / 1e6;
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out Moment now);
}
