using System.Globalization;

namespace BrickVolley.Sounds;

/// <summary>
/// Music written as text. "tempo" gives beats a minute, "beats" how many a bar has (4), "swing" how late the second half
/// of a beat comes, "form" the order of the parts. A line such as "lead = marimba volume 80 pan 10 room 40 from c3"
/// introduces a voice; "early 60" lets a slow instrument begin so many thousandths of a second before its time.
/// Below "[A]" stand the part's chords, one a bar or two as in "C,G", and what each voice plays; a line that is shorter
/// than the part starts over. "[A2] like A" takes over what isn't written anew, "force 70 100" grows from soft to full,
/// and "slow 10" lets the last bar take its time.
/// In a bar, between two strokes, all tokens take the same time: "." is silence, "-" holds on, also from the bar before,
/// "[a b]" shares one place, "c4+e4" sounds together, ">" is loud and "~" soft; "%" is the same bar once more. Numbers
/// are the tones of the chord, counted upwards from the voice's "from"; "r" and "f" are its root and fifth.
/// </summary>
sealed class Song
{
    /// <param name="Early">Seconds: bows and breath need time to be heard.</param>
    sealed record Player(string Name, Voice Voice, int From, double Early)
    {
        /// <summary>How many of its last notes still sound.</summary>
        internal int Held;
    }

    /// <param name="Slow">By how much longer the last beat is.</param>
    sealed record Part(string[] Chords, Dictionary<string, string[][]> Lines, double ForceFrom, double ForceTo, double Slow);

    readonly List<Player> players = [];
    readonly Dictionary<string, Part> parts = [];
    readonly Random hand = new(1);
    string[] form = [];
    double tempo = 100, swing;
    int beatsInBar = 4;

    double Bar => beatsInBar * 60 / tempo;

    double Length => form.Sum(name => LengthOf(parts[name]));

    double LengthOf(Part part) => (part.Chords.Length + part.Slow / 2) * Bar;

