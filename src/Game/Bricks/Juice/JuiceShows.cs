using static BrickVolley.BrickAct;

namespace BrickVolley;

static class JuiceShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("show_OrangeJuice", "orange", Collected),
        new("show_bottle", "show_bottle_mixed_juice", Stays, BrickHurt.One, Size: 1.5f));
}
