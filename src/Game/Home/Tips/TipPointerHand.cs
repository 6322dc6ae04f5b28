namespace BrickVolley;

/// <summary>A hand that draws an arc, as a player does who aims. The battle's aim line follows it.</summary>
public sealed class TipPointerHand : Component
{
    /// <summary>Over and over, or just once.</summary>
    public bool isLoop = true;

    /// <summary>Degrees to each side.</summary>
    public float Sweep = 28;

    /// <summary>World units from the point that it moves about.</summary>
    public float Reach = 5;

    /// <summary>Seconds for there and back.</summary>
    public float Period = 3.2f;

    protected override void OnEnable() => Run(Move());

    IEnumerator<Wait> Move()
    {
        var middle = Node.Position - new Vector2(0, Reach);
        for (var time = 0f; isLoop || time < Period; time += Clock.Delta)
        {
            var (sin, cos) = MathF.SinCos(Sweep * MathF.Sin(time / Period * MathF.Tau) * (MathF.PI / 180));
            Node.Position = middle + new Vector2(sin, cos) * Reach;
            BattleBase.Running?.ShowAimLine(Node.Position);
            yield return Wait.Frame;
        }
    }
}
