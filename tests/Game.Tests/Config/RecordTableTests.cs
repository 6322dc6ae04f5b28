/*
 * Checks how a binary table of protobuf records is loaded, searched and refused when damaged. The
 * helpers build the input from the inside out: Write encodes one field, Message joins fields to a
 * record, FileOf adds the count and lengths, and Read loads the result into a table called names.
 * No table file is needed, since the last test registers its bytes as an asset.
 */
using Google.Protobuf;

namespace BrickVolley.Tests.Config;

public class RecordTableTests
{
    [Fact]
    public void Records_are_found_by_their_place_and_by_their_key()
    {
        // The first two records share key 7, the third has a negative key, and the last has key
        // -1, no name and a field 9 that the record type does not know.
        var table = Read<UserNameCfg>(
            Message(output => Write(output, 1, 7), output => Write(output, 3, "Ann")),
            Message(output => Write(output, 1, 7), output => Write(output, 3, "Bea")),
            Message(output => Write(output, 1, -2), output => Write(output, 3, "Zoë")),
            Message(output => Write(output, 1, -1), output => Write(output, 9, "from a later version")));

        Assert.Equal(["Ann", "Bea", "Zoë", ""], table.lstItems.Select(record => record.szName));
        // Keys are searched as ulong, so -2 must be cast unchecked to the same 64 bits. For the
        // doubled key 7 the first record wins.
        Assert.Equal((4, "Ann", "Zoë"), (table.Count, table.FindRecord(7)!.szName, table.FindRecord(unchecked((ulong)-2))!.szName));
        // The record with key -1 counts and can be reached by its place, but not by its key.
        Assert.Equal((false, null, false), (table.ContainsKey(-1), table.FindRecord(8), table.ContainsKey(8)));
        Assert.Equal((null, true), (table.GetRecord(0).Extensions, table.GetRecord(3).Extensions is not null));
    }

    [Fact]
    public void Members_can_be_missing()
    {
        var text = Read<LocalCfg>(Message(output => Write(output, 4, "Hello"), output => Write(output, 17, "สวัสดี"))).GetRecord(0);
        Assert.Equal((0, "", "Hello", "สวัสดี"), (text.keyId, text.szKey, text.szEn, text.szTh));
        // ShouldSerialize tells whether a member was set, not whether it differs from its default:
        // keyId reads 0 in both states, yet assigning 0 below turns the answer to true. Reset goes
        // the other way.
        Assert.Equal((false, true), (text.ShouldSerialize(nameof(text.keyId)), text.ShouldSerialize(nameof(text.szEn))));

        text.keyId = 0;
        text.Reset(nameof(text.szEn));
        Assert.Equal((true, false, ""), (text.ShouldSerialize(nameof(text.keyId)), text.ShouldSerialize(nameof(text.szEn)), text.szEn));
    }

    [Fact]
    public void An_empty_table_has_no_records() => Assert.Equal(0, Read<LocalCfg>().Count);

    /// <summary>
    /// The count takes two bytes, and the first record two for its length and two for its content,
    /// so the second starts at byte 6. The error names the start of the damaged record, not the
    /// byte where reading stopped.
    /// </summary>
    [Theory]
    [InlineData("", "record 1 at byte 0")]
    [InlineData("02 00 02 00 08 05", "record 2 at byte 6")]
    [InlineData("02 00 02 00 08 05 04", "record 2 at byte 6")]
    [InlineData("02 00 02 00 08 05 04 00 08 06", "record 2 at byte 6")]
    [InlineData("02 00 02 00 08 05 02 00 1A 09", "record 2 at byte 6")]
    [InlineData("02 00 02 00 08 05 02 00 0F 09", "record 2 at byte 6")]
    [InlineData("02 00 02 00 08 05 02 00 00 00", "record 2 at byte 6")]
    public void A_damaged_table_is_left_out_whole(string bytes, string place)
    {
        // The table already holds key 7 when the damaged bytes arrive. Afterwards it must still
        // have just that record, without key 5 from the intact first record of the bad file.
        var table = Read<UserNameCfg>(Message(output => Write(output, 1, 7)));
        var errors = new List<string>();
        void Hear(LogEntry entry) => errors.Add(entry.Message);
        Log.Written += Hear;
        try
        {
            table.LoadBin(Convert.FromHexString(bytes.Replace(" ", "")));
        }
        finally
        {
            // The log event is static, so a handler left on it would go on hearing errors from
            // other tests.
            Log.Written -= Hear;
        }
        Assert.Equal((1, false), (table.Count, table.ContainsKey(5)));
        Assert.StartsWith($"Assets/Tables/names.bytes is damaged and left out: {place}:", Assert.Single(errors));
    }

    [Fact]
    public void Tables_are_loaded_by_name()
    {
        // Must come before the asset is added, because it shows that an unknown name gives null.
        Assert.Null(AGame_RecordTable<UserNameCfg>.LoadTableSyn("players"));
        Assets.Add("Assets/Tables/players.bytes", typeof(byte[]), () => FileOf(Message(output => Write(output, 1, 7))));
        Assert.True(AGame_RecordTable<UserNameCfg>.LoadTableSyn("players")!.ContainsKey(7));
        Assert.True(AGame_RecordTable<UserNameCfg>.LoadTable("players").ContainsKey(7));
    }

    static AGame_RecordTable<T> Read<T>(params byte[][] messages) where T : RecordMessage, new()
    {
        var table = new AGame_RecordTable<T>("names");
        table.LoadBin(FileOf(messages));
        return table;
    }

    /// <summary>
    /// Writes the number of records and then each record after its length, both as two-byte
    /// numbers, so neither may exceed 65535.
    /// </summary>
    static byte[] FileOf(params byte[][] messages)
    {
        var file = new MemoryStream();
        var output = new BinaryWriter(file);
        output.Write((ushort)messages.Length);
        foreach (var message in messages)
        {
            output.Write((ushort)message.Length);
            output.Write(message);
        }
        return file.ToArray();
    }

    static byte[] Message(params Action<CodedOutputStream>[] fields)
    {
        var message = new MemoryStream();
        // The coded stream buffers its output, so it has to be disposed of before the bytes are
        // taken. That closes the memory stream too, but ToArray still works on a closed one.
        using (var output = new CodedOutputStream(message))
            foreach (var field in fields)
                field(output);
        return message.ToArray();
    }

    static void Write(CodedOutputStream output, int field, int value)
    {
        // WriteInt32 extends a negative number to 64 bits, which is why the key -2 is found again
        // as a ulong.
        output.WriteTag(field, WireFormat.WireType.Varint);
        output.WriteInt32(value);
    }

    static void Write(CodedOutputStream output, int field, string value)
    {
        output.WriteTag(field, WireFormat.WireType.LengthDelimited);
        output.WriteString(value);
    }
}
