using BrickVolley.Tests.Battle;

namespace BrickVolley.Tests.BattleUi;

/// <summary>A battle that can end whenever the test wants.</summary>
public abstract class ResultTest : BattleTest
{
    protected ResultTest()
    {
        StartServices();
        // Not the first battle ever, which pays on its own.
        PlayerInfoManager.instance.SetCompaign(E_Compaign.Normal);
    }

    /// <summary>Without what these tests do without: other levels and screens.</summary>
    protected IEnumerable<string> Faults => Errors.Where(static error => !error.StartsWith("No Byte[]"));

    protected static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    protected static EventsControl Events => (EventsControl)UIManager.Ins.GetUIControl(UIKey.UI_Events)!;

    protected static void RunStreak(int wins) =>
        (Events.repeatedWin, Events.TempRepeatedWinCount) = (new EventData { Score = wins + 1, EndTime = GameHelper.GetCurTimestamp() + 1000 }, wins);

    /// <summary>Shows it as the screen around the field does.</summary>
    protected static T Open<T>(T panel, Action<T> refresh) where T : Component
    {
        var screen = new RectNode("Screen", new Canvas { Camera = UIManager.Ins.UICamera, SortingLayer = "UINormal" }).With(panel.Hidden());
        var shown = screen.Copy(UIManager.Ins.UIRoot).GetBelow<T>(withInactive: true)!;
        shown.Node.Active = true;
        refresh(shown);
        return shown;
    }

    /// <summary>Clicks wherever an impatient player may.</summary>
    protected void ClickAround(int times, Action<int>? each = null)
    {
        var random = new Random(7);
        for (var i = 0; i < times; i++)
        {
            Host.Click(new(random.Next((int)View.Width), random.Next((int)View.Height)));
            each?.Invoke(i);
        }
    }
}
