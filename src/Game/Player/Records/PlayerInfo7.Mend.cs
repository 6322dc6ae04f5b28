/*
 * Brings a record that FromJson or TakeOver has just filled back within the game's rules: numbers
 * into range, lists and arrays to their fixed lengths. The ball list is put right before the balls
 * in use, since Entry looks these up in it by type and gives null for one that isn't there.
 */
namespace BrickVolley;

public sealed partial class PlayerInfo7
{
    const int leastSpMax = 5;
    const int mostBonusBalls = 1000;
    const int propKinds = (int)EPropType.Resurrection + 1;

    /// <summary>Makes what was read something that the game can go on with, whoever wrote it.</summary>
    public void Mend()
    {
        CurrentLevelNum = Math.Max(1, CurrentLevelNum);
        (Diamond, TotalDiamond, Gold) = (Math.Max(0, Diamond), Math.Max(0, TotalDiamond), Math.Max(0, Gold));
        mSpMax = Math.Max(leastSpMax, mSpMax);
        PigBankLv = Math.Min(PigBankLv, ConstantConfig.PIGBANK_COIN_ZONE.Count / 3);
        RoundAddBallNum = Math.Clamp(RoundAddBallNum, 0, ConstValue.RoundAddBallNum);
        // A null grant fails the pattern too, so it goes as well.
        AddBallLimitDatas.RemoveAll(static grant => grant is not { num: >= 0 and <= mostBonusBalls });

        PropNums = Props(PropNums, -1);
        PropUseCounts = Props(PropUseCounts, 0);
        DailyActiveTarDatas = Sized(DailyActiveTarDatas, 7);
        DailyActiveChangeValue = Sized(DailyActiveChangeValue, 7);

        // When a lent ball is due, there must be one to go back to.
        if (MyBalls is not [{ time: 0 }, ..])
        {
            // A normal ball further back, or one with a time, would otherwise be in the list
            // twice.
            MyBalls.RemoveAll(ball => ball.ballType == BallType.NormalBall);
            MyBalls.Insert(0, new MyBallData { ballType = BallType.NormalBall });
        }
        (mCurBall, LastBall) = (Entry(mCurBall), Entry(LastBall));
    }

    internal static T[] Sized<T>(T[] had, int length)
    {
        // Null counts as empty. Resizing replaces only the local reference, so callers must assign
        // the result.
        Array.Resize(ref had, length);
        return had;
    }

    /// <summary>
    /// Padding comes before the cut: a short list is filled up with `missing`, a long one loses its
    /// tail.
    /// </summary>
    static List<int> Props(List<int> had, int missing) =>
        [.. had.Concat(Enumerable.Repeat(missing, propKinds)).Take(propKinds)];
}
