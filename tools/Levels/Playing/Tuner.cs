namespace BrickVolley.Levels;

/// <summary>Gives levels their balls and the scores for stars, by what the bots reach with them.</summary>
sealed class Tuner(Road road)
{
    readonly Lock turn = new();

    /// <summary>Each level is kept as soon as it is done; those for which nothing was found stay as they were.</summary>
    /// <returns>What is wrong with these, and which of the others keep players waiting.</returns>
    public List<string> Tune(IReadOnlyList<PlanRow> rows, bool withBalls) => [.. Team.Share(rows, (player, row) =>
    {
        try
        {
            if (new Dead(LevelFiles.Read(road.Folder, row.Level)).Reason() is { } reason)
                throw new HopelessException(reason);
            var trial = new Trial(player.Play, road.Folder, row);
            var balls = row.Balls > 0 ? row.Balls : withBalls || road.Measures.Of(row.Level) is not { } known ? trial.FindBalls() : known.Balls;
            var stars = trial.FindStars(balls);
            lock (turn)
            {
                road.Measures.Set(row.Level, new(balls, stars, Measure.MarkOf(LevelFiles.Read(road.Folder, row.Level), row.Pace)));
                road.Measures.Save();
            }
            return trial.Boredom(balls) is not "" and var boredom ? Name(row, boredom) : "";
        }
        catch (HopelessException trouble)
        {
            return Name(row, trouble.Message);
        }
    }).Where(static trouble => trouble != "")];

    string Name(PlanRow row, string trouble) => $"{road.Folder} {row.Level} {row.Picture}: {trouble}";
}
