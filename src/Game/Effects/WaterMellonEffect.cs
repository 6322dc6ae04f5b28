/*
 * Throws the two halves of a melon to their targets in an arc, each in a coroutine of its own, and
 * hides them on landing. OnEnable joins and shows them again, so the effect can be used anew.
 */
namespace BrickVolley;

/// <summary>A melon falls apart; its halves fly to the places where they lie from then on.</summary>
public sealed class WaterMellonEffect : Component
{
    public required Node leftPiece;
    public required Node rightPieces;
    public required Animator animator;

    public void ShootPiecesToTarget(Vector2 target1, Vector2 target2, float flyTime1, float flyTime2)
    {
        // Switched off first, so that the animation doesn't move the halves against the flight.
        animator.Enabled = false;
        Join();
        Run(Fly(leftPiece, target1, flyTime1));
        Run(Fly(rightPieces, target2, flyTime2));
    }

    protected override void OnEnable()
    {
        animator.Enabled = true;
        Join();
        leftPiece.Active = rightPieces.Active = true;
    }

    void Join() => leftPiece.LocalPosition = rightPieces.LocalPosition = default;

    static IEnumerator<Wait> Fly(Node piece, Vector2 target, float flyTime)
    {
        const float rise = 1.3f;
        var (start, angle) = (piece.Position, piece.LocalAngle);
        for (var t = 0f; t < flyTime; t += Clock.Delta)
        {
            var share = t / flyTime;
            // The arc adds nothing at either end and the full rise of 1.3 halfway, as 4 * 0.5 *
            // 0.5 is 1.
            piece.Position = Vector2.Lerp(start, target, share) + new Vector2(0, 4 * rise * share * (1 - share));
            piece.LocalAngle = angle * (1 - share);
            yield return Wait.FrameEnd;
        }
        // Lands exactly on the target, also when flyTime is 0 and the loop never runs.
        piece.Position = target;
        piece.Active = false;
    }
}
