/*
 * Compares position with length, so the stream must be seekable.
 */
namespace BrickVolley;

public static class StreamEOF
{
    public static bool EOF(this BinaryReader binaryReader) => binaryReader.BaseStream.Position == binaryReader.BaseStream.Length;
}
