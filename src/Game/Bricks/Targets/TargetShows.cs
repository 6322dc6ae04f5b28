using static BrickVolley.BrickAct;

namespace BrickVolley;

static class TargetShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("show_miniral", "coke", Collected),
        new("show_cage_cage", "show_cage", Collected, BrickHurt.All),
        new("show_pizza", "show_pizza01", Breaks, Size: 1.5f),
        new("show_toast", "toaster", Releases, Other: "toast_slice"),
        new("show_chocolate", "chocolate", Spreads),
        new("show_chicken", "chicken", Changes, Other: "chicken_open"),
        new("show_hourGlass", "hour_glass", Breaks));
}
