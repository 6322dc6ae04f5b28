namespace BrickVolley;

/// <summary>On a ball: how the bricks burst that it destroys.</summary>
public sealed class BallExplosion : Component
{
    /// <param name="col">How many cells wide the brick is.</param>
    /// <param name="explosion">The effect's key.</param>
    public sealed record BallExplosionStruct(int col, int row, string explosion);

    public List<BallExplosionStruct> explosionList = [];

    /// <summary>The burst shows <see cref="matrial"/> instead of pictures of its own.</summary>
    public bool IsDefault = true;

    public Sprite? matrial;

    public string GetExplosion(int col, int row) =>
        explosionList.Find(one => one.col == col && one.row == row)?.explosion ?? "";

    public void DoBallExplosion(int col, int row, Vector2 pos)
    {
        var key = GetExplosion(col, row);
        if (IsDefault && matrial is not null)
            GameEffectManager.instance.PlayBallBrickDeafult(key, pos, matrial);
        else
            GameEffectManager.instance.PlayEffect(key, pos);
    }
}
