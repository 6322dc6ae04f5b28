using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A clock, and beside it the time that is left or that it is over.</summary>
static class Countdown
{
    public static Label Text() => Kit.Text(46, 236);

    public static Node Build(Label time) =>
        Plate("Ui/counter_pill", 330, 66).With(Picture("Ui/icon_clock", 84).At(Align.Left, -24, 2), time.At(Align.Center, 28, 1));
}
