using BrickVolley.Sounds;

// sounds            plays every tune and sound into assets/
// sounds NAME ...   only these
// sounds check      measures what lies in assets/
// sounds mix TUNE   tells how loud each voice of a tune is
// A sound for one ear comes from between the loudspeakers, and is heard so much quieter.
const double fromTheMiddle = 4.5;
var root = AppContext.BaseDirectory;
while (!File.Exists(Path.Combine(root, "BrickVolley.slnx")))
    root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("Run this inside the repository.");
var (music, sounds) = (Path.Combine(root, "assets/Music"), Path.Combine(root, "assets/Sounds"));
if (args is ["check"])
    return Check.Run(music, sounds) ? 0 : 1;

var songs = Path.Combine(root, "tools/Sounds/Songs");
if (args is ["mix", var tune])
{
    foreach (var (name, loudness) in Song.Read(Path.Combine(songs, tune + ".song")).Mix())
        Console.WriteLine($"{name,-12}{loudness,6:0.0}");
    return 0;
}

bool IsWanted(string name) => args.Length == 0 || args.Contains(name);

foreach (var path in Directory.GetFiles(songs, "*.song"))
    if (Path.GetFileNameWithoutExtension(path) is var name && IsWanted(name))
        Save(Song.Read(path).Play().Level(-27, -7), music, name, isMono: false);
foreach (var sound in Effects.All)
    if (IsWanted(sound.Name))
        Save(sound.Make().HighPass(40).LowPass(9000).Trim().Level(sound.Loudness + fromTheMiddle, -2).Fade(0.001, 0.03), sounds, sound.Name, isMono: true);
return Check.Run(music, sounds) ? 0 : 1;

static void Save(Wave wave, string folder, string name, bool isMono)
{
    Directory.CreateDirectory(folder);
    var path = Path.Combine(folder, name + ".ogg");
    var raw = Path.GetTempFileName();
    wave.Write(raw, isMono);
    // The same notes give the same file, so that only what changed is committed.
    Shell.Run("oggenc", "-Q", "-q", "3", "-s", "1", "-o", path, raw);
    File.Delete(raw);
}
