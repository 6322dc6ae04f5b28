namespace BrickVolley;

/// <summary>On the field: a ball that touches it clicks.</summary>
public sealed class CollsionProxy : Component
{
    public LevelGrid? levelGrid;

    protected override void OnStart() => levelGrid = Get<LevelGrid>();

    protected override void OnContact(in Contact contact)
    {
        if (!GameHelper.Pausing() && contact.IsByBall())
            GameSoundManager.instance.playSoundByLock("sound_brick_collision", 0.07f);
    }
}
