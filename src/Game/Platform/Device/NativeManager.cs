/*
 * Reads the country from the system's region settings and opens the store page as a link.
 */
using System.Globalization;

namespace BrickVolley;

public sealed class NativeManager : INativeMgrInterface
{
    public string GetCountryCode() => RegionInfo.CurrentRegion.TwoLetterISORegionName;

    public bool HasStorePage => ConstValue.StorePage != "";

    public void JumpToGooglePlayMarket() => Links.Open(ConstValue.StorePage);
}
