using BrickVolley.Tests.Ui;

namespace BrickVolley.Tests.Home;

/// <summary>A player who comes to the home screen.</summary>
public abstract class HomeTest : ScreenTest
{
    const string showing = "Show:";

    /// <summary>The screens asked for since the last visit began, by their keys.</summary>
    protected readonly List<string> Shown = [];

    protected HomeTest()
    {
        StartServices();
        // The call for help has been answered.
        Player.CurSurvivalLevelNum = 1;
        // It would open by itself and cover what is to be pressed.
        Player.DailyActiveFirstShowBoxed = true;
        Log.Written += Listen;
    }

    protected static PlayerInfoManager Manager => PlayerInfoManager.instance;

    protected static PlayerInfo7 Player => Manager.CurPlayerInfo;

    protected static PlayerSettingInfo Settings => Manager.CurSettingInfo;

    protected static MainMenu Menu => World.Find<MainMenu>()!;

    protected MainMenu Visit(int level)
    {
        Player.CurrentLevelNum = level;
        UIManager.Ins.Show(UIKey.UI_Main);
        Host.Step(3);
        return Menu;
    }

    /// <summary>Comes home from the level that was just won.</summary>
    protected MainMenu VisitAfterWin(int nextLevel, int stars = 0)
    {
        Manager.ShowUpAni = true;
        Manager.ShowAddStarAni = stars > 0;
        Manager.GetStarNum = stars;
        Player.star += stars;
        return Visit(nextLevel);
    }

    public override void Dispose()
    {
        Log.Written -= Listen;
        base.Dispose();
    }

    void Listen(LogEntry entry)
    {
        if (entry.Message.StartsWith(showing, StringComparison.Ordinal))
            Shown.Add(entry.Message[showing.Length..entry.Message.IndexOf(" - ", StringComparison.Ordinal)]);
    }
}
