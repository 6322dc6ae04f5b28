/*
 * Writes analytics to a plain text log instead of a service. Init chooses the path and empties the
 * log, then each send appends to it through Write. An empty path means writing is off, so events
 * before Init or without a data folder are dropped.
 */
namespace BrickVolley;

/// <summary>On a desktop the events of the latest run stand in a file beside the saves.</summary>
public sealed class AnalyticsManager : IAnalyticsInterface
{
    string path = "";

    public override void Init()
    {
        path = App.DataFolder == "" ? "" : Path.Combine(App.DataFolder, "analytics.log");
        Write(File.WriteAllText, "");
    }

    public override void SendPoint(string key, string jsonData)
    {
        var line = $"new_point key : {key}\n data = {jsonData}";
        Write(File.AppendAllText, key == "g_guide_tips" ? $"<color=yellow>{line}</color>\n" : line + "\n");
    }

    public override void SendUserProperty(string data) =>
        Write(File.AppendAllText, $"new_user_property key : {data}\n");

    void Write(Action<string, string> how, string text)
    {
        if (path == "")
            return;
        try
        {
            how(path, text);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Clearing the path stops later writes, so a broken disk is logged once and not for
            // each event.
            path = "";
            Log.Exception(exception, "Analytics can't be written any more");
        }
    }
}
