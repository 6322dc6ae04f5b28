using System.Text;

namespace BrickVolley;

public static class EncodingUtil
{
    /// <summary>Without a mark at the start.</summary>
    public static Encoding UTF8 { get; } = new UTF8Encoding(false);
}
