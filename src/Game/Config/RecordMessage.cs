/*
 * Reads protobuf messages without generated classes. A subclass names its members in field order;
 * Read files each value under the member's name, and the subclass's properties fetch it through
 * Number and Text, which learn that name from the compiler.
 */
using System.Runtime.CompilerServices;
using Google.Protobuf;

namespace BrickVolley;

/// <summary>A record of numbers and texts, each of which may be missing.</summary>
/// <param name="members">The members by their field numbers, from 1 on.</param>
public abstract class RecordMessage(params string[] members)
{
    const string KeyMember = "keyId";

    readonly Dictionary<string, object> values = [];

    /// <summary>Fields that this record doesn't know.</summary>
    public UnknownFieldSet? Extensions { get; private set; }

    /// <summary>
    /// Gives -1 for a record that has no keyId member, and 0 for one whose keyId isn't set.
    /// </summary>
    internal int Key => members.Contains(KeyMember) ? Number(KeyMember) : -1;

    public bool ShouldSerialize(string member) => values.ContainsKey(member);

    public void Reset(string member) => values.Remove(member);

    /// <summary>
    /// Adds to what is already there: a field that comes again overwrites the earlier value, and
    /// absent ones keep theirs.
    /// </summary>
    internal void Read(byte[] message)
    {
        using var input = new CodedInputStream(message);
        while (input.ReadTag() is var tag and not 0)
        {
            // Field numbers start at 1 and the array at 0. A number beyond the list gives null,
            // which sends the field to the default case.
            var member = members.ElementAtOrDefault(WireFormat.GetTagFieldNumber(tag) - 1);
            switch (WireFormat.GetTagWireType(tag))
            {
                case WireFormat.WireType.Varint when member is not null:
                    values[member] = input.ReadInt32();
                    break;
                case WireFormat.WireType.LengthDelimited when member is not null:
                    values[member] = input.ReadString();
                    break;
                default:
                    // This also consumes the field, so that the next ReadTag starts at a tag.
                    Extensions = UnknownFieldSet.MergeFieldFrom(Extensions, input);
                    break;
            }
        }
    }

    protected int Number([CallerMemberName] string member = "") => values.GetValueOrDefault(member) is int number ? number : 0;

    protected string Text([CallerMemberName] string member = "") => values.GetValueOrDefault(member) as string ?? "";

    protected void Set(object value, [CallerMemberName] string member = "") => values[member] = value;
}
