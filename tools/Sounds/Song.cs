using System.Globalization;

namespace BrickVolley.Sounds;

/// <summary>
/// Music written as text. "tempo" gives beats a minute, "swing" how late the second half of a beat comes, "form" the
/// order of the parts. A line such as "lead = marimba volume 80 pan 10 room 40 from c3" introduces a voice.
/// Below "[A]" stand the part's chords, one a bar, and what each voice plays; a line that is shorter than the part
/// starts over.
/// In a bar, between two strokes, all tokens take the same time: "." is silence, "-" holds on, "[a b]" shares one
/// place, "c4+e4" sounds together, ">" is loud and "~" soft. Numbers are the tones of the bar's chord, counted upwards
/// from the voice's "from"; "r" and "f" are its root and fifth.
/// </summary>
sealed class Song
{
    sealed record Player(string Name, Voice Voice, int From);

    sealed record Part(string[] Chords, Dictionary<string, string[][]> Lines);

    const int beatsInBar = 4;

    readonly List<Player> players = [];
    readonly Dictionary<string, Part> parts = [];
    readonly Random hand = new(1);
    string[] form = [];
    double tempo = 100, swing;

    double Bar => beatsInBar * 60 / tempo;

    double Length => form.Sum(name => parts[name].Chords.Length) * Bar;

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
            else if (words[0] == "swing")
                song.swing = Number(words[1]);
            else if (words[0] == "form")
                song.form = words[1..];
            else if (words[0].StartsWith('['))
                song.parts[words[0][1..^1]] = part = new Part([], []);
            else if (words[1] == "=")
                song.AddPlayer(words);
            else if (words[0] == "chords")
                song.parts[song.parts.Last().Key] = part = new Part(words[1..], part!.Lines);
            else if (song.players.Exists(player => player.Name == words[0]))
                part!.Lines[words[0]] = [.. string.Join(' ', words[1..]).Split('|', StringSplitOptions.RemoveEmptyEntries)
                    .Select(Tokens).Where(tokens => tokens.Length > 0)];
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
        for (var round = 0; round < 3; round++)
            WriteDown(round * Length);
        var all = Band.Play([.. players.Select(player => player.Voice)], 2 * Length + 1);
        var loop = all.Cut(Length, 2 * Length);
        var before = all.Cut(Length - join, Length);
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
            new Voice(Instrument.Number(words[2]), Setting("volume", 80), Setting("pan", 0), Setting("room", 40), []), from));
    }

    void WriteDown(double start)
    {
        foreach (var name in form)
        {
            WriteDown(parts[name], start);
            start += parts[name].Chords.Length * Bar;
        }
    }

    void WriteDown(Part part, double start)
    {
        for (var i = 0; i < part.Chords.Length; i++, start += Bar)
            foreach (var player in players)
                if (part.Lines.TryGetValue(player.Name, out var bars))
                    WriteDown(player, bars[i % bars.Length], new Chord(part.Chords[i]), start, 0, beatsInBar);
    }

    void WriteDown(Player player, string[] tokens, Chord chord, double barStart, double beat, double beats)
    {
        var share = beats / tokens.Length;
        for (var i = 0; i < tokens.Length; i++)
        {
            var at = beat + i * share;
            if (tokens[i] is "." or "-")
                continue;
            if (tokens[i][0] == '[')
            {
                WriteDown(player, Tokens(tokens[i][1..^1]), chord, barStart, at, share);
                continue;
            }
            var end = i + 1;
            while (end < tokens.Length && tokens[end] == "-")
                end++;
            var (from, to) = (Time(at), Time(beat + end * share));
            foreach (var sign in tokens[i].Split('+'))
            {
                var force = sign[0] switch { '>' => 0.85, '~' => 0.45, _ => 0.65 };
                var name = sign.TrimStart('>', '~');
                player.Voice.Notes.Add(new Note(barStart + from + hand.NextDouble() * 0.008, (to - from) * 0.95,
                    chord.Tone(name, player.From) ?? Instrument.Pitch(player.Voice.Instrument, name), force * (0.93 + hand.NextDouble() * 0.14)));
            }
        }
    }

    double Time(double beat)
    {
        var (whole, rest) = (Math.Floor(beat), beat - Math.Floor(beat));
        var middle = 0.5 + swing / 2;
        return (whole + (rest < 0.5 ? rest * 2 * middle : middle + (rest - 0.5) * 2 * (1 - middle))) * 60 / tempo;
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
