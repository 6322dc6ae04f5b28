/*
 * Supplies the guide for the first two levels with a pit: which bricks are pointed at, which texts
 * go with them and where the hand is placed. The base class runs the steps and calls back into
 * these overrides. Showing, closing and destroying the guide are each reported to analytics, and
 * Remember stores the level so that the guide does not return.
 */
using static BrickVolley.G_guide_tips_g_act;

namespace BrickVolley;

/// <summary>The wheel that lets the water out; a level later the shark, and what helps against it.</summary>
[Box(UIKey.UI_GuideSurvivalPanelA, address, ShowMask = false)]
public sealed class GuideSurvivalPanelA : SurvivalGuide
{
    const string address = "Assets/Prefabs/UI/Guide/GuideSurvivalPanelA.prefab";

    protected override Step[] Steps => LevelManager.LevelNumberToLoad switch
    {
        1 => [new("WaterValve3X1InBattle106", "tutorial_adventure1")],
        2 => [new("SharkBrickInBattle6x6155", "tutorial_adventure2"), new("Tree3X1InBattle248", "tutorial_adventure3")],
        _ => [],
    };

    [Template(address)]
    static Node Build() => Build(new GuideSurvivalPanelA());

    /// <summary>The cub, for whose sake it all happens.</summary>
    protected override IEnumerable<BrickBase> ShownWith(BrickBase brick) =>
        World.Find<WaterTrap>() is { } pit ? [pit.Node.Need<BrickBase>()] : [];

    /// <summary>
    /// A brick with a StoneTrap is pointed at by its SharkHead; without that component, or without
    /// a head, the base class's place is used.
    /// </summary>
    protected override Vector2 PlaceOf(BrickBase brick) => brick.Node.Get<StoneTrap>()?.SharkHead ?? base.PlaceOf(brick);

    public override void Refresh()
    {
        Report(_show);
        base.Refresh();
    }

    protected override void Remember(bool isLast)
    {
        // Stored whichever step has ended, as isLast is not looked at. SurivalBattlePanelA
        // compares this number with the level: after 1 is stored, level 2 still gets its guide.
        Settings.SurvivalGuideStep = LevelManager.LevelNumberToLoad;
        Manager.SaveSettingDataToDisk();
    }

    protected override void Close(EventArgsBase? args)
    {
        Report(_valid_click);
        base.Close(args);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Report(_hide);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_guide_tips(act, G_guide_tips_type._survival_shoot_pipe, 0, "");
}
