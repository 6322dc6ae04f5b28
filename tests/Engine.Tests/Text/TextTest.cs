/*
 * Gives text tests the real fonts, a way to show a label and a list of logged warnings. The
 * default font and the log outlive a single test, so Dispose undoes what the constructor set.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace BrickVolley.Tests;

/// <summary>The game's real fonts: one for all the languages.</summary>
public abstract class TextTest : WorldTest
{
    protected static readonly Font Fredoka = Read("Fredoka-Bold");

    /// <summary>
    /// Must stand below Fredoka, because static fields are set in the order in which they are
    /// written.
    /// </summary>
    protected static readonly Font Font = new("All", Fredoka,
        Read("Mitr-Bold"), Read("Jua-Regular"), Read("MPLUSRounded1c-ExtraBold"), Read("NotoSansTC-Bold"));

    protected readonly List<string> Warnings = [];

    protected TextTest()
    {
        Font.Default = Font;
        Log.Written += Listen;
    }

    public override void Dispose()
    {
        Log.Written -= Listen;
        Font.Default = null;
        base.Dispose();
    }

    protected static Label Show(Label label, float width = 0, float height = 0)
    {
        World.Scene.Add(new RectNode("Sign", label) { Size = new Vector2(width, height) });
        return label;
    }

    /// <summary>
    /// The compiler passes the path of this source file, and the fonts are found relative to its
    /// folder.
    /// </summary>
    static Font Read(string name, [CallerFilePath] string file = "") =>
        Font.Read(Path.Combine(Path.GetDirectoryName(file)!, "../../../assets/Fonts", name + ".ttf"))!;

    void Listen(LogEntry entry)
    {
        if (entry.Level == LogLevel.Warning)
            Warnings.Add(entry.Message);
    }
}
