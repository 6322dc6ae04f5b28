using System.Globalization;
using System.Text.Json;

namespace BrickVolley.Engine;

/// <summary>Small values that outlive the program, kept beside the saves.</summary>
public static class Preferences
{
    const double secondsPerRetry = 10;

    static readonly Dictionary<string, string> values = [];
    static string? folder;
    static bool isChanged;

    /// <summary>Another program held the file, or it may not be read: what it says is still to come.</summary>
    static bool isShut;

    /// <summary>When saving is tried again; 0 unless it failed.</summary>
    static double retryTime;

    static string FilePath => Path.Combine(App.DataFolder, "preferences.json");

    public static string GetText(string key, string otherwise = "") => Load().GetValueOrDefault(key, otherwise);

    public static int GetInt(string key, int otherwise = 0) =>
        int.TryParse(Load().GetValueOrDefault(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public static void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string key, string value)
    {
        if (Load().TryGetValue(key, out var old) && old == value)
            return;
        values[key] = value;
        isChanged = true;
    }

    /// <summary>Writes what changed; the frame loop calls it.</summary>
    internal static void Save()
    {
        if (!isChanged || Clock.ExactUnscaledNow < retryTime)
            return;
        try
        {
            if (isShut && File.Exists(FilePath))
                OpenAtLast();
            if (App.DataFolder != "")
                SafeFile.Write(FilePath, Write());
            (isChanged, retryTime) = (false, 0);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            if (retryTime == 0)
                Log.Exception(exception, "Preferences can't be saved");
            retryTime = Clock.ExactUnscaledNow + secondsPerRetry;
        }
    }

    /// <summary>By hand: at the start of the program, a serializer would cost more than all the rest.</summary>
    static byte[] Write()
    {
        using var stream = new MemoryStream();
        using (var writer = new Utf8JsonWriter(stream))
        {
            writer.WriteStartObject();
            foreach (var (key, value) in values)
                writer.WriteString(key, value);
            writer.WriteEndObject();
        }
        return stream.ToArray();
    }

    static Dictionary<string, string> Load()
    {
        if (folder == App.DataFolder)
            return values;
        folder = App.DataFolder;
        values.Clear();
        isChanged = isShut = false;
        if (folder == "" || !File.Exists(FilePath))
            return values;
        try
        {
            SafeFile.Patiently(Open);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            isShut = true;
            Log.Exception(exception, "Preferences can't be opened; starting with none");
        }
        return values;
    }

    static void OpenAtLast()
    {
        try
        {
            Open();
        }
        catch (UnauthorizedAccessException)
        {
            // It belongs to somebody else, but it can get another name.
            SetAside();
            isShut = false;
        }
    }

    /// <summary>What was set in the meantime stays.</summary>
    static bool Open()
    {
        var content = File.ReadAllBytes(FilePath);
        try
        {
            using var file = JsonDocument.Parse(content);
            foreach (var value in file.RootElement.EnumerateObject())
                values.TryAdd(value.Name, value.Value.GetString() ?? "");
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            SetAside();
            Log.Exception(exception, "Preferences can't be read; starting with none");
        }
        isShut = false;
        return true;
    }

    static void SetAside() => File.Move(FilePath, SafeFile.FreeName(FilePath + ".unreadable"));

    internal static void Reset()
    {
        retryTime = 0;
        Save();
        folder = null;
    }
}
