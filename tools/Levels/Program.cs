/*
 * Turns the command line into one run over a road of levels: the words choose the road, the range
 * and the team's size, and the switch hands them to the class that does the work. Commands that
 * play or draw chosen levels first print the road's troubles and call Write, whose returned rows
 * replace the chosen ones. The exit code is 0 for done, 1 when troubles were named as the result,
 * and 2 for an unknown command.
 */
using BrickVolley;
using BrickVolley.Levels;

// See docs/levels.md. The first word is the command, then a folder of levels unless it is the main road, then from which
// level to which.
var pictures = Path.Combine(Repository.Folder, "out");
var words = args.ToList();
var command = words.FirstOrDefault();
var folder = words.Find(Road.All.Contains);
var numbers = words.Where(static word => int.TryParse(word, out _)).Select(int.Parse).DefaultIfEmpty(1).ToArray();
// Two numbers are a range and one is a single level: "play 5 9" goes from 5 to 9, "play 5" from 5
// to 5. Plain "play" gets the default 1, which stands in no word, so the end stays open.
var (from, to) = (numbers[0], numbers.Length > 1 || words.Contains(numbers[0].ToString()) ? numbers[^1] : int.MaxValue);
if (words.Find(static word => word.StartsWith("players:")) is { } team)
    Team.Size = int.Parse(team.Split(':')[1]);
var road = new Road(folder ?? LevelMetrix.NORMAL_LEVEL);
// A list such as only:3,7 takes the place of the range when rows are chosen, and counts as naming
// levels.
var only = words.Find(static word => word.StartsWith("only:"))?[5..].Split(',').Select(int.Parse).ToHashSet();
var isNamed = to < int.MaxValue || only is not null;
// Levels that are still being drawn play only when somebody names them.
var chosen = (isNamed ? road.Rows : road.Ready).Where(row => only?.Contains(row.Level) ?? (row.Level >= from && row.Level <= to)).ToList();
Directory.CreateDirectory(pictures);
if (command is "tune" or "stars" or "play" or "shots" or "returns" or "sheet" or "film")
{
    // The returned code is dropped, so these troubles are shown but don't stop the command. Those
    // of level 0 pass whatever the range.
    Name(road.Troubles().Where(trouble => trouble.Level == 0 || only?.Contains(trouble.Level) != false && trouble.Level >= from && trouble.Level <= to));
    chosen = road.Write(chosen);
}
switch (command)
{
    case "make":
        foreach (var name in Road.All)
            new Road(name).Write();
        return Name(Road.All.SelectMany(static name => new Road(name).Troubles()));
    case "check":
        var faults = Checker.Check();
        Console.WriteLine($"On no level: {string.Join(", ", Novelties.Unused())}");
        Console.WriteLine($"{faults.Count} faults");
        return Name(faults);
    case "tune" or "stars":
        // Without named levels, tune takes just the unmeasured ones, while stars goes over the
        // chosen rows again.
        var hopeless = new Tuner(road).Tune(isNamed || command == "stars" ? chosen : [.. road.Unmeasured()], withBalls: command == "tune");
        road.Write(road.Ready);
        return Name(hopeless);
    case "play":
        new Survey(road.Folder, chosen).Show(Path.Combine(pictures, "curve.png"));
        return 0;
    case "shots":
        Directions.Show(road.Folder, chosen);
        return 0;
    case "returns":
        return Name(Returns.Late(road.Folder, chosen));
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
        Console.Error.WriteLine("Say make, check, tune, stars, play, shots, returns, sheet, show, twins or film.");
        return 2;
}

// Prints while it counts, so a lazy sequence is walked only once and its lines appear as they are
// found.
static int Name(IEnumerable<object> troubles)
{
    var count = 0;
    foreach (var trouble in troubles)
    {
        Console.WriteLine(trouble);
        count++;
    }
    return count == 0 ? 0 : 1;
}
