namespace BrickVolley;

public static partial class GameHelper
{
    const string hostFile = "ozk.host";

    /// <summary>Opens a mail to those who look after players, ready to be sent.</summary>
    public static void SendEmail(string bodystr)
    {
        if (ConstValue.SupportMail == "")
            Engine.Log.Warning("There is no address for mails to the support");
        else
            Links.Open($"mailto:{ConstValue.SupportMail}?subject=comment&body={Uri.EscapeDataString(bodystr)}");
    }

    /// <summary>Where the files on the web lie; a developer's own file in the player's folder names another place.</summary>
    public static string GetHost()
    {
        var file = Path.Combine(App.DataFolder, hostFile);
        if (!File.Exists(file))
            return ConstValue.ResourceHost;
        var host = File.ReadAllText(file).ReplaceLineEndings("");
        if (Uri.TryCreate(host, UriKind.Absolute, out var address) && address.Scheme is "http" or "https")
            return host;
        Engine.Log.Warning($"\"{hostFile}\" names no web address: \"{host}\"");
        return ConstValue.ResourceHost;
    }

    /// <summary>A line in the player's "log.txt".</summary>
    public static void Log(string str) => Engine.Log.Info(str);

    /// <summary>Leaves one report beside the saves.</summary>
    public static void LogToFile(string t) => File.WriteAllLines(Path.Combine(App.DataFolder, "debug_log.txt"), [t]);
}
