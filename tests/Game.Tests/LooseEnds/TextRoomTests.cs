using BrickVolley.Tests.Battle;

namespace BrickVolley.Tests.LooseEnds;

/// <summary>Opens every screen in every language, over a battle under way, and measures what stands there.</summary>
public class TextRoomTests : BattleTest
{
    public TextRoomTests()
    {
        var sdk = new SDKManager();
        World.Root.Add(new Node("Platform", sdk, new RemoteServerManager()));
        sdk.InitSDK();
        // The first picture follows the start, which is over here.
        GameStart.instance = new GameStart();
    }

    /// <summary>Each day and level brings other events, packs and goods.</summary>
    [Theory]
    [InlineData(12, "2021-04-03")]
    [InlineData(60, "2021-12-24")]
    [InlineData(137, "2021-11-02")]
    public void EveryTextHasRoomInEveryLanguage(int level, string day)
    {
        Host.Jump += TimeHelper.Parse(day + " 12:00:00") - GameHelper.GetNowUtcDateTime();
        Player.CurrentLevelNum = level;
        Player.Diamond = 123450;
        Player.UnlimitSpTime = GameHelper.GetCurTimestamp() + 100 * ConstValue.SecondsOfHour;
        DataCenter.Ins.InitDatas();
        Load(Level("5"));
        var screens = Assets.Get<UIDataAsset>("Assets/Scriptable/UIDataList.asset").UIDatas;
        // What moves in is there at once.
        Host.FrameTime = 0.25f;
        var faults = new List<string>();
        foreach (var language in GameLanguage.All)
        {
            Finish(LanUtil.ChangeLanguage(language.Number));
            foreach (var screen in screens)
                faults.AddRange(Look(screen).Select(fault => $"{language.Folder}, {screen.key}: {fault}"));
        }
        Faults.AssertNone(faults);
    }

    List<string> Look(UIData screen)
    {
        // The battle's own pages were replaced.
        UIManager.Ins.Add(screen);
        UIManager.Ins.Show(screen.key);
        Host.Step(4);
        // It may have closed itself again.
        var shown = World.Root.GetAllBelow<UIBase>().Find(panel => panel.mUIKey == screen.key);
        List<string> faults = shown is null ? [] : [.. CrampedTexts.In(shown.Node)];
        UIManager.Ins.Hide(screen.key, true);
        Host.Step();
        return faults;
    }
}
