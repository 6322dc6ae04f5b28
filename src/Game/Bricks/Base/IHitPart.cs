namespace BrickVolley;

/// <summary>A component of a brick that answers when a ball hits the brick.</summary>
public interface IHitPart
{
    /// <summary>After the brick has taken its harm. Not while the battle is paused.</summary>
    void OnHit(in Contact contact);
}
