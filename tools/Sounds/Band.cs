/*
 * Turns voices into sound in three steps: Midi writes them as the bytes of a MIDI file, fluidsynth
 * plays that file with a sound font into a wave file, and Wave reads the result back. The files
 * live in a temporary folder that is deleted after reading. Shell starts the outside program and
 * turns a failure into an exception; Check uses it too.
 */
using System.Buffers.Binary;
using System.Diagnostics;
using System.Globalization;

namespace BrickVolley.Sounds;

/// <summary>Plays notes with the samples of real instruments.</summary>
static class Band
{
    /// <summary>
    /// Also the ticks per quarter note in the file's header. Together with the tempo of one quarter
    /// per second this makes a tick a millisecond, so the two must change together.
    /// </summary>
    const int ticksPerSecond = 1000;

    /// <summary>
    /// Read once, when the class is first used. The environment variable SOUNDFONT goes before the
    /// usual path.
    /// </summary>
    static string SoundFont { get; } = Environment.GetEnvironmentVariable("SOUNDFONT") ?? "/usr/share/sounds/sf2/FluidR3_GM.sf2";

    internal static Wave Play(IReadOnlyList<Voice> voices, double seconds)
    {
        var folder = Directory.CreateTempSubdirectory("band").FullName;
        var (notes, result) = (Path.Combine(folder, "notes.mid"), Path.Combine(folder, "result.wav"));
        File.WriteAllBytes(notes, Midi(voices, seconds));
        Shell.Run("fluidsynth", "-ni", "-F", result, "-O", "float", "-r", Wave.Rate.ToString(CultureInfo.InvariantCulture), "-g", "0.5",
            "-o", "synth.chorus.active=0", "-o", "synth.polyphony=512", "-o", "synth.reverb.room-size=0.5", "-o", "synth.reverb.damp=0.3",
            "-o", "synth.reverb.width=0.8", "-o", "synth.reverb.level=0.6", SoundFont, notes);
        var wave = Wave.Read(result);
        Directory.Delete(folder, true);
        // The rendered file need not end exactly at the wanted time, so it is cut to it.
        return wave.Cut(0, seconds);
    }

    /// <summary>One track, a tick being a millisecond.</summary>
    static byte[] Midi(IReadOnlyList<Voice> voices, double seconds)
    {
        // Order settles what comes first within one tick: instrument 0, controls 1, note off 2,
        // note on 3, end of track 4. With off before on, a note repeated without a pause is not
        // silenced by the end of the one before it.
        var events = new List<(int Tick, int Order, byte[] Data)>();
        var free = 0;
        foreach (var voice in voices)
        {
            // Channel 9 is the one for drums in General MIDI, and drum voices share it. Other
            // voices take 0 to 8 and then 10 to 15, one each, which is room for 15 of them.
            var channel = voice.Instrument == Instrument.Drums ? 9 : free == 9 ? free = 10 : free;
            if (channel != 9)
            {
                free = channel + 1;
                events.Add((0, 0, [(byte)(0xC0 | channel), (byte)voice.Instrument]));
            }
            // Controls 7, 10 and 91 are volume, pan and reverb. Percentages are scaled to MIDI's
            // range: a pan of -100, 0 or 100 becomes 1, 64 or 127.
            foreach (var (control, value) in new[] { (7, voice.Volume * 127 / 100), (10, 64 + voice.Pan * 63 / 100), (91, voice.Room * 127 / 100) })
                events.Add((0, 1, [(byte)(0xB0 | channel), (byte)control, (byte)value]));
            foreach (var note in voice.Notes.Where(note => note.Start < seconds))
            {
                // Force is held to at least 1, because a note on with velocity 0 counts as a note
                // off.
                events.Add((Tick(note.Start), 3, [(byte)(0x90 | channel), (byte)note.Pitch, (byte)Math.Clamp(note.Force * 127, 1, 127)]));
                // What still sounds at the end would sound for ever, and fill the disk.
                events.Add((Tick(Math.Min(note.Start + note.Length, seconds)), 2, [(byte)(0x80 | channel), (byte)note.Pitch, 0]));
            }
        }
        events.Add((Tick(seconds), 4, [0xFF, 0x2F, 0]));
        // Starts with a wait of 0 and the tempo event: 0x0F4240 is 1,000,000 microseconds for a
        // quarter note.
        var track = new List<byte> { 0, 0xFF, 0x51, 3, 0x0F, 0x42, 0x40 };
        var now = 0;
        foreach (var (tick, _, data) in events.OrderBy(one => one.Tick).ThenBy(one => one.Order))
        {
            // MIDI stores the time since the event before, not the time since the start, which is
            // why the events had to be sorted.
            var wait = tick - now;
            // Writes the wait in groups of seven bits, the highest first, with the top bit set on
            // all but the last. A wait of 500 gives 3 | 128 = 131 and then 500 & 127 = 116, as 3 *
            // 128 + 116 = 500. Empty leading groups are left out.
            for (var shift = 21; shift > 0; shift -= 7)
                if (wait >> shift > 0)
                    track.Add((byte)(wait >> shift & 127 | 128));
            track.Add((byte)(wait & 127));
            track.AddRange(data);
            now = tick;
        }
        // 22 bytes come before the events: 14 for the header chunk and 8 for the name and length
        // of the track. Bytes 8 and 9 stay zero, which is the format for a single track.
        var file = new byte[22 + track.Count];
        "MThd"u8.CopyTo(file);
        BinaryPrimitives.WriteInt32BigEndian(file.AsSpan(4), 6);
        BinaryPrimitives.WriteInt16BigEndian(file.AsSpan(10), 1);
        BinaryPrimitives.WriteInt16BigEndian(file.AsSpan(12), ticksPerSecond);
        "MTrk"u8.CopyTo(file.AsSpan(14));
        BinaryPrimitives.WriteInt32BigEndian(file.AsSpan(18), track.Count);
        track.CopyTo(file, 22);
        return file;
    }

    /// <summary>
    /// Times before the start are moved to 0, since a wait in the file cannot be negative.
    /// </summary>
    static int Tick(double time) => (int)Math.Round(Math.Max(0, time) * ticksPerSecond);
}

/// <summary>
/// Runs a program to its end and throws if it cannot be started or its exit code is not 0, with its
/// error output in the message.
/// </summary>
static class Shell
{
    internal static void Run(string program, params string[] arguments)
    {
        try
        {
            using var running = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;
            // Errors are read at the same time as the output. Reading one after the other could
            // block for ever, once the program fills the pipe that nobody empties.
            var errors = running.StandardError.ReadToEndAsync();
            running.StandardOutput.ReadToEnd();
            running.WaitForExit();
            if (running.ExitCode != 0)
                throw new InvalidOperationException($"{program}: {errors.Result}");
        }
        catch (System.ComponentModel.Win32Exception)
        {
            throw new InvalidOperationException($"\"{program}\" is missing: apt-get install fluidsynth fluid-soundfont-gm vorbis-tools");
        }
    }
}
