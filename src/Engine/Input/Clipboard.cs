namespace BrickVolley.Engine;

/// <summary>The text that was copied last, here or in another program. Without a window it is only this program's own.</summary>
public static class Clipboard
{
    static string own = "";

    public static string Text
    {
        get => Read();
        set => Write(value);
    }

    internal static Func<string> Read { get; set; } = static () => own;

    internal static Action<string> Write { get; set; } = static text => own = text;
}
