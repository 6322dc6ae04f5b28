namespace BrickVolley.Levels;

/// <summary>How near levels are to each other.</summary>
sealed class Neighbours(List<LevelData> levels)
{
    const int mostPairs = 50;

    /// <summary>Nearer ones seem to be the same level.</summary>
    const float least = 0.12f;

    readonly Likeness[] looks = [.. levels.AsParallel().AsOrdered().Select(static level => new Likeness(level))];

    /// <summary>The most similar one among some, and how far away it is: 1 when there is none.</summary>
    public (float Distance, LevelData? Level) Nearest(LevelData level, Func<LevelData, bool> isMeant)
    {
        var own = looks[levels.IndexOf(level)];
        return levels.Zip(looks).Where(other => other.First != level && isMeant(other.First))
            .Select(other => (own.From(other.Second), (LevelData?)other.First)).DefaultIfEmpty((1, null)).MinBy(static other => other.Item1);
    }

    public IEnumerable<Fault> Check(string folder) =>
        from level in levels
        let number = level.levelConfig.Number
        let twin = Nearest(level, other => other.levelConfig.Number < number)
        where twin.Distance < least
        select new Fault(folder, number, -1, $"looks like level {twin.Level!.levelConfig.Number}");

    /// <summary>The nearest pairs with a level of that stretch, side by side.</summary>
    public IEnumerable<Still> Pairs(int from, int to)
    {
        var pairs =
            from second in Enumerable.Range(0, levels.Count)
            from first in Enumerable.Range(0, second)
            where IsOn(first) || IsOn(second)
            let distance = looks[first].From(looks[second])
            orderby distance
            select (Still[])[new(levels[first], $"{Number(first)}"), new(levels[second], $"{Number(second)}   distance {distance:0.00}")];
        return pairs.Take(mostPairs).SelectMany(static pair => pair);

        bool IsOn(int at) => Number(at) >= from && Number(at) <= to;

        int Number(int at) => levels[at].levelConfig.Number;
    }
}
