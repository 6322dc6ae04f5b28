using BrickVolley.Art;

// art            draw every picture into assets/
// art check      fail on pictures that the game could not use
// art sheet OUT.png [PATTERN] [SCALE] [BACKGROUND]   show the pictures whose path matches, side by side
string root = AppContext.BaseDirectory;
while (!File.Exists(Path.Combine(root, "BrickVolley.slnx")))
    root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("Run this inside the repository.");
string assets = Path.Combine(root, "assets");

switch (args.FirstOrDefault())
{
    case null:
        var seen = new HashSet<string>();
        foreach (var picture in Gallery.All())
        {
            if (!seen.Add(picture.Path))
                throw new InvalidOperationException($"{picture.Path} is drawn twice.");
            string file = Path.Combine(assets, picture.Path + ".svg");
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, picture.ToSvg());
        }
        Console.WriteLine($"{seen.Count} pictures drawn");
        return 0;

    case "check":
        int faults = 0;
        foreach (string file in Inspector.Files(assets))
            foreach (string fault in Inspector.Faults(file))
            {
                Console.WriteLine($"{Path.GetRelativePath(assets, file)}: {fault}");
                faults++;
            }
        Console.WriteLine($"{faults} faults");
        return faults == 0 ? 0 : 1;

    case "sheet":
        ContactSheet.Save(assets, args[1], args.ElementAtOrDefault(2) ?? "",
            float.Parse(args.ElementAtOrDefault(3) ?? "1"), args.ElementAtOrDefault(4) ?? "#4A4BB0");
        return 0;

    default:
        Console.Error.WriteLine("Say nothing, check or sheet.");
        return 2;
}
