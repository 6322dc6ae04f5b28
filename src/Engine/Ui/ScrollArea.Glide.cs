using System.Numerics;

namespace BrickVolley.Engine;

public partial class ScrollArea
{
    Tween? glide;

    /// <summary>
    /// Brings the content to an anchored position, in no time or gliding. The player's hand or wheel ends the glide.
    /// </summary>
    /// <param name="longest">Of a longer way all but this last part is jumped, so that the eye can follow.</param>
    public void GlideTo(Vector2 place, float seconds, float longest = float.PositiveInfinity)
    {
        StopGlide();
        StopMovement();
        if (content is null)
            return;
        if (seconds <= 0)
        {
            Place(place);
            return;
        }
        var way = place - content.AnchoredPosition;
        if (way.Length() > longest)
            Place(place - Vector2.Normalize(way) * longest);
        glide = content.MoveAnchoredTo(place, seconds);
    }

    /// <summary>The content stays where the glide has brought it.</summary>
    public void StopGlide()
    {
        glide?.Stop();
        glide = null;
    }
}
