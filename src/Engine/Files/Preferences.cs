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
        isChanged = false;
        if (folder == "" || !File.Exists(FilePath))
            return values;
        try
        {
            using var file = JsonDocument.Parse(File.ReadAllBytes(FilePath));
            foreach (var value in file.RootElement.EnumerateObject())
                values[value.Name] = value.Value.GetString() ?? "";
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            Log.Exception(exception, "Preferences can't be read; starting with none");
        }
        return values;
    }

    internal static void Reset()
    {
        retryTime = 0;
        Save();
        folder = null;
    }
}
