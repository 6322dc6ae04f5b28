namespace BrickVolley;

public sealed partial class GameEffectManager
{
    const string cakeTrail = "Cake_trail_fx";

    /// <summary>Flies a collected thing from the grid to its counter.</summary>
    /// <param name="pos">As the camera for screens sees it.</param>
    /// <param name="counter">The tag of the place where it is counted.</param>
    public void PlayTrailEffect(
        Sprite? sp, Vector2 pos, float flytime, int cakeIndex = 0, string effectKey = "Default_trail_fx", string counter = CollectTrail.AnyCounter) =>
        PlayTrail(effectKey, pos, flytime, trail =>
        {
            trail.SetSprite(sp);
            trail.TarTag = counter;
            if (effectKey == cakeTrail)
                (trail.isCake, trail.cakeIndex) = (true, cakeIndex);
        });

    /// <summary>The trail brings its own picture.</summary>
    public void PlayTrailEffectWithDefaultSp(Vector2 pos, float flytime, string effectKey = "Default_trail_fx") =>
        PlayTrail(effectKey, pos, flytime, static _ => { });

    void PlayTrail(string key, Vector2 pos, float flytime, Action<CollectTrail> load)
    {
        if (Take(key, nameof(PlayTrailEffect)) is not { } copy)
            return;
        Place(copy, pos, LevelManager.Scale);
        var trail = copy.Need<CollectTrail>();
        trail.MoveTime = flytime;
        trail.isCake = false;
        load(trail);
        Show(copy, flytime + 0.1f);
    }
}
