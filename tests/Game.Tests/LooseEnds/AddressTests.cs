using System.Reflection;
using System.Text.RegularExpressions;

namespace BrickVolley.Tests.LooseEnds;

/// <summary>
/// What isn't there is only missed by the player, so everything that code, tables and templates name is looked up here.
/// TextsTests does the same for texts.
/// </summary>
public partial class AddressTests : GameTest
{
    /// <summary>All that can be loaded. Pictures are drawings, whatever their addresses end in.</summary>
    static readonly string[] addresses =
    [
        .. Assets.Addresses.Where(address => !address.StartsWith("Test/")),
        .. from file in Directory.GetFiles(Repository.Assets, "*", SearchOption.AllDirectories)
           let path = Path.GetRelativePath(Repository.Assets, file).Replace('\\', '/')
           let address = path.StartsWith("Resources/") ? path["Resources/".Length..] : "Assets/" + path
           select address.Replace(".svg", ".png"),
    ];

    readonly List<string> dead = [];
    int count;

    [Fact]
    public void EveryPictureAndTemplateIsThere()
    {
        Check(TableAddresses.All(), Leads);
        // The tables' own names lack their folders.
        Check(SourceCode.Find(FileName()).Where(named => !named.By.EndsWith("Config.cs")), Leads);
        Check(SourceCode.Find(ArtName()), name => Leads($"Assets/Art/{name}{(name[^1] == '_' ? "{}" : "")}.png"));
        Check(SourceCode.Find(FolderName()), folder => addresses.Any(address => address.StartsWith(folder)));
        AssertAllThere(400);
    }

    [Fact]
    public void EverySoundAndEffectIsThere()
    {
        var load = TaskletController.DoTasklet(EffectDataBase.LoadEffect())!;
        Assert.True(Host.RunUntil(() => load.IsDone));
        Check(SourceCode.Find(SoundKey()), key => Assets.Find<Sound>(string.Format(GameSoundManager.SoundPath, key)) is not null);
        Check(SourceCode.Find(MusicKey()), key => Assets.Find<Sound>(string.Format(GameSoundManager.MusicPath, key)) is not null);
        Check(SourceCode.Find(BulletKey()), key => Assets.Find<Node>(string.Format(GameEffectManager.BulletPath, key)) is not null);
        Check(SourceCode.Find(EffectKey()).Concat(EffectsInTemplates()), EffectDataBase.HasEffectLoaded);
        AssertAllThere(200);
    }

    void Check(IEnumerable<(string Name, string By)> named, Func<string, bool> isThere)
    {
        foreach (var (name, by) in named.Distinct())
        {
            count++;
            if (!isThere(name))
                dead.Add($"{by} names \"{name}\", which leads nowhere");
        }
    }

    /// <param name="least">A search that finds next to nothing is broken itself.</param>
    void AssertAllThere(int least)
    {
        Faults.AssertNone(dead);
        Assert.True(count >= least, $"Only {count} names found");
        Assert.Empty(Errors);
    }

    /// <summary>Whatever code puts into the holes of a name or before it, something has to fit.</summary>
    static bool Leads(string name)
    {
        name = name.Replace(".jpg", ".png");
        var isWhole = name.StartsWith("Assets/") || name.StartsWith("Sprites/");
        if (isWhole && !name.Contains('{'))
            return addresses.Contains(name);
        var wanted = new Regex($"{(isWhole ? "^" : char.IsLetter(name[0]) ? "[/_]" : "")}{Hole().Replace(Regex.Escape(name), ".+")}$");
        return addresses.Any(wanted.IsMatch);
    }

    /// <summary>Texts in components that name effects; a colour in them stands for all five.</summary>
    static IEnumerable<(string Key, string By)> EffectsInTemplates() =>
        from address in Assets.Addresses.Where(address => address.StartsWith("Assets/")).ToArray()
        from node in Assets.Find<Node>(address)?.Tree() ?? []
        from component in node.Components
        where component is not (EffectUnit or PoolAble)
        from text in component is BallExplosion ball ? ball.explosionList.Select(row => row.explosion)
            : component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
                .Where(field => field.FieldType == typeof(string)).Select(field => (string?)field.GetValue(component))
        where text?.EndsWith("_fx") == true
        from tone in Fx.Candy
        select (Fx.Candy.Aggregate(text, (name, other) => name.Replace(other.Name, tone.Name)), address);

    [GeneratedRegex("""["]((?:[^"\n{]|\{[^}\n]*\})*\.(?:png|jpg|prefab|skeleton|asset|ttf|ogg))["]""")]
    private static partial Regex FileName();

    /// <summary>Below the art folder.</summary>
    [GeneratedRegex("""["]((?:Balls|Bricks|Events|Field|Guide|Road|Scenes|SeasonPass|Shop|Sparks|Survival|Ui)/[a-z][^"\n]*)["]""")]
    private static partial Regex ArtName();

    [GeneratedRegex("""["](Assets/[^"\n{]+/)["]""")]
    private static partial Regex FolderName();

    [GeneratedRegex(@"\\\{[^}]*\}")]
    private static partial Regex Hole();

    [GeneratedRegex("""playSound\w*\("(\w+)"|"(?<1>sound_\w+)"|"(?<1>bunny_win)"  """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex SoundKey();

    [GeneratedRegex("""(?:playMusic|randomLoopMusic)\("(\w+)"|startKey\s=\s"(?<1>\w+)" """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex MusicKey();

    /// <summary>The ball table's display effects are parts of its show templates.</summary>
    [GeneratedRegex("""(?<!\$|fxPrefab\s=\s)"(\w+_fx)"|Effect\w*\("(?<1>\w+)" """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex EffectKey();

    [GeneratedRegex("""(?:Shoot|TakeBullet)\("(\w+)"|"(?<1>\w+_bullet)" """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex BulletKey();
}
