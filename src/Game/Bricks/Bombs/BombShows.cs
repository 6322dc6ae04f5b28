/*
 * Lists two brick plays as templates: a bomb that hurts the field and a line bomb that hurts its
 * row.
 */
using static BrickVolley.BrickAct;

namespace BrickVolley;

static class BombShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("show_bomb", "bomb_3x3", Breaks, BrickHurt.Field, Size: 2.2f),
        new("show_cracker_horizontal", "line_bomb+line_bomb_arrows_horizontal", Breaks, BrickHurt.Row));
}
