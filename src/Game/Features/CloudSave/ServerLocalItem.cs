using System.Text.Json;

namespace BrickVolley;

/// <summary>A text of the game that was changed in the cloud.</summary>
public sealed class ServerLocalItem : ILocalDataInterface
{
    Dictionary<string, string?> members = [];

    public string szKey => members.GetValueOrDefault(nameof(szKey)) ?? "";

    /// <summary>Empty where that language has none.</summary>
    public string In(string language) => members.GetValueOrDefault(language switch
    {
        "cn" => "szzhcn",
        "tw" => "szzhtw",
        _ => $"sz{char.ToUpperInvariant(language[0])}{language[1..]}",
    }) ?? "";

    public void FromJson(string jsonStr) => members = JsonSerializer.Deserialize<Dictionary<string, string?>>(jsonStr) ?? [];

    public string GetHashKey() => szKey;
}
