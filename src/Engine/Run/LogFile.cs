using System.Globalization;

namespace BrickVolley.Engine;

/// <summary>The log of this run, for whoever helps the player; those of the last few runs lie beside it.</summary>
sealed class LogFile : IDisposable
{
    const int oldOnes = 3;

    /// <summary>An error in each frame would fill the disk.</summary>
    const long mostCharacters = 4_000_000;

    readonly Lock turn = new();
    readonly StreamWriter writer;
    long left = mostCharacters;

    LogFile(StreamWriter writer) => this.writer = writer;

    internal static LogFile? Open(string folder)
    {
        string Name(int age) => Path.Combine(folder, age == 0 ? "log.txt" : $"log-{age}.txt");
        try
        {
            for (var age = oldOnes; age > 0; age--)
                if (File.Exists(Name(age - 1)))
                    File.Move(Name(age - 1), Name(age), overwrite: true);
            return new LogFile(new StreamWriter(Name(0)) { AutoFlush = true });
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"No log file: {exception.Message}");
            return null;
        }
    }

    internal void Add(LogEntry entry)
    {
        var time = DateTime.Now.ToString("HH:mm:ss", CultureInfo.InvariantCulture);
        var line = $"{time} {entry.Level}: {entry.Message}{(entry.Stack == "" ? "" : "\n" + entry.Stack.TrimEnd())}";
        lock (turn)
        {
            if (left <= 0)
                return;
            left -= line.Length;
            try
            {
                writer.WriteLine(left > 0 ? line : "The rest is left out");
            }
            catch (Exception exception) when (exception is IOException or ObjectDisposedException)
            {
                // A full disk: the game has told the player already.
                left = 0;
            }
        }
    }

    public void Dispose()
    {
        lock (turn)
        {
            left = 0;
            try
            {
                writer.Dispose();
            }
            catch (IOException)
            {
            }
        }
    }
}
