using System.Diagnostics;

namespace BrickVolley.Engine;

public enum LogLevel { Debug, Info, Warning, Error, Exception }

public readonly record struct LogEntry(LogLevel Level, string Message, string Stack);

/// <summary>
/// Lines for developers, and from <see cref="Info"/> on for those who help a player.
/// Whoever listens to <see cref="Written"/> may log without hearing itself.
/// </summary>
public static class Log
{
    static bool telling;

    public static event Action<LogEntry>? Written;

    /// <summary>Lines below this level are dropped.</summary>
    public static LogLevel Least { get; set; } = LogLevel.Debug;

    /// <summary>Where the lines go besides the console.</summary>
    internal static LogFile? File { get; set; }

    /// <summary>Some of the game's texts are given and stay as they are, odd or not.</summary>
    public static void Debug(string message) => Write(LogLevel.Debug, message, "");

    /// <summary>What one needs to know to help.</summary>
    public static void Info(string message) => Write(LogLevel.Info, message, "");

    public static void Warning(string message) => Write(LogLevel.Warning, message, "");

    public static void Error(string message) => Write(LogLevel.Error, message, new StackTrace(1, false).ToString());

    public static void Exception(Exception exception, string where = "") =>
        Write(LogLevel.Exception,
            $"{(where == "" ? "" : where + ": ")}{exception.GetType().Name}: {exception.Message}",
            exception.StackTrace ?? "");

    static void Write(LogLevel level, string message, string stack)
    {
        if (level < Least)
            return;
        File?.Add(new LogEntry(level, message, stack));
        if (level < LogLevel.Warning)
            Console.Out.WriteLine(message);
        else
            Console.Error.WriteLine($"{level}: {message}{(level == LogLevel.Exception ? "\n" + stack : "")}");
        if (telling || Written is null)
            return;
        telling = true;
        try
        {
            Written(new LogEntry(level, message, stack));
        }
        catch (Exception failure)
        {
            Console.Error.WriteLine($"A log listener failed: {failure}");
        }
        finally
        {
            telling = false;
        }
    }
}
