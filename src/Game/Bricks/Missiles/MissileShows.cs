/*
 * Builds two show templates that share the Launches act, a single hurt and the rocket picture, one
 * for the missile and one for the launcher.
 */
using static BrickVolley.BrickAct;

namespace BrickVolley;

static class MissileShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("show_box_rocke", "missile+missile_rocket", Launches, BrickHurt.One, "missile_rocket"),
        new("show_missilelauncher", "missile_launcher+missile_rocket", Launches, BrickHurt.One, "missile_rocket", 1.5f));
}
