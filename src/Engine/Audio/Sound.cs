using System.Buffers.Binary;
using NVorbis;

namespace BrickVolley.Engine;

/// <summary>A sound file: 16-bit WAV or Ogg Vorbis. Its samples are unpacked beside the game, when first wanted.</summary>
public sealed class Sound
{
    readonly Lazy<Task<short[]>> samples;

    Sound(string name, int rate, int channels, float length, Func<short[]> unpack)
    {
        Name = name;
        Rate = rate;
        Channels = channels;
        Length = length;
        samples = new(() => Task.Run(unpack));
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    internal int Rate { get; }

    internal int Channels { get; }

    internal Task<short[]> Samples => samples.Value;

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

    static Sound ReadOgg(string name, byte[] data)
    {
        using var reader = new VorbisReader(new MemoryStream(data));
        return new Sound(name, reader.SampleRate, reader.Channels, (float)reader.TotalTime.TotalSeconds, () =>
        {
            using var again = new VorbisReader(new MemoryStream(data));
            var result = new short[again.TotalSamples * again.Channels];
            var buffer = new float[again.Channels * 4096];
            var at = 0;
            for (int count; at < result.Length && (count = again.ReadSamples(buffer, 0, buffer.Length)) > 0;)
                for (var i = 0; i < count && at < result.Length; i++)
                    result[at++] = (short)(Math.Clamp(buffer[i], -1, 1) * short.MaxValue);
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
                return new Sound(name, rate, channels, length / 2f / channels / rate, () =>
                {
                    var result = new short[length / 2];
                    Buffer.BlockCopy(data, start, result, 0, result.Length * 2);
                    return result;
                });
            at = start + length + (length & 1);
        }
        throw new FormatException("no samples in the file");
    }
}
