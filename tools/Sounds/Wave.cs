/*
 * Holds sound as two equally long rows of samples, and shapes, measures, reads and writes it. The
 * steps that change a sound return a new Wave and leave their source as it was, so they can be
 * chained. Times are given in seconds and rounded to the nearest sample. Read and Write handle WAV
 * files: Write puts out 16 bits, Read also takes 32-bit floats.
 */
using System.Buffers.Binary;

namespace BrickVolley.Sounds;

/// <summary>Samples for two ears, from -1 to 1.</summary>
sealed class Wave(int length)
{
    internal const int Rate = 44100;

    internal readonly float[] Left = new float[length], Right = new float[length];

    /// <summary>
    /// The argument's type decides: new Wave(2) has two samples, new Wave(2.0) has 88200.
    /// </summary>
    internal Wave(double seconds) : this((int)Math.Round(seconds * Rate)) { }

    internal int Length => Left.Length;

    internal double Seconds => Length / (double)Rate;

    internal IEnumerable<float> All => Left.Concat(Right);

    internal float Peak => All.Max(Math.Abs);

    /// <summary>How loud it is where it sounds: tenths of a second that are almost silent don't count.</summary>
    internal double Loudness
    {
        get
        {
            var parts = new List<double>();
            for (var at = 0; at < Length; at += Rate / 10)
            {
                var sum = 0.0;
                var end = Math.Min(at + Rate / 10, Length);
                for (var i = at; i < end; i++)
                    sum += Left[i] * Left[i] + Right[i] * Right[i];
                // The mean square of both ears, divided by the real count because the last stretch
                // may be shorter.
                parts.Add(sum / 2 / (end - at));
            }
            // These are powers, so a hundredth means 20 decibels below the loudest stretch. Pure
            // silence gives 0, but a wave without samples throws in Average.
            return Math.Sqrt(parts.Where(part => part >= parts.Max() / 100).Average());
        }
    }

    /// <summary>
    /// The floor keeps silence at -180 instead of minus infinity.
    /// </summary>
    internal static double Decibels(double value) => 20 * Math.Log10(Math.Max(value, 1e-9));

    internal static double FromDecibels(double value) => Math.Pow(10, value / 20);

    internal Wave Change(Func<int, float, float> change)
    {
        var result = new Wave(Length);
        for (var i = 0; i < Length; i++)
            (result.Left[i], result.Right[i]) = (change(i, Left[i]), change(i, Right[i]));
        return result;
    }

    internal Wave Gain(double by) => Change((_, value) => (float)(value * by));

    /// <summary>
    /// The result has the full length asked for, with silence where the source has ended; "from"
    /// must not be negative.
    /// </summary>
    internal Wave Cut(double from, double to)
    {
        var result = new Wave(to - from);
        var start = (int)Math.Round(from * Rate);
        for (var i = 0; i < result.Length && start + i < Length; i++)
            (result.Left[i], result.Right[i]) = (Left[start + i], Right[start + i]);
        return result;
    }

    /// <summary>Adds another one on top, from a moment on.</summary>
    internal Wave With(Wave other, double at = 0, double gain = 1)
    {
        var start = (int)Math.Round(at * Rate);
        var result = new Wave(Math.Max(Length, start + other.Length));
        Left.CopyTo(result.Left, 0);
        Right.CopyTo(result.Right, 0);
        for (var i = 0; i < other.Length; i++)
        {
            result.Left[start + i] += (float)(other.Left[i] * gain);
            result.Right[start + i] += (float)(other.Right[i] * gain);
        }
        return result;
    }

    /// <summary>Without what nobody hears at either end.</summary>
    internal Wave Trim()
    {
        // About 0.005 of the peak, held against both ears added together.
        var least = Peak * FromDecibels(-46);
        var heard = Enumerable.Range(0, Length).Where(i => Math.Abs(Left[i]) + Math.Abs(Right[i]) > least);
        // Cut leaves out its end, so one is added to keep the last heard sample. A silent wave has
        // no first one and throws.
        return Cut(heard.First() / (double)Rate, (heard.Last() + 1) / (double)Rate);
    }

    /// <summary>Comes up and dies away without a click.</summary>
    internal Wave Fade(double start, double end) => Change((i, value) =>
    {
        // Without a fade the division by zero is avoided; otherwise the very first sample becomes
        // 0, as the last does below.
        var up = start <= 0 ? 1 : Math.Min(1, i / (start * Rate));
        var down = end <= 0 ? 1 : Math.Min(1, (Length - 1 - i) / (end * Rate));
        return (float)(value * Smooth(up) * Smooth(down));
    });

