namespace BrickVolley;

/// <summary>Layers of ice on a plain brick, as many as its status says: it stays where it is when the rows fall.</summary>
public sealed class IceBuff : BrickBehaviour
{
    const float growTime = 0.5f;

    /// <summary>By the number of layers.</summary>
    Sprite[] SpriteList = [];

    SpriteView Sp = null!;
    int leveCounter;

    public static void AddTo(BrickTemplate brick) => brick.Add(new IceBuff
    {
        Sp = brick.AddDetail("ice_1", "Ice"), SpriteList = [.. Enumerable.Range(1, 3).Select(static layers => BrickTemplate.Art("ice_" + layers))],
    });

    protected override void OnEnable()
    {
        Sp.Node.Zoom = 1;
        Show();
    }

    /// <summary>Message: it is the bricks' turn.</summary>
    void BrickTurn() => UpdateLevel();

    /// <summary>Message: its status may have changed.</summary>
    public void UpdateLevel()
    {
        var isNew = leveCounter <= 0 && unit.Status > 0;
        Show();
        if (!isNew)
            return;
        Sp.Node.Zoom = 0;
        Sp.Node.ScaleTo(1, growTime).With(Ease.InQuad);
    }

    void Show()
    {
        leveCounter = unit.Status;
        var isFrozen = leveCounter > 0;
        if (isFrozen)
            Sp.Sprite = SpriteList[Math.Min(leveCounter, SpriteList.Length) - 1];
        Sp.Node.Active = isFrozen;
        unit.ShowFall = !isFrozen;
        brick.DieEffectKey = isFrozen ? MaterialBursts.Key("ice") : unit.Kind.DeathEffect;
    }
}
