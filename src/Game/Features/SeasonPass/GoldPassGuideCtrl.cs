namespace BrickVolley;

/// <summary>Leads a new player to the season pass. Nothing begins it yet.</summary>
public sealed partial class GoldPassGuideCtrl : Singleton<GoldPassGuideCtrl>
{
    const int lastLevel = 4;

    GoldPassGuideCtrl() { }

    /// <summary>Who is past the first levels needs no guide.</summary>
    public void CheckIgnore()
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        player.HaveGuideGoldPass = player.CurrentLevelNum > lastLevel;
    }

    /// <summary>True when the tutorial begins with this call.</summary>
    public bool CheckStart() => false;

    /// <summary>Shows the step that is due.</summary>
    public void GOGuide() { }
}
