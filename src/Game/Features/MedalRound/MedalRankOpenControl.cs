namespace BrickVolley;

[Controls(UIKey.UI_MedalRankOpen)]
public sealed partial class MedalRankOpenControl(string key) : IUIControl(key)
{
    /// <summary>The invitation was shown in this run.</summary>
    public bool isOpened { get; private set; }

    public override void Init() => isOpened = true;

    public override void Release() { }

    /// <summary>Opens a new round when one is due.</summary>
    public static void CheckOpen() { }
}
