/*
 * Three values kept by RecordMessage; nameof ties the names it receives to the properties, through
 * renames too.
 */
namespace BrickVolley;

/// <summary>A name for a player.</summary>
public sealed class UserNameCfg() : RecordMessage(nameof(keyId), nameof(iID), nameof(szName))
{
    public int keyId { get => Number(); set => Set(value); }
    public int iID { get => Number(); set => Set(value); }
    public string szName { get => Text(); set => Set(value); }
}
