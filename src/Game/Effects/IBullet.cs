namespace BrickVolley;

/// <summary>
/// On a bullet template: flies from where it stands and gives itself back to its pool in the end. It only shows;
/// whoever shoots deals the damage.
/// </summary>
public interface IBullet
{
    void ShootToTarget(Vector2 target, float f);
}

public interface IFollowingBullet
{
    /// <summary>Flies to something that moves.</summary>
    void ShootToTarget(Vector2 startV3, Node trans, float f, Vector2 offset);
}
