/*
 * Lists shows for bricks that differ between turns: two swap one picture for another, and the
 * ghost fades.
 */
using static BrickVolley.BrickAct;

namespace BrickVolley;

static class TurnShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("show_switch_on", "switch+switch_on", Changes, Other: "switch+switch_off"),
        new("show_campass_e", "compass_east", Changes, Other: "compass_south"),
        new("show_shadow_visible", "ghost", Fades));
}
