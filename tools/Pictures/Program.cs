using BrickVolley;
using BrickVolley.Pictures;
using BrickVolley.Tools;

// Opens the game in a real window, goes to each place that is named (or to all) and writes a PNG of it.
// A place that isn't reached is named, and the program then ends with 1.
//   dotnet run --project tools/Pictures -- [PLACE ...] [--size 540x960] [--language de] [--out out/pictures]
var wanted = new List<string>();
var (width, height, language, folder) = (540, 960, "en", Path.Combine(Repository.Folder, "out/pictures"));
for (var i = 0; i < args.Length; i++)
{
    if (args[i] == "--size")
        (width, height) = args[++i].Split('x') is [var w, var h] ? (int.Parse(w), int.Parse(h)) : throw new FormatException("--size 540x960");
    else if (args[i] == "--out")
        folder = args[++i];
    else if (args[i] == "--language")
        language = args[++i];
    else
        wanted.Add(args[i]);
}

if (Repository.RunInVirtualDisplay() is { } code)
    return code;

var places = Place.All.Where(place => wanted.Count == 0 || wanted.Contains(place.Name)).ToList();
if (places.Count < wanted.Count || places.Count == 0)
{
    Console.Error.WriteLine($"The places are: {string.Join(", ", Place.All.Select(place => place.Name))}");
    return 1;
}
Directory.CreateDirectory(folder);
if (places.Count > 1)
{
    var missed = Journeys.Run(places, ["--size", $"{width}x{height}", "--language", language, "--out", folder]);
    Console.WriteLine(missed.Count == 0 ? $"All {places.Count} places were reached" : $"Not reached: {string.Join(", ", missed)}");
    return missed.Count == 0 ? 0 : 1;
}

var settings = new HostSettings
{
    Title = "Brick Volley", Width = width, Height = height,
    AssetFolder = Path.Combine(Repository.Folder, "assets"),
    DataFolder = Directory.CreateTempSubdirectory("pictures").FullName,
};
WindowHost.FrameTime = 1 / 60.0;
var tour = new Tour(places[0], folder);
File.Delete(tour.Picture);
WindowHost.Run(settings, () =>
{
    // A day without season's offers, whatever today is. Places that want one go there.
    var ahead = new DateTime(2021, 4, 7, 10, 0, 0) - DateTime.UtcNow;
    Clock.UtcSource = () => DateTime.UtcNow + ahead;
    DemoScene.Start();
    GameStart.Language = GameLanguage.All.First(known => known.Folder == language).Number;
    World.Root.Add(new Node("Tour", new Hand(folder), tour));
});
Directory.Delete(settings.DataFolder, true);
if (tour.HasArrived && File.Exists(tour.Picture))
    return 0;
Console.Error.WriteLine($"{places[0].Name} was not reached");
return 1;
