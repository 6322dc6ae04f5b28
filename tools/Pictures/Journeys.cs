using System.Diagnostics;
using BrickVolley.Tools;

namespace BrickVolley.Pictures;

/// <summary>Visits many places, each in a process of its own: what one changes never shows in another's picture.</summary>
static class Journeys
{
    // A busy machine draws far fewer frames a second than the game counts.
    const int Slowness = 5;

    /// <returns>The names of the places that were not reached.</returns>
    internal static IReadOnlyList<string> Run(IReadOnlyList<Place> places, IReadOnlyList<string> options)
    {
        var failed = new bool[places.Count];
        Parallel.For(0, places.Count, new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) },
            i => failed[i] = !Reach(places[i], options));
        return [.. places.Where((_, i) => failed[i]).Select(static place => place.Name)];
    }

    static bool Reach(Place place, IReadOnlyList<string> options)
    {
        using var journey = Process.Start(Repository.Program, [.. Repository.FirstArguments, place.Name, .. options]);
        if (journey.WaitForExit(TimeSpan.FromSeconds(place.Seconds * Slowness)))
            return journey.ExitCode == 0;
        journey.Kill();
        return false;
    }
}