    internal static Song Read(string path)
    {
        var song = new Song();
        Part? part = null;
        foreach (var line in File.ReadLines(path))
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || words[0][0] == '#')
                continue;
            if (words[0] == "tempo")
                song.tempo = Number(words[1]);
            else if (words[0] == "beats")
                song.beatsInBar = (int)Number(words[1]);
            else if (words[0] == "swing")
                song.swing = Number(words[1]);
            else if (words[0] == "form")
                song.form = words[1..];
            else if (words[0].StartsWith('['))
                song.parts[words[0][1..^1]] = part = song.NewPart(words);
            else if (words[1] == "=")
                song.AddPlayer(words);
            else if (words[0] == "chords")
                song.parts[song.parts.Last().Key] = part = part! with { Chords = words[1..] };
            else if (song.players.Exists(player => player.Name == words[0]))
                part!.Lines[words[0]] = Bars(string.Join(' ', words[1..]));
            else
                throw new FormatException($"{Path.GetFileName(path)}: nobody is called \"{words[0]}\"");
        }
        return song;
    }

    /// <summary>
    /// Plays it three times and keeps the second, which begins with what still rings of the first. Its last moment
    /// passes over into what came before its beginning, so that it can go on and on.
    /// </summary>
    internal Wave Play()
    {
        const double join = 0.08;
        // In whole samples: what is cut in two places has to meet again.
        var length = Math.Round(Length * Wave.Rate) / Wave.Rate;
        for (var round = 0; round < 3; round++)
            WriteDown(round * length);
        // Filters need a moment to settle, and would click at the join: they come first.
        var all = Band.Play([.. players.Select(player => player.Voice)], 2 * length + 1).HighPass(35).LowPass(11000);
        var loop = all.Cut(length, 2 * length);
        var before = all.Cut(length - join, length);
        var first = loop.Length - before.Length;
        for (var i = 0; i < before.Length; i++)
        {
            var share = (float)i / before.Length;
            loop.Left[first + i] += (before.Left[i] - loop.Left[first + i]) * share;
            loop.Right[first + i] += (before.Right[i] - loop.Right[first + i]) * share;
        }
        return loop;
    }

    /// <summary>How loud each voice is by itself, to balance them.</summary>
    internal IEnumerable<(string Name, double Loudness)> Mix()
    {
        WriteDown(0);
        return players.Select(player => (player.Name, Wave.Decibels(Band.Play([player.Voice], Length).Loudness)));
    }

    void AddPlayer(string[] words)
    {
        int Setting(string name, int otherwise) =>
            Array.IndexOf(words, name) is > 0 and var at ? int.Parse(words[at + 1], CultureInfo.InvariantCulture) : otherwise;
        var from = Array.IndexOf(words, "from") is > 0 and var place ? Note.PitchOf(words[place + 1]) : 60;
        players.Add(new Player(words[0],
            new Voice(Instrument.Number(words[2]), Setting("volume", 80), Setting("pan", 0), Setting("room", 40), []), from,
            Setting("early", 0) / 1000.0));
    }

    Part NewPart(string[] words)
    {
        double Setting(string name, int place, double otherwise) =>
            Array.IndexOf(words, name) is > 0 and var at ? Number(words[at + place]) / 100 : otherwise;
        var like = Array.IndexOf(words, "like") is > 0 and var model ? parts[words[model + 1]] : null;
        return new Part(like?.Chords ?? [], like is null ? [] : new(like.Lines), Setting("force", 1, 1), Setting("force", 2, 1), Setting("slow", 1, 0));
    }

    void WriteDown(double start)
    {
        foreach (var name in form)
        {
            WriteDown(parts[name], start);
            start += LengthOf(parts[name]);
        }
    }

    void WriteDown(Part part, double start)
    {
        for (var i = 0; i < part.Chords.Length; i++, start += Bar)
        {
            // Four bars are a breath: a little louder towards their middle.
            var share = (double)i / part.Chords.Length;
            var force = (part.ForceFrom + (part.ForceTo - part.ForceFrom) * share) * (0.96 + 0.07 * Math.Sin(Math.PI * (i % 4 + 0.5) / 4));
            var bar = new Moment([.. part.Chords[i].Split(',').Select(name => new Chord(name))], start, force, i == part.Chords.Length - 1 ? part.Slow : 0);
            foreach (var player in players)
                if (part.Lines.TryGetValue(player.Name, out var bars) && bars.Length > 0)
                    WriteDown(player, bars[i % bars.Length], bar, 0, beatsInBar);
                else
                    player.Held = 0;
        }
    }

    sealed record Moment(Chord[] Chords, double Start, double Force, double Slow);

    void WriteDown(Player player, string[] tokens, Moment bar, double beat, double beats)
    {
        var share = beats / tokens.Length;
        var notes = player.Voice.Notes;
        for (var i = 0; i < tokens.Length; i++)
        {
            var at = beat + i * share;
            if (tokens[i][0] == '[')
            {
                WriteDown(player, Tokens(tokens[i][1..^1]), bar, at, share);
                continue;
            }
            var end = bar.Start + Time(at + share, bar.Slow);
            if (tokens[i] == ".")
                player.Held = 0;
            else if (tokens[i] == "-")
                for (var held = notes.Count - player.Held; held < notes.Count; held++)
                    notes[held] = notes[held] with { Length = (end - notes[held].Start) * 0.95 };
            else
            {
                var signs = tokens[i].Split('+');
                var chord = bar.Chords[(int)(at / beatsInBar * bar.Chords.Length + 0.001)];
                var start = bar.Start + Time(at, bar.Slow) - player.Early;
                player.Held = signs.Length;
                foreach (var sign in signs)
                {
                    var force = sign[0] switch { '>' => 0.85, '~' => 0.45, _ => 0.65 } * bar.Force * Stress(at);
                    var name = sign.TrimStart('>', '~');
                    notes.Add(new Note(start + (hand.NextDouble() + hand.NextDouble()) * 0.006, (end - start) * 0.95,
                        chord.Tone(name, player.From) ?? Instrument.Pitch(player.Voice.Instrument, name), force * (0.93 + hand.NextDouble() * 0.14)));
                }
            }
        }
    }

    /// <summary>Nobody plays all notes of a bar alike.</summary>
    static double Stress(double beat) => beat < 0.01 ? 1.06 : Math.Abs(beat - Math.Round(beat)) < 0.01 ? 1 : 0.94;

    double Time(double beat, double slow)
    {
        var (whole, rest) = (Math.Floor(beat), beat - Math.Floor(beat));
        var middle = 0.5 + swing / 2;
        return (whole + (rest < 0.5 ? rest * 2 * middle : middle + (rest - 0.5) * 2 * (1 - middle)) + slow * beat * beat / beatsInBar / 2) * 60 / tempo;
    }

    static string[][] Bars(string line)
    {
        var bars = line.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(Tokens).Where(tokens => tokens.Length > 0).ToArray();
        for (var i = 1; i < bars.Length; i++)
            if (bars[i] is ["%"])
                bars[i] = bars[i - 1];
        return bars;
    }

    static string[] Tokens(string bar)
    {
        var found = new List<string>();
        var depth = 0;
        foreach (var word in bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (depth > 0)
                found[^1] += " " + word;
            else
                found.Add(word);
            depth += word.Count(letter => letter == '[') - word.Count(letter => letter == ']');
        }
        return [.. found];
    }

    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
