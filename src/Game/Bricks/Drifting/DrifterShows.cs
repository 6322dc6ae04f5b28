/*
 * Pairs the cloud and balloon shows with the acts Drifts and Rises.
 */
using static BrickVolley.BrickAct;

namespace BrickVolley;

static class DrifterShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("show_cloud", "cloud", Drifts),
        new("show_balloon", "balloon", Rises));
}