    /// <summary>
    /// Flat at both ends, so a fade has no kink: 0 gives 0, 0.5 gives 0.5, 1 gives 1.
    /// </summary>
    static double Smooth(double share) => (1 - Math.Cos(share * Math.PI)) / 2;

    internal Wave LowPass(double hertz) => Filter(hertz, false);

    internal Wave HighPass(double hertz) => Filter(hertz, true);

    /// <summary>Two poles, without a hump.</summary>
    Wave Filter(double hertz, bool isHigh)
    {
        var w = Math.Tau * hertz / Rate;
        var (sin, cos) = Math.SinCos(w);
        var alpha = sin / Math.Sqrt(2);
        var edge = isHigh ? 1 + cos : 1 - cos;
        // The third input factor equals b0, which is why the loop adds x2 to the newest sample. A
        // constant input passes the low pass unchanged and comes to 0 in the high pass.
        var (b0, b1, a0, a1, a2) = (edge / 2, isHigh ? -edge : edge, 1 + alpha, -2 * cos, 1 - alpha);
        var result = new Wave(Length);
        foreach (var (from, to) in new[] { (Left, result.Left), (Right, result.Right) })
        {
            // Each ear starts from rest, with its own memory of the last two inputs and outputs.
            double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
            for (var i = 0; i < from.Length; i++)
            {
                var y = (b0 * (from[i] + x2) + b1 * x1 - a1 * y1 - a2 * y2) / a0;
                (x2, x1, y2, y1) = (x1, from[i], y1, y);
                to[i] = (float)y;
            }
        }
        return result;
    }

    /// <summary>As loud as wanted; single peaks are rounded off below the limit.</summary>
    internal Wave Level(double loudness, double limit)
    {
        var gain = FromDecibels(loudness) / Loudness;
        var top = FromDecibels(limit);
        // Quiet samples stay nearly straight, loud ones bend: with a limit of -2, top is 0.794,
        // and a sample raised to 0.794 comes out as 0.605. The wave must not be silent, since the
        // gain divides by its loudness.
        return Change((_, value) => (float)(top * Math.Tanh(value * gain / top)));
    }

    internal static Wave Read(string path)
    {
        var data = File.ReadAllBytes(path);
        bool isFloat = false, isMono = false;
        // Chunks begin after the 12 bytes of the RIFF header. The format has to come before the
        // data, or 16 bits and two channels are assumed.
        for (var at = 12; ;)
        {
            var length = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(at + 4));
            var start = at + 8;
            if (data.AsSpan(at, 4).SequenceEqual("fmt "u8))
                (isFloat, isMono) = (data[start + 14] == 32, data[start + 2] == 1);
            else if (data.AsSpan(at, 4).SequenceEqual("data"u8))
            {
                var size = isFloat ? 4 : 2;
                var step = isMono ? size : size * 2;
                // A size that reads as negative, or reaches past the end, means all that is left
                // of the file.
                length = Math.Min(length < 0 ? int.MaxValue : length, data.Length - start);
                var wave = new Wave(length / step);
                for (var i = 0; i < wave.Length; i++)
                    (wave.Left[i], wave.Right[i]) = (Sample(start + i * step), Sample(start + (i + 1) * step - size));
                return wave;
            }
            // Chunks are padded to an even number of bytes.
            at = start + length + (length & 1);
        }

        float Sample(int at) => isFloat ? BinaryPrimitives.ReadSingleLittleEndian(data.AsSpan(at))
            : BinaryPrimitives.ReadInt16LittleEndian(data.AsSpan(at)) / 32768f;
    }

    internal void Write(string path, bool isMono)
    {
        var channels = isMono ? 1 : 2;
        using var writer = new BinaryWriter(File.Create(path));
        writer.Write("RIFF"u8);
        // 36 is what follows this field besides the samples: 4 for "WAVE", 24 for the format
        // chunk, 8 for the data header.
        writer.Write(36 + Length * channels * 2);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(Rate);
        writer.Write(Rate * channels * 2);
        writer.Write((short)(channels * 2));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(Length * channels * 2);
        for (var i = 0; i < Length; i++)
        {
            if (isMono)
                writer.Write(Short((Left[i] + Right[i]) / 2));
            else
            {
                writer.Write(Short(Left[i]));
                writer.Write(Short(Right[i]));
            }
        }

        // Clamping keeps samples beyond 1 from wrapping round to the other sign.
        static short Short(float value) => (short)Math.Clamp(Math.Round(value * 32767), -32767, 32767);
    }
}
