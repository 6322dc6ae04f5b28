/*
 * Builds the node tree of the battle screen and fills the panel's widget fields along the way.
 * Build makes the prop bar and the volley bar first, because FieldBars lays them out together with
 * the band that TopBar returns. TopBar and Header share the goal watcher: one places it in the
 * band, the other asks it for the stars. Pieces registered with Looks change later, when the
 * panel's Dress calls Looks.Show.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class BattlePanel
{
    [Template(address)]
    static Node Build()
    {
        var panel = new BattlePanel { Props = PropBar.Build() };
        panel.Volley = VolleyBar.Build(panel.Looks);
        panel.Bars = FieldBars.Build(TopBar(panel), panel.Props.RectNode, panel.Volley.RectNode);
        // The shade is a background that FieldBars has just made, so this must follow the line
        // above.
        panel.Props.Shade = panel.Bars.bottomBg;
        return Page(panel,
            panel.Bars,
            panel.Props.BuildInfo(),
            panel.Props.BuildTip(),
            Opening(panel),
            Ends(panel),
            (panel.obj_setting = SettingUI.Build()).Hidden(),
            panel.Lesson = UndoLesson.Build(panel.Volley.btn_withdrawn));
    }

    static RectNode TopBar(BattlePanel panel)
    {
        panel.btn_pause = new Button().Framed(118, 118, new TouchArea());
        // The tone completes the sprite name, so a button_small_ picture must exist for every tone
        // Looks passes in.
        panel.Looks.Add(panel.btn_pause, tone => Plate("Ui/button_small_" + tone, 118, 118));
        panel.btn_pause.With(Picture("Ui/sign_pause", 58).At(Align.Center, 0, 4));
        // Header reads panel.Streak.AimClock, so the badge must be built before Header is called
        // below.
        panel.Streak = StreakBadge.Build();
        panel.Diamonds = DiamondCounter.Build();
        var targets = BattleCollectAbleWatcher.Build();
        return FieldBars.Band("TopWiget", isAbove: true,
            Header(panel, targets).At(Align.Center, -10, 10),
            targets.At(Align.Right, -24, 10),
            Frame(238, 196,
                panel.btn_pause.At(Align.UpperLeft),
                panel.Diamonds.At(Align.LowerLeft),
                panel.Streak.At(Align.UpperLeft, 130, 4)).At(Align.Left, 26, 10));
    }

    /// <summary>Level, score and stars, and below them how long the aim line stays longer.</summary>
    static Node Header(BattlePanel panel, BattleCollectAbleWatcher targets)
    {
        // On hard levels with three goals there is just room for the warning beside it.
        panel.txt_level = Text(54, 296);
        panel.txt_level.UpperCase = true;
        return new RectNode("Header", 400, 210).With(
            Row(12, panel.Looks.OnlyHard(Picture("Ui/icon_warning", 54)), panel.txt_level.Hugging()).At(Align.Center, 0, 44),
            targets.BuildStars(330).At(Align.Center, -14, -28),
            panel.Streak.AimClock.At(Align.Center, 0, -88));
    }
}
