namespace BrickVolley;

/// <summary>The box that asks for the player's name before the first race or medal round.</summary>
[Controls(UIKey.UI_EnterName)]
public sealed class EnterNameBoxControl(string key) : IUIControl(key)
{
    /// <summary>The screen that wants to know, set by it before it shows the box.</summary>
    public string SourceUiKey { get; set; } = "";

    public override void Init() { }

    public override void Release() => SourceUiKey = "";
}
