using System.Text.Json;

namespace BrickVolley;

/// <summary>An account in the cloud, and the saves of all devices on which it played.</summary>
public sealed class SeverUserInfo : ILocalDataInterface
{
    public string UserId { get; set; } = "";

    /// <summary>Names of saves.</summary>
    public List<string> deviceIds { get; set; } = [];

    public string ToJson() => JsonSerializer.Serialize(this);

    public void FromJson(string jsonStr)
    {
        var read = JsonSerializer.Deserialize<SeverUserInfo>(jsonStr);
        // A name with a slash would lead to another document.
        (UserId, deviceIds) = (read?.UserId ?? "", [.. (read?.deviceIds ?? []).Where(IsName)]);
    }

    public string GetHashKey() => UserId;

    static bool IsName(string? id) => !string.IsNullOrEmpty(id) && !id.Contains('/') && id is not ("." or "..");
}
