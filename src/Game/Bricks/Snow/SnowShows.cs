using static BrickVolley.BrickAct;

namespace BrickVolley;

static class SnowShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("show_clay", "clay", Stays),
        new("Show_SnowLaucher", "snow_launcher", Launches, Other: "snow", HasPlate: true));
}
