namespace BrickVolley;

/// <summary>On rocks: a ball that touches them clicks, as on other bricks.</summary>
public sealed class CollsionProxy : Component
{
    protected override void OnContact(in Contact contact)
    {
        if (!GameHelper.Pausing() && contact.IsByBall())
            GameSoundManager.instance.playSoundByLock("sound_brick_collision", 0.07f);
    }
}
