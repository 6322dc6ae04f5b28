/*
 * Registers a demonstration of the horizontal laser that hurts a row of bricks.
 */
using static BrickVolley.BrickAct;

namespace BrickVolley;

static class LaserShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new BrickPlay("Show_Laser", "laser_horizontal", Stays, BrickHurt.Row, Words: "ui_tip_laser", HasPlate: true));
}
