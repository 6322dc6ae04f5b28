using System.Text.Json;

namespace BrickVolley;

/// <summary>Which plans of the offers are on, as the cloud says. No rule reads it.</summary>
public sealed class ServerGlobalSetting : ILocalDataInterface
{
    public string? cur_dailyshop { get; set; }
    public string? cur_novice { get; set; }
    public string? cur_revive { get; set; }
    public string? cur_race { get; set; }
    public string? cur_username { get; set; }

    public void FromJson(string jsonStr) => VantorHelper.CopyProperties(JsonSerializer.Deserialize<ServerGlobalSetting>(jsonStr), this);

    public string GetHashKey() => "server_global";
}
