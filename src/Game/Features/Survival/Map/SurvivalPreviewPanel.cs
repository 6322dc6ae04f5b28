using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Stands before a level of the new survival mode: what it pays, and the way in.</summary>
[Box(UIKey.UI_SurvivalPreviewPanel, address)]
public sealed class SurvivalPreviewPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Survival/SurvivalPreviewPanel.prefab";

    public Label txt_levelTitle = null!;
    public Label txt_rewardCount = null!;
    public Button btn_click = null!;
    public Button btn_close = null!;

    /// <summary>Marks the level that the player has reached: only that one pays.</summary>
    public Node obj_pop = null!;

    public OneShotBoxOfGift m_oneGift = null!;

    /// <summary>In place of the reward: it was paid.</summary>
    public Node Done = null!;

    public Animator mAni = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new SurvivalPreviewPanel
        {
            txt_levelTitle = Text(88, 600, Tone.Green.Letters), txt_rewardCount = Text(78, 240), btn_click = WideButton(Tone.Green, "ui_ready_play", 480, 176),
            btn_close = CloseButton(), m_oneGift = OneShotBoxOfGift.Build(UIKey.UI_SurvivalPreviewPanel, 190), obj_pop = Rays(620, Tone.Yellow.Light.WithAlpha(0.7f)),
        };
        panel.txt_levelTitle.UpperCase = true;
        var box = Box(panel, BoxOrder.Main, 840, 850, Tone.Green, panel.txt_levelTitle,
            new RectNode("Window", 740, 470, new Clip()).With(Plate("Ui/panel_light", 740, 470), panel.obj_pop,
                Row(14, panel.m_oneGift, panel.txt_rewardCount.Hugging()), panel.Done = Picture("Ui/icon_badge_check", 260).At(Align.Center)).At(Align.Upper, 0, -104),
            panel.btn_click.At(Align.Lower, 0, 58),
            panel.btn_close.At(Align.UpperRight, 14, 130));
        panel.mAni = box.Need<Animator>();
        return box;
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = () =>
        {
            GameSoundManager.instance.playSound("button");
            mAni.SetTrigger("disappear");
        };
        btn_click.Clicked = OnClickStart;
    }

    public override void Refresh()
    {
        var map = Control<SurvivalMapControl>(UIKey.UI_SurvivalMap);
        var level = map.currentSelectSurvivalLevel;
        obj_pop.Active = level == Player.CurSurvivalLevelNum;
        Done.Active = level < Player.CurSurvivalLevelNum;
        m_oneGift.Node.Active = txt_rewardCount.Node.Active = !Done.Active;
        m_oneGift.RefreshUI(DataHelper.GetResVO(map.GetGoodsIdByLevel(level)));
        txt_rewardCount.Text = $"x{map.GetGoodsCountByLevel(level)}";
        txt_levelTitle.Text = LanUtil.getValue(SurvivalProgress.TripKey, level);
    }

    void OnClickStart()
    {
        GameSoundManager.instance.playSound("button");
        SurvivalProgress.EnterBattle(Control<SurvivalMapControl>(UIKey.UI_SurvivalMap).currentSelectSurvivalLevel);
        UIManager.Ins.Hide(UIKey.UI_SurvivalMap, true);
        Hide(true);
    }
}
