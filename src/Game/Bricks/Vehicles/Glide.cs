namespace BrickVolley;

/// <summary>
/// Takes a brick to other cells while the player may already aim. The grid has it there at once, so that nothing else
/// goes there; one sees it glide, and the rows wait for it.
/// </summary>
public sealed class Glide : Component
{
    Motion? motion;

    CellUnit unit => field ??= Node.Need<CellUnit>();

    public void To(GridCell cell, float seconds, Ease ease = Ease.InOutSine, Action? then = null)
    {
        var from = Node.Position;
        unit.MyGrid.PlaceUnit(unit, cell, false);
        LevelManager.Instance.SetIndex(unit);
        BattleBase.Running?.LetDrive(seconds);
        Move(share => Vector2.Lerp(from, cell.Node.Position, ease.At(share)), seconds, then);
    }

    /// <summary>Any other way. The next volley waits for it.</summary>
    /// <param name="way">The place for each share of the time.</param>
    public void Along(Func<float, Vector2> way, float seconds, Action? then = null)
    {
        BattleBase.Running?.WaitCounterPlusThenMinus(seconds);
        Move(way, seconds, then);
    }

    void Move(Func<float, Vector2> way, float seconds, Action? then)
    {
        motion?.Stop();
        motion = Tween.Run(0, 1, seconds, share =>
        {
            Node.Position = way(share);
            // Beams of a volley that has begun meanwhile found it elsewhere.
            LevelManager.Instance.ClearDic();
        }, Node).With(Ease.Linear).Then(() =>
        {
            BattleBase.Running?.NoticePositonChange();
            then?.Invoke();
        });
    }

    /// <summary>In a bow, slower at both ends.</summary>
    public static Vector2 Leap(Vector2 from, Vector2 to, float height, float share) =>
        Vector2.Lerp(from, to, Ease.InOutSine.At(share)) + new Vector2(0, height * MathF.Sin(MathF.PI * share));

    /// <summary>Message: it was destroyed on its way, and will stand elsewhere.</summary>
    void RecyleInPool() => motion?.Stop();
}
