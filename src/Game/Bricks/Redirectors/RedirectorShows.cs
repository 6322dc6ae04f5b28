/*
 * Builds three show templates with words and a plate; gun and can play the Redirects act, the
 * windmill plays Spins.
 */
using static BrickVolley.BrickAct;

namespace BrickVolley;

static class RedirectorShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("Show_Multidirectional", "gun_base+gun_barrel", Redirects, Words: "ui_tip_gun", HasPlate: true),
        new("show_windmills", "rotation_bar", Spins, Words: "ui_tip_windmill", Size: 0.6f, HasPlate: true),
        new("Show_RotationCan", "rotation_can", Redirects, Words: "ui_tip_can", HasPlate: true));
}
