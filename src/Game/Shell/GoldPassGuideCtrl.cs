namespace BrickVolley;

/// <summary>Leads a new player to the season pass. Nothing begins it yet.</summary>
public sealed partial class GoldPassGuideCtrl : Singleton<GoldPassGuideCtrl>
{
    GoldPassGuideCtrl() { }

    /// <summary>True when the tutorial begins with this call.</summary>
    public bool CheckStart() => false;

    /// <summary>Shows the step that is due.</summary>
    public void GOGuide() { }
}
