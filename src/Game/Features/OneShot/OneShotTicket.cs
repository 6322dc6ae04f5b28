/*
 * Builds a ticket node whose animator switches between a whole ticket, an empty place and a
 * tearing in between. The whole picture and its two halves lie on the same spot, and the
 * animations address them by the names "Ticket", "Torn/Left" and "Torn/Right", so nodes and paths
 * must be renamed together.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A ticket on its place, which tears when a level is lost.</summary>
static class OneShotTicket
{
    const float height = 112, tearTime = 1;

    /// <summary>Knows "there", "gone" and "false".</summary>
    internal static Animator Build(float turn)
    {
        // Offsets of the right half; the left one mirrors X, so it parts to (-54, 26) and falls to
        // (-120, -420).
        Vector2 away = new(54, 26), down = new(120, -420);
        // In "false" the ticket swells and shakes until 0.28, gives way to the halves at 0.3, and
        // these part, fall and fade out by 1, after which "gone" keeps the place empty.
        var motion = new Animator(
            new Animation("there", 0).Show("Ticket", (0, true)).Show("Torn", (0, false)),
            new Animation("gone", 0).Show("Ticket", (0, false)).Show("Torn", (0, false)),
            new Animation("false", tearTime)
                .Show("Ticket", (0, true), (0.3f, false)).Show("Torn", (0, false), (0.3f, true))
                .Zoom("Ticket", Ease.OutQuad, (0, 1), (0.28f, 1.25f))
                .Turn("Ticket", Ease.InOutSine, (0, turn), (0.08f, turn + 7), (0.16f, turn - 7), (0.28f, turn))
                .Shift("Torn/Left", Ease.InOutQuad, (0.3f, default), (0.45f, away * new Vector2(-1, 1)), (tearTime, down * new Vector2(-1, 1)))
                .Turn("Torn/Left", Ease.InQuad, (0.3f, 0), (tearTime, 110))
                .Shift("Torn/Right", Ease.InOutQuad, (0.3f, default), (0.45f, away), (tearTime, down))
                .Turn("Torn/Right", Ease.InQuad, (0.3f, 0), (tearTime, -130))
                .Fade("Torn", Ease.InQuad, (0.6f, 1), (tearTime, 0))
                .Then("gone"));
        var torn = new RectNode("Torn", new Fader()) { LocalAngle = turn };
        torn.With(Half("Left", FillWay.Rightwards), Half("Right", FillWay.Leftwards));
        var ticket = Picture("Events/ticket", height).Named("Ticket");
        // The resting angle is set here too, because "there" has no turn of its own.
        ticket.Node.LocalAngle = turn;
        return motion.Framed(height * 1.58f, height).With(
            Picture("Events/ticket_place", height * 0.94f), ticket.At(Align.Center, 0, 10), torn.At(Align.Center, 0, 10));
    }

    static Image Half(string name, FillWay side)
    {
        // Both halves are the whole picture filled to 0.5 from opposite sides. The height of 112 *
        // 1.25 = 140 matches the zoom the ticket has reached, so the swap shows no jump in size.
        var half = Picture("Events/ticket", height * 1.25f).Named(name);
        (half.FillWay, half.Amount) = (side, 0.5f);
        return half;
    }
}
