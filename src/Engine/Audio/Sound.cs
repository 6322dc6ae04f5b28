using System.Buffers.Binary;
using System.Runtime.InteropServices;
using NVorbis;

namespace BrickVolley.Engine;

/// <summary>A sound file: 16-bit WAV or Ogg Vorbis. Opening one only reads how long it is; that costs a frame nothing.</summary>
public sealed class Sound
{
    const int piecesPerSecond = 50;

    /// <summary>How far the samples swing in each piece of the sound.</summary>
    float[] peaks = [];

    Sound(string name, int rate, int channels, float length, Func<byte[]> unpack) =>
        (Name, Rate, Channels, Length, Unpack) = (name, rate, channels, length, unpack);

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    internal int Rate { get; }

    internal int Channels { get; }

    /// <summary>Gives the samples, 16 bits each, in turns for either ear. Takes its time.</summary>
    internal Func<byte[]> Unpack { get; }

    /// <summary>From 0 to 1, around a moment.</summary>
    internal float PeakAt(double seconds)
    {
        // The next frame is still to come, and what is heard lies a little behind.
        var at = (int)(seconds * piecesPerSecond);
        var most = 0f;
        for (var i = Math.Max(at - 2, 0); i <= Math.Min(at + 2, peaks.Length - 1); i++)
            most = Math.Max(most, peaks[i]);
        return most;
    }

    /// <summary>Looks through what <see cref="Unpack"/> gave.</summary>
    internal void Measure(byte[] unpacked)
    {
        // One channel comes from the middle, and reaches either ear weaker.
        var scale = (Channels == 1 ? 0.6f : 1) / short.MaxValue;
        var samples = MemoryMarshal.Cast<byte, short>(unpacked);
        var piece = Rate * Channels / piecesPerSecond;
        var found = new float[samples.Length / piece + 1];
        for (var i = 0; i < samples.Length; i++)
            found[i / piece] = Math.Max(found[i / piece], Math.Abs((int)samples[i]) * scale);
        peaks = found;
    }

    internal static Sound? Read(string path)
    {
        if (!File.Exists(path))
            return null;
        var name = Path.GetFileNameWithoutExtension(path);
        var data = File.ReadAllBytes(path);
        return data.AsSpan().StartsWith("OggS"u8) ? ReadOgg(name, data)
            : data.AsSpan().StartsWith("RIFF"u8) ? ReadWave(name, data)
            : throw new FormatException("neither WAV nor Ogg Vorbis");
    }

    /// <summary>The first page tells the form, the last one how many samples there are.</summary>
    static Sound ReadOgg(string name, byte[] data)
    {
        const int form = 28, channelsAt = form + 11, rateAt = form + 12, countAt = 6;
        var last = data.AsSpan().LastIndexOf("OggS"u8);
        if (data.Length < last + countAt + 8 || data.Length < rateAt + 4 || !data.AsSpan(form).StartsWith("\u0001vorbis"u8))
            throw new FormatException("no Vorbis in the file");
        var rate = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(rateAt));
        var count = BinaryPrimitives.ReadInt64LittleEndian(data.AsSpan(last + countAt));
        return new Sound(name, rate, data[channelsAt], count / (float)rate, () =>
        {
            using var reader = new VorbisReader(new MemoryStream(data));
            var result = new byte[reader.TotalSamples * reader.Channels * 2];
            var samples = MemoryMarshal.Cast<byte, short>(result.AsSpan());
            var buffer = new float[reader.Channels * 4096];
            var at = 0;
            for (int read; at < samples.Length && (read = reader.ReadSamples(buffer, 0, buffer.Length)) > 0;)
                for (var i = 0; i < read && at < samples.Length; i++)
                    samples[at++] = (short)(Math.Clamp(buffer[i], -1, 1) * short.MaxValue);
            return result;
        });
    }

    static Sound ReadWave(string name, byte[] data)
    {
        int rate = 0, channels = 0;
        for (var at = 12; at + 8 <= data.Length;)
        {
            var kind = data.AsSpan(at, 4);
            var length = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(at + 4));
            var start = at + 8;
            if (length < 0 || length > data.Length - start)
                throw new FormatException("the file is cut off");
            if (kind.SequenceEqual("fmt "u8))
            {
                channels = BinaryPrimitives.ReadInt16LittleEndian(data.AsSpan(start + 2));
                rate = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(start + 4));
                if (BinaryPrimitives.ReadInt16LittleEndian(data.AsSpan(start)) != 1
                    || BinaryPrimitives.ReadInt16LittleEndian(data.AsSpan(start + 14)) != 16
                    || channels is not (1 or 2) || rate <= 0)
                    throw new FormatException("only 16-bit samples in one or two channels can be played");
            }
            else if (kind.SequenceEqual("data"u8) && rate > 0)
                return new Sound(name, rate, channels, length / 2f / channels / rate, () => data[start..(start + length)]);
            at = start + length + (length & 1);
        }
        throw new FormatException("no samples in the file");
    }
}
