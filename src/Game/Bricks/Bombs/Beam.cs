namespace BrickVolley;

/// <summary>How far the beams of line bombs and lasers reach.</summary>
static class Beam
{
    /// <summary>To the near side of clay, which lights up there, or almost to the field's rim.</summary>
    /// <param name="inset">How far it ends inside the rim.</param>
    /// <param name="clayDelay">Until the beam gets there.</param>
    public static Vector2 End(CellUnit unit, Direction way, float inset, float clayDelay = 0)
    {
        var (right, up, side) = way switch
        {
            Direction.Up => (0, 1, Direction.Down),
            Direction.Down => (0, -1, Direction.Up),
            Direction.Left => (-1, 0, Direction.Right),
            _ => (1, 0, Direction.Left),
        };
        var width = LevelManager.Instance.itemWidth;
        var reach = width / 2;
        var next = unit.GetMainCell()?.Neighbour(right, up);
        for (; next is not null && next.Unit?.Kind.Is(BrickTraits.StopsBeams) != true; next = next.Neighbour(right, up))
            reach += width;
        if (next is null)
            reach -= inset;
        else
            next.Unit?.Get<Clay>()?.SetHitEffectDelay(side, clayDelay);
        return unit.Node.Position + new Vector2(width / 2) + new Vector2(right, up) * reach;
    }
}
