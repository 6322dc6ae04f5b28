using System.Globalization;

namespace BrickVolley.Engine;

/// <summary>The log of this run, for whoever helps the player; those of the last few runs lie beside it.</summary>
sealed class LogFile : IDisposable
{
    const int oldOnes = 3;

    /// <summary>Errors in each frame would fill the disk.</summary>
    const long mostCharacters = 4_000_000;

    readonly Lock turn = new();
    readonly StreamWriter writer;
    long left = mostCharacters;
    LogEntry last;
    int repeats;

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
        lock (turn)
        {
            if (entry == last)
            {
                repeats++;
                return;
            }
            TellRepeats();
            last = entry;
            var time = DateTime.Now.ToString("HH:mm:ss", CultureInfo.InvariantCulture);
            Write($"{time} {entry.Level}: {entry.Message}{(entry.Stack == "" ? "" : "\n" + entry.Stack.TrimEnd())}");
        }
    }

    public void Dispose()
    {
        lock (turn)
        {
            TellRepeats();
            left = 0;
            try
            {
                writer.Dispose();
            }
            catch (IOException)
            {
                // The disk is full, and it has been told.
            }
        }
    }

    void TellRepeats()
    {
        if (repeats > 0)
            Write($"  and the same {repeats} times more");
        repeats = 0;
    }

    void Write(string line)
    {
        if (left <= 0)
            return;
        left -= line.Length;
        try
        {
            writer.WriteLine(left > 0 ? line : "The rest is left out");
        }
        catch (IOException)
        {
            // A full disk: the game tells the player, and whoever writes saves needs the room more.
            left = 0;
        }
    }
}
