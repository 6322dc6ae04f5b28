using BrickVolley;
using BrickVolley.Levels;

// See docs/levels.md. The first word is the command, then a folder of levels unless it is the main road, then from which
// level to which.
var pictures = Path.Combine(Repository.Folder, "out");
var words = args.ToList();
var command = words.FirstOrDefault();
var folder = words.Find(Road.All.Contains);
var numbers = words.Where(static word => int.TryParse(word, out _)).Select(int.Parse).DefaultIfEmpty(1).ToArray();
var (from, to) = (numbers[0], numbers.Length > 1 || words.Contains(numbers[0].ToString()) ? numbers[^1] : int.MaxValue);
if (words.Find(static word => word.StartsWith("players:")) is { } team)
    Team.Size = int.Parse(team.Split(':')[1]);
var road = new Road(folder ?? LevelMetrix.NORMAL_LEVEL);
var only = words.Find(static word => word.StartsWith("only:"))?[5..].Split(',').Select(int.Parse).ToHashSet();
var chosen = road.Rows.Where(row => only?.Contains(row.Level) ?? (row.Level >= from && row.Level <= to)).ToList();
Directory.CreateDirectory(pictures);
switch (command)
{
    case "make":
        foreach (var name in Road.All)
            new Road(name).Write();
        return 0;
    case "check":
        var faults = Checker.Check();
        faults.ForEach(Console.WriteLine);
        Console.WriteLine($"{faults.Count} faults");
        return faults.Count == 0 ? 0 : 1;
    case "tune" or "stars":
        road.Write();
        var troubles = new Tuner(road).Tune(to < int.MaxValue || only is not null || command == "stars" ? chosen : [.. road.Unmeasured()], withBalls: command == "tune");
        road.Write();
        troubles.ForEach(Console.WriteLine);
        return troubles.Count == 0 ? 0 : 1;
    case "play":
        road.Write();
        new Survey(road.Folder, chosen).Show(Path.Combine(pictures, "curve.png"));
        return 0;
    case "shots":
        road.Write();
        Directions.Show(road.Folder, chosen);
        return 0;
    case "sheet":
        Sheet.Save([.. chosen.Select(row => (LevelFiles.Read(road.Folder, row.Level), $"{row.Level} {row.Picture}{(row.IsFiller ? " (filler)" : "")}"))], Path.Combine(pictures, "levels.png"));
        return 0;
    case "film":
        Film.Save(road.Folder, chosen, Skill.All.Append(Skill.Straight).FirstOrDefault(skill => words.Contains(skill.Name)) ?? Skill.Decent, pictures);
        return 0;
    case "show":
        Sheet.Save([.. new Library().Preview(words[1..])], Path.Combine(pictures, "show.png"));
        return 0;
    case "twins":
        Sheet.Save([.. new Neighbours(LevelFiles.ReadAll(road.Folder)).Pairs(from, to)], 10, Path.Combine(pictures, "twins.png"));
        return 0;
    case Team.Join:
        Team.Serve();
        return 0;
    default:
        Console.Error.WriteLine("Say make, check, tune, stars, play, shots, sheet, show, twins or film.");
        return 2;
}
