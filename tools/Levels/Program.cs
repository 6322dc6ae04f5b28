using BrickVolley;
using BrickVolley.Levels;

// make                    makes all levels that the plan names
// check                   tells which levels break a rule
// tune [FROM [TO]]        plays them to find how many balls they need and what their stars are worth, and makes them anew
// play [FROM [TO]]        plays them and tells who wins how often; draws the curve to /out/curve.png
// sheet [FROM [TO]]       draws them to /out/levels.png
const string folder = LevelMetrix.NORMAL_LEVEL;
const int players = 3;
var measures = new Measures(Path.Combine(Library.Folder, "Plan", folder + ".measures"));
var plan = Plan.Read(Path.Combine(Library.Folder, "Plan", folder + ".txt"));
var (from, to) = (args.Length > 1 ? int.Parse(args[1]) : 1, args.Length > 2 ? int.Parse(args[2]) : args.Length > 1 ? int.Parse(args[1]) : int.MaxValue);
var chosen = plan.Where(row => row.Level >= from && row.Level <= to).ToList();
switch (args.FirstOrDefault())
{
    case "make":
        Make();
        return 0;
    case "check":
        var faults = Checker.Check();
        faults.ForEach(Console.WriteLine);
        Console.WriteLine($"{faults.Count} faults");
        return faults.Count == 0 ? 0 : 1;
    case "tune":
        Make();
        new Tuner(folder, chosen, players).Run(measures);
        measures.Save();
        Make();
        return 0;
    case "play":
        Road.Play(folder, chosen, players).Show();
        return 0;
    case "sheet":
        using (var sheet = new Sheet(chosen.Count > 20 ? 200 : 320))
            sheet.Save([.. chosen.Select(row => LevelFiles.Read(folder, row.Level))], chosen.Count > 20 ? 10 : 5, "/out/levels.png");
        return 0;
    case Team.Join:
        Team.Serve();
        return 0;
    default:
        Console.Error.WriteLine("Say make, check, tune, play or sheet.");
        return 2;
}

void Make()
{
    var maker = new Maker(new Library(), measures);
    foreach (var row in plan)
        LevelFiles.Write(folder, maker.Make(row));
}
