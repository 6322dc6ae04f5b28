using static BrickVolley.BrickAct;

namespace BrickVolley;

static class LinkedShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("show_blackcandy", "ninja", Breaks, BrickHurt.One, "ninja"),
        new("show_stoneStatue", "stone_statue_1", Breaks),
        new("show_sugarcoated", "candy_haw", Collected),
        new("show_lego", "lego_blue", Collected),
        new("show_healpack", "cure", Breaks));
}
