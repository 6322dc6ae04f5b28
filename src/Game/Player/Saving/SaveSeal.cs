using System.Security.Cryptography;
using System.Text;

namespace BrickVolley;

/// <summary>
/// The last text of a save file, which nothing in it refers to: the hash of all that stands before it.
/// The format itself can't tell a flipped bit from another number of diamonds.
/// </summary>
static class SaveSeal
{
    /// <summary>Letters, and so also bytes.</summary>
    public const int Length = 64;

    public static byte[] Of(ReadOnlySpan<byte> written) => Encoding.ASCII.GetBytes(Convert.ToHexString(SHA256.HashData(written)));

    /// <summary>False for a file that was changed since it was written; a file of other makers has no seal and passes.</summary>
    public static bool Holds(ReadOnlySpan<byte> file)
    {
        const int recordHead = 6, endRecord = 1;
        var start = file.Length - endRecord - Length;
        var hasSeal = start >= recordHead && file[start - recordHead] == (byte)SaveWriter.Record.Text && file[start - 1] == Length;
        return !hasSeal || file[start..^endRecord].SequenceEqual(Of(file[..start]));
    }
}
