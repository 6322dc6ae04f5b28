/*
 * A hit starts a coroutine that raises the sprite's glow and the number's zoom together and then
 * puts both back to rest. While it runs, isLock drops further hits; OnEnable clears the lock and
 * the glow for a brick that comes back into use.
 */
namespace BrickVolley;

/// <summary>A brick that a ball hits lights up and its number jumps.</summary>
public sealed class SimpleFlash : Component, IHitPart
{
    public required SpriteView FlashImg;
    public float FlashKeepTime = 0.1f;
    public float FlashAmount = 0.5f;

    /// <summary>The brick's number, if it shows one.</summary>
    public Component? pictxt;

    bool isLock;

    public void SetFlashImg(SpriteView sp) => FlashImg = sp;

    protected override void OnEnable()
    {
        FlashImg.Glow = 0;
        isLock = false;
    }

    public void OnHit(in Contact contact)
    {
        if (!isLock && Node.IsActive)
            Run(Flash());
    }

    IEnumerator<Wait> Flash()
    {
        isLock = true;
        SetNumber(1);
        for (var t = 0f; t < FlashKeepTime;)
        {
            // With the defaults, t = 0.05 gives a glow of 0.25. The zoom is taken after t has
            // advanced: 0.95 at 0.05, and 1.1 or slightly more at the end.
            FlashImg.Glow = t * FlashAmount / FlashKeepTime;
            t += Clock.Delta;
            SetNumber(t * 0.3f / FlashKeepTime + 0.8f);
            yield return Wait.FrameEnd;
        }
        yield return Wait.FrameEnd;
        SetNumber(1);
        FlashImg.Glow = 0;
        isLock = false;
    }

    void SetNumber(float zoom)
    {
        if (pictxt is not null)
            pictxt.Node.Zoom = zoom;
    }
}
