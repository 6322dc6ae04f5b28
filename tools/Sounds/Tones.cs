namespace BrickVolley.Sounds;

/// <summary>What no instrument plays: pops, air, booms.</summary>
static class Tones
{
    /// <summary>Notes one after another, each ringing on; "." leaves one out, "c5+e5" sounds together.</summary>
    internal static Wave Play(string instrument, string notes, double step = 0.08, double ring = 0.6, double force = 0.7, int room = 35)
    {
        var number = Instrument.Number(instrument);
        var tokens = notes.Split(' ');
        var played = tokens.SelectMany((token, i) => token == "." ? [] : token.Split('+')
            .Select(name => new Note(i * step, ring, Instrument.Pitch(number, name), force))).ToList();
        return Band.Play([new Voice(number, 100, 0, room, played)], (tokens.Length - 1) * step + ring + 0.4).Cut(0, (tokens.Length - 1) * step + ring + 0.4);
    }

    /// <summary>A round tone that glides from one height to another and dies away.</summary>
    internal static Wave Glide(double from, double to, double seconds, double fullness = 0)
    {
        var phase = 0.0;
        var result = new Wave(seconds);
        for (var i = 0; i < result.Length; i++)
        {
            var share = (double)i / result.Length;
            phase += Math.Tau * from * Math.Pow(to / from, share) / Wave.Rate;
            var tone = Math.Sin(phase) + fullness * (Math.Sin(2 * phase) / 2 + Math.Sin(3 * phase) / 3);
            result.Left[i] = result.Right[i] = (float)(tone * 0.3 * Math.Exp(-5 * share) * Math.Min(1, i / (0.002 * Wave.Rate)));
        }
        return result;
    }

    /// <summary>Moving air: noise around a height that changes, loudest at a share of its time.</summary>
    internal static Wave Air(double from, double to, double seconds, double loudest = 0.5)
    {
        var chance = new Random(1);
        var result = new Wave(seconds);
        double low = 0, band = 0;
        for (var i = 0; i < result.Length; i++)
        {
            var share = (double)i / result.Length;
            var f = 2 * Math.Sin(Math.PI * from * Math.Pow(to / from, share) / Wave.Rate);
            low += f * band;
            band += f * (chance.NextDouble() * 2 - 1 - low - 0.7 * band);
            var swell = share < loudest ? share / loudest : (1 - share) / (1 - loudest);
            result.Left[i] = result.Right[i] = (float)(band * 0.25 * swell * swell);
        }
        return result;
    }

    /// <summary>Something soft and heavy lands.</summary>
    internal static Wave Boom(double height, double seconds) =>
        Glide(height * 3, height, seconds, 0.3).With(Air(900, 120, seconds * 0.8, 0.02), 0, 1.4).LowPass(1800);
}
