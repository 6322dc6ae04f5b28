/*
 * Sends bullets, and a bolt, from one point to another. Most public methods name a template and go
 * through Shoot or Throw, which get a copy from TakeBullet and then start its flight; Throw can
 * also change the picture. TakeBullet prepares a pooled copy, or logs an error and gives null, and
 * then nothing flies. The bolt uses Take, Place and Show instead.
 */
namespace BrickVolley;

public sealed partial class GameEffectManager
{
    /// <summary>Bullet templates lie here, each under its key.</summary>
    public const string BulletPath = "Assets/Prefabs/Bullets/{0}.prefab";

    /// <summary>
    /// The length that the bolt's Y scale is divided by.
    /// </summary>
    const float boltLength = 0.8f;

    public void ShootRocket(Vector2 from, Vector2 to, float f) => Shoot("rocket", from, to, f);

    public void ShootLaucherRocket(Vector2 from, Vector2 to, float f) =>
        Shoot("laucher_rocket", from, to, f, new Vector2(0.8f * LevelManager.Scale.X));

    public void ShootBubble(Vector2 from, Vector2 to, float f) => Throw("bubble", from, to, f);

    public void ShootCoke(Vector2 from, Vector2 to, float f, Sprite? what = null) => Throw("coke_bullet", from, to, f, what);

    public void ShootFruitBasket(Vector2 from, Vector2 to, float f, Sprite? what = null) => Throw("fruit_basket_bullet", from, to, f, what);

    public void ShootSurprise(Vector2 from, Vector2 to, float f, Sprite what) => Throw("surprise_bullet", from, to, f, what);

    public void ShootKey(Vector2 from, Vector2 to, float f) => Shoot("key", from, to, f);

    public void ShootBombBullet(Vector2 from, Vector2 to, float f) => Shoot("bomb_bullet", from, to, f);

    public void ShootOrangeJuice(Vector2 from, Vector2 to, float f, string key = "orange_juice_bullet") => Shoot(key, from, to, f);

    /// <summary>A mark shows where it will hit.</summary>
    public void ShootShakeRocket(Vector2 from, Vector2 to, float f)
    {
        Shoot("shake_rocket", from, to, f);
        PlayUIEffect("rocketNoticeFx", null, to, f);
    }

    /// <summary>
    /// Aims at a node instead of a fixed point, so the template needs an IFollowingBullet.
    /// </summary>
    public void ShootSnow(Vector2 from, Node trans, float f, Vector2 offset)
    {
        if (TakeBullet("snowLaucher", from) is { } copy)
            copy.Need<IFollowingBullet>().ShootToTarget(from, trans, f, offset);
    }

    /// <summary>A bolt between two points.</summary>
    public void LightingToTargetPos(Vector2 from, Vector2 to)
    {
        if (Take("30_Lighting_bullet_fx", nameof(LightingToTargetPos)) is not { } copy)
            return;
        var way = to - from;
        var scale = LevelManager.Scale;
        // Stretched along Y to span the way: a length of 4 at a grid scale of 1 gives 4 / 0.8 = 5.
        Place(copy, from, scale with { Y = scale.Y * way.Length() / boltLength });
        copy.LocalAngle = MathUtils.Vector2ToDegree(way);
        Show(copy, 1);
    }

    /// <summary>As large as the brick that it is about to become.</summary>
    /// <param name="what">Its picture, if not the bullet's own.</param>
    static void Throw(string key, Vector2 from, Vector2 to, float f, Sprite? what = null)
    {
        if (TakeBullet(key, from, LevelManager.Scale) is not { } copy)
            return;
        // Needs a BubbleBullet on the template, where Shoot is content with any IBullet.
        var bullet = copy.Need<BubbleBullet>();
        if (what is not null)
            bullet.Picture.Need<SpriteView>().Sprite = what;
        bullet.ShootToTarget(to, f);
    }

    static void Shoot(string key, Vector2 from, Vector2 to, float f, Vector2? scale = null)
    {
        if (TakeBullet(key, from, scale) is { } copy)
            copy.Need<IBullet>().ShootToTarget(to, f);
    }

    /// <summary>
    /// Callers must expect null and do nothing then.
    /// </summary>
    static Node? TakeBullet(string key, Vector2 from, Vector2? scale = null)
    {
        if (Assets.Find<Node>(string.Format(BulletPath, key)) is not { } template)
        {
            Log.Error($"No bullet \"{key}\"");
            return null;
        }
        var copy = ObjPoolManager.Instance.Get(template, minCopies);
        // A pooled copy may still be turned from its last flight.
        copy.LocalAngle = 0;
        // Without a scale, the copy keeps the one it has.
        copy.LocalScale = scale ?? copy.LocalScale;
        copy.Position = from;
        // Comes last, so that the copy wakes with its angle, scale and place already set.
        copy.Active = true;
        return copy;
    }
}
