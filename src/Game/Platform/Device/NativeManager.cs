using System.Globalization;

namespace BrickVolley;

public sealed class NativeManager : INativeMgrInterface
{
    public string GetCountryCode() => RegionInfo.CurrentRegion.TwoLetterISORegionName;
}
