namespace BrickVolley.Sounds;

/// <summary>Listens with numbers: loudness, clipping, clicks at the ends, the join of a loop.</summary>
static class Check
{
    internal static bool Run(string music, string sounds)
    {
        var faults = new List<string>();
        Console.WriteLine($"{"",-24}{"seconds",8}{"peak",8}{"loud",8}{"offset",9}{"ends",9}");
        foreach (var folder in new[] { music, sounds })
            foreach (var path in Directory.CreateDirectory(folder).GetFiles("*.ogg").Select(file => file.FullName).Order())
                faults.AddRange(Faults(path, isLoop: folder == music).Select(fault => $"{Path.GetFileName(path)}: {fault}"));
        faults.ForEach(Console.WriteLine);
        return faults.Count == 0;
    }

    static IEnumerable<string> Faults(string path, bool isLoop)
    {
        var wave = Decode(path);
        var peak = Wave.Decibels(wave.Peak);
        var offset = Math.Abs(wave.All.Average());
        // For a loop the step over its join, measured by the steps around it; otherwise how loud it begins and ends.
        var ends = isLoop ? Join(wave) : Math.Max(Ends(wave.Left), Ends(wave.Right));
        Console.WriteLine($"{Path.GetFileNameWithoutExtension(path),-24}{wave.Seconds,8:0.00}{peak,8:0.0}{Wave.Decibels(wave.Loudness),8:0.0}{offset,9:0.00000}{ends,9:0.000}");
        if (peak > -1)
            yield return "clips";
        if (offset > 0.002)
            yield return "lies beside the middle";
        if (ends > (isLoop ? 2 : 0.01))
            yield return isLoop ? "its join can be heard" : "clicks at an end";
    }

    static Wave Decode(string path)
    {
        var raw = Path.GetTempFileName();
        Shell.Run("oggdec", "-Q", "-o", raw, path);
        var wave = Wave.Read(raw);
        File.Delete(raw);
        return wave;
    }

    static float Ends(float[] samples) => Math.Max(Math.Abs(samples[0]), Math.Abs(samples[^1]));

    /// <summary>
    /// How far the first samples lie from where the last ones were heading, in terms of the largest such
    /// surprise in the tenth of a second around.
    /// </summary>
    static double Join(Wave wave)
    {
        var around = Wave.Rate / 20;
        return new[] { wave.Left, wave.Right }.Max(samples =>
        {
            float[] joined = [.. samples[^around..], .. samples[..around]];
            double Surprise(int at) => Math.Abs(joined[at] - 2 * joined[at - 1] + joined[at - 2]);
            var atJoin = Enumerable.Range(around - 1, 4).Max(Surprise);
            var elsewhere = Enumerable.Range(2, joined.Length - 2).Where(at => Math.Abs(at - around) > 8).Max(Surprise);
            return atJoin / elsewhere;
        });
    }
}
