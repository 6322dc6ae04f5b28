namespace BrickVolley.Tests.Player;

public class SaveFormatTests
{
    [Fact]
    public void EveryMemberOfEveryRecordSurvives()
    {
        Check<PlayerInfo7>();
        Check<PlayerSettingInfo>();
        Check<PlayerABTestInfo>();

        static void Check<T>() where T : class, ISaved, new()
        {
            var record = Graph.Filled<T>();
            Assert.Equal(Graph.Print(record), Graph.Print(SaveReader.Read<T>(SaveWriter.Write(record))));
            Assert.Equal(Graph.Print(new T()), Graph.Print(SaveReader.Read<T>(SaveWriter.Write(new T()))));
        }
    }

    [Fact]
    public void TheBallInUseStaysAnEntryOfTheOwnedBalls()
    {
        var record = new PlayerInfo7();
        record.DefaulData();
        record.BuyBall(BallType.LavaBall);
        record.SetCurBall(record.MyBalls[1]);

        var loaded = SaveReader.Read<PlayerInfo7>(SaveWriter.Write(record))!;

        Assert.Same(loaded.MyBalls[1], loaded.CurBall);
        Assert.Same(loaded.MyBalls[0], loaded.LastBall);
    }
}
