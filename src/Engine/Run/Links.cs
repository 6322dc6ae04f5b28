using System.Diagnostics;

namespace BrickVolley.Engine;

/// <summary>Web pages and mails, shown by the program that the system has for them.</summary>
public static class Links
{
    static readonly string[] schemes = [Uri.UriSchemeHttps, Uri.UriSchemeHttp, Uri.UriSchemeMailto];

    /// <summary>Who opens them; hosts without a screen and tests put something else here.</summary>
    public static Action<Uri> Opener { get; set; } = static address =>
        Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();

    /// <summary>An address that isn't set, or is of another kind, is only told in the log.</summary>
    public static void Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || !schemes.Contains(uri.Scheme))
            Log.Warning($"There is no page to open at \"{address}\"");
        else
            Guard.Call(Opener, uri, "Opening a page");
    }
}
