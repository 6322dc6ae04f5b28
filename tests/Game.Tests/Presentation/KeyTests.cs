/*
 * Searches the game's source text with regular expressions, and the components of asset templates
 * by reflection, for keys of sounds, music, effects and bullets, and looks each one up among the
 * assets. A second test plays effects one by one for their listed time and notes those whose
 * one-shot particles or animators are still running. Both tests gather their failures in a list
 * and assert at the end, so that one run names them together. Both ask the effect database, which
 * the constructor has to load first.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace BrickVolley.Tests;

/// <summary>A sound or effect that isn't there is only missed by the player, so every key in use is looked up here.</summary>
public partial class KeyTests : GameTest
{
    /// <summary>How long an effect shows when it isn't the usual two seconds.</summary>
    static readonly Dictionary<string, float> times = new()
    {
        ["Logo_fx"] = 3, ["38_WaterMelon_break_fx"] = 0.7f, ["18_Toas_trail_fx"] = 1, ["30_Lighting_bullet_fx"] = 1, ["hammer_fx"] = 2.1f,
        ["Battlepage_timeback_fx"] = 0.7f, ["repeatwin_openshow_fx"] = 1.1f, ["PaidItem_diamonds_fx"] = 2.25f, ["PaidItemfx"] = 0.95f,
        ["UI_trail_medal_fx"] = 1.3f, ["BallBagPanel_getnew_normal_fx"] = 0.8f, ["BallBagPanel_getnew_legendary_fx"] = 0.8f,
        ["UI_default_trail_stars_fx"] = 1, ["rocketNoticeFx"] = 1.5f,
    };

    /// <summary>
    /// xUnit builds a new instance for each test, so this load comes before both of them. It is a
    /// tasklet, and the host is run until it reports that it is done.
    /// </summary>
    public KeyTests()
    {
        var load = TaskletController.DoTasklet(EffectDataBase.LoadEffect())!;
        Assert.True(Host.RunUntil(() => load.IsDone));
    }

    [Fact]
    public void EveryKeyLeadsSomewhere()
    {
        var dead = new List<string>();
        var count = 0;
        // Counts a key whether it is found or not, since the total is checked at the end as well.
        void Check(string place, string key, bool isThere)
        {
            count++;
            if (!isThere)
                dead.Add($"{place}: \"{key}\"");
        }

        // The source is read as text, so only keys written out as literals are met; a name put
        // together at run time passes unseen.
        foreach (var path in Directory.GetFiles(Path.Combine(Repository.Folder, "src/Game"), "*.cs", SearchOption.AllDirectories))
        {
            var text = File.ReadAllText(path);
            var place = Path.GetFileName(path);
            foreach (Match match in SoundKey().Matches(text))
                Check(place, match.Groups[1].Value, Assets.Find<Sound>(string.Format(GameSoundManager.SoundPath, match.Groups[1].Value)) is not null);
            foreach (Match match in MusicKey().Matches(text))
                Check(place, match.Groups[1].Value, Assets.Find<Sound>(string.Format(GameSoundManager.MusicPath, match.Groups[1].Value)) is not null);
            // The pattern's lookbehind passes over a literal with $ before it and one assigned to
            // fxPrefab. A call such as PlayEffectGet("hammer_fx") is caught by its name, and there
            // the key needs no _fx ending.
            foreach (Match match in EffectKey().Matches(text))
                Check(place, match.Groups[1].Value, EffectDataBase.HasEffectLoaded(match.Groups[1].Value));
            foreach (Match match in BulletKey().Matches(text))
                Check(place, match.Groups[1].Value, Assets.Find<Node>(string.Format(GameEffectManager.BulletPath, match.Groups[1].Value)) is not null);
        }
        // An address that yields no Node gives null, for which KeysIn returns nothing.
        foreach (var address in Assets.Addresses.Where(address => address.StartsWith("Assets/")))
            foreach (var key in KeysIn(Assets.Find<Node>(address)))
                Check(address, key, EffectDataBase.HasEffectLoaded(key));

        Assert.Empty(dead.Distinct());
        // Without this, patterns that no longer match anything would leave the list of dead keys
        // empty and let the test pass.
        Assert.True(count > 30);
        Assert.Empty(Errors);
    }

    [Fact]
    public void EveryEffectIsOverInItsTime()
    {
        var late = new List<string>();
        foreach (var address in Assets.AddressesOf(EffectDataBase.Label))
        {
            var key = Path.GetFileNameWithoutExtension(address);
            if (key == "warningfx" || EffectDataBase.GetEffect(key)!.Get<CollectTrail>() is not null)
                continue;
            var effect = GameEffectManager.instance.PlayEffectGet(key, default, 9)!;
            if (key == "Logo_fx")
                effect.Need<Animator>().SetTrigger("active");
            // A key missing from the table gets 2 seconds, while hammer_fx gets 2.1.
            Host.Run(times.GetValueOrDefault(key, 2));
            // What loops follows its effect wherever code moves it.
            if (effect.GetAllBelow<Particles>().Exists(particles => particles is { IsLooping: false, IsPlaying: true }) || effect.GetAllBelow<Animator>().Exists(animator => !animator.IsOver))
                late.Add(key);
            ObjPoolManager.Instance.Recyle(effect);
        }
        Assert.Empty(late);
        Assert.Empty(Errors);
    }

    /// <summary>Texts in the template's components that name effects; a colour in them stands for all five.</summary>
    static IEnumerable<string> KeysIn(Node? template) =>
        from node in template?.Tree() ?? []
        from component in node.Components
        where component is not (EffectUnit or PoolAble)
        from text in component is BallExplosion ball ? ball.explosionList.Select(row => row.explosion)
            : component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
                .Where(field => field.FieldType == typeof(string)).Select(field => (string?)field.GetValue(component))
        where text?.EndsWith("_fx") == true
        from key in Fx.Candy.Select(tone => Fx.Candy.Aggregate(text, (name, other) => name.Replace(other.Name, tone.Name))).Distinct()
        select key;

    /// <summary>
    /// Each alternative captures into group 1, by position or as (?&lt;1&gt;...), so callers read
    /// one group whichever matched. Blanks in the pattern are ignored, which lets the last ones
    /// keep its closing quote apart from the raw string's end.
    /// </summary>
    [GeneratedRegex("""playSound\w*\("(\w+)"|"(?<1>sound_\w+)"|"(?<1>bunny_win)"  """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex SoundKey();

    /// <summary>
    /// The blanks around the equals sign are written as \s, because plain ones would be ignored
    /// here.
    /// </summary>
    [GeneratedRegex("""(?:playMusic|randomLoopMusic)\("(\w+)"|startKey\s=\s"(?<1>\w+)" """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex MusicKey();

    /// <summary>The ball table's display effects are parts of its show templates.</summary>
    [GeneratedRegex("""(?<!\$|fxPrefab\s=\s)"(\w+_fx)"|Effect\w*\("(?<1>\w+)" """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex EffectKey();

    /// <summary>
    /// The closing quote has to follow _bullet directly, so "30_Lighting_bullet_fx" isn't taken by
    /// the second alternative and is left to the effect pattern.
    /// </summary>
    [GeneratedRegex("""(?:Shoot|TakeBullet)\("(\w+)"|"(?<1>\w+_bullet)" """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex BulletKey();
}
