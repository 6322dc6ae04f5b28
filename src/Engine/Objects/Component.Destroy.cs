namespace BrickVolley.Engine;

public abstract partial class Component
{
    /// <summary>Takes this component off its node when the frame ends; the node stays.</summary>
    public void Destroy() => Life.Destroy(this, atOnce: false);

    public void DestroyNow() => Life.Destroy(this, atOnce: true);
}
