/*
 * Checks the byte format of the saves by sending records through SaveWriter and SaveReader without
 * starting a game. Round trips show that contents and shared references survive. The other tests
 * damage or rename parts of a file, either one just written or one from OtherMakers, and expect an
 * exception or a cheap, limited result. Random numbers have fixed seeds, so a failure can be
 * repeated.
 */
using System.Text;

namespace BrickVolley.Tests.Player;

public class SaveFormatTests
{
    [Fact]
    public void Every_member_of_every_record_survives()
    {
        Check<PlayerInfo7>();
        Check<PlayerSettingInfo>();
        Check<PlayerABTestInfo>();

        static void Check<T>() where T : class, ISaved, new()
        {
            // A filled record shows up a member that is not written or read, an empty one how
            // nulls and defaults are handled. The printed forms are compared because the loaded
            // objects are new ones.
            var record = Graph.Filled<T>();
            Assert.Equal(Graph.Print(record), Graph.Print(SaveReader.Read<T>(SaveWriter.Write(record))));
            Assert.Equal(Graph.Print(new T()), Graph.Print(SaveReader.Read<T>(SaveWriter.Write(new T()))));
        }
    }

    [Fact]
    public void The_ball_in_use_stays_an_entry_of_the_owned_balls()
    {
        var record = new PlayerInfo7();
        record.DefaulData();
        record.BuyBall(BallType.LavaBall);
        record.SetCurBall(record.MyBalls[1]);

        var loaded = SaveReader.Read<PlayerInfo7>(SaveWriter.Write(record))!;

        Assert.Same(loaded.MyBalls[1], loaded.CurBall);
        Assert.Same(loaded.MyBalls[0], loaded.LastBall);
    }

    [Fact]
    public void Damage_never_passes_for_a_save()
    {
        var random = new Random(1);
        var file = SaveWriter.Write(Graph.Filled<PlayerInfo7>());
        for (var round = 0; round < 300; round++)
        {
            var flipped = (byte[])file.Clone();
            flipped[random.Next(file.Length)] ^= (byte)(1 << random.Next(8));
            Assert.ThrowsAny<Exception>(() => SaveReader.Read<PlayerInfo7>(flipped));
            // The end is drawn below file.Length, so at least one byte is cut off; an empty file
            // may come up too.
            Assert.ThrowsAny<Exception>(() => SaveReader.Read<PlayerInfo7>(file[..random.Next(file.Length)]));
        }
    }

    /// <summary>It may load with another number in it; but it never takes much time or memory.</summary>
    [Fact]
    public void Damage_in_a_file_of_another_maker_costs_little()
    {
        var random = new Random(1);
        var file = OtherMakers.Read("playerInfo.dat");
        for (var round = 0; round < 2000; round++)
        {
            var damaged = (byte[])file.Clone();
            // Half of the rounds write the largest int, which would ask for a huge array or text
            // wherever it lands on a length. Stopping four bytes early leaves room for the int.
            BitConverter.TryWriteBytes(damaged.AsSpan(random.Next(file.Length - 4)), round % 2 == 0 ? int.MaxValue : random.Next());
            var before = GC.GetAllocatedBytesForCurrentThread();
            // Both an exception and a loaded record are accepted here; only the memory taken by
            // this thread counts.
            _ = Record.Exception(() => SaveReader.Read<PlayerInfo7>(damaged));
            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1_000_000);
        }
    }

    [Fact]
    public void A_short_file_cannot_ask_for_a_huge_array()
    {
        // An array of seven with runs of nothings. A run costs five bytes, however long it says it is.
        var file = OtherMakers.Read("playerInfo.dat");
        byte[] head = [7, 0, 0, 0, 4, 9, .. "LimitData"u8, 2, 0, 0, 0];
        const int entriesLength = 9;
        byte[] many = [0, 0, 0, 0x7f], run = [14, .. many];
        var start = file.AsSpan().IndexOf(head);
        // The count at the front of head gives way to the huge one, and the nine bytes of entries
        // to a single run that claims as many. The rest stays as it was, so the reader meets
        // nothing else wrong before the array.
        byte[] huge = [.. file[..start], .. many, .. head[4..], .. run, .. file[(start + head.Length + entriesLength)..]];

        var before = GC.GetAllocatedBytesForCurrentThread();
        var error = Assert.Throws<InvalidDataException>(() => SaveReader.Read<PlayerInfo7>(huge));
        // The message is compared as well, since an InvalidDataException thrown for some other
        // reason would not prove this check.
        Assert.Equal("it holds an impossible array", error.Message);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1_000_000);
    }

    [Fact]
    public void A_class_in_place_of_another_is_refused()
    {
        var file = Renamed("MyBallData", "SomeThings");
        Assert.Throws<InvalidDataException>(() => SaveReader.Read<PlayerInfo7>(file));
    }

    /// <summary>A newer version may have added it.</summary>
    [Fact]
    public void A_member_that_nobody_reads_may_hold_anything()
    {
        // The replacement also hits longer names that begin with it, such as EventDatas. The list
        // stays empty, while the diamonds are still read.
        var player = SaveReader.Read<PlayerInfo7>(Renamed("EventData", "Processes"))!;
        Assert.Equal((321, 0), (player.Diamond, player.EventDatas.Count));
    }

    static byte[] Renamed(string from, string to)
    {
        var file = OtherMakers.Read("playerInfo.dat");
        int name;
        // Both names must be equally long, as MyBallData and SomeThings are, or the bytes that
        // follow would be overwritten or left over. The new name must not contain the old one, or
        // the loop would not end.
        while ((name = file.AsSpan().IndexOf(Encoding.ASCII.GetBytes(from))) >= 0)
            Encoding.ASCII.GetBytes(to).CopyTo(file.AsSpan(name));
        return file;
    }
}
