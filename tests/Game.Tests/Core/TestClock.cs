using System.Globalization;

namespace BrickVolley.Tests.Core;

/// <summary>Stands at a chosen moment, time zone and culture; puts the old ones back at the end of the test.</summary>
public sealed class TestClock : IDisposable
{
    readonly (Func<DateTime>, TimeZoneInfo, CultureInfo) before = (Clock.UtcSource, Clock.Zone, CultureInfo.CurrentCulture);

    public void Set(string utc, double hoursAhead = 0)
    {
        var now = DateTime.Parse(utc, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);
        Clock.UtcSource = () => now;
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(hoursAhead), "test", "test");
    }

    public void SetCulture(string name) => CultureInfo.CurrentCulture = new CultureInfo(name);

    public void Dispose() => (Clock.UtcSource, Clock.Zone, CultureInfo.CurrentCulture) = before;
}
