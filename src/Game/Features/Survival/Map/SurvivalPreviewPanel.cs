/*
 * Builds and fills the box that introduces one survival level and starts its battle. Build lays
 * out the nodes, OnCreate wires the two buttons, and Refresh fills in title, reward and marks. The
 * level is not passed in: Refresh and OnClickStart both read currentSelectSurvivalLevel from the
 * map's control, so it must be set before this box is shown.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Stands before a level of the new survival mode: what is to be done, what it pays, and the way in.</summary>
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

    /// <summary>
    /// Belongs to the box's own node, so Build can fetch it only once Box has returned; the close
    /// button triggers "disappear" on it.
    /// </summary>
    public Animator mAni = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new SurvivalPreviewPanel
        {
            txt_levelTitle = Text(88, 600, Tone.Green.Letters), txt_rewardCount = Text(78, 240),
            btn_click = WideButton(Tone.Green, "ui_ready_play", 480, 176), btn_close = CloseButton(),
            m_oneGift = OneShotBoxOfGift.Build(UIKey.UI_SurvivalPreviewPanel, 140), obj_pop = Rays(460, Tone.Yellow.Light.WithAlpha(0.7f)),
        };
        panel.txt_levelTitle.UpperCase = true;
        // The frame is 12 larger than the burrow's window each way and sits 6 higher, so it
        // reaches 6 beyond it on all sides. It follows the burrow in order to cover its edges.
        var box = Box(panel, BoxOrder.Main, 840, 1080, Tone.Green, panel.txt_levelTitle,
            Burrow(panel).At(Align.Upper, 0, -104), Plate("Survival/intro_frame", 752, 432).At(Align.Upper, 0, -98),
            Words("ui_survival_trip_goal", 46, 740).Dark().Sized(740, 120).At(Align.Upper, 0, -536),
            Row(14, panel.m_oneGift, panel.txt_rewardCount.Hugging()).At(Align.Lower, 0, 326),
            panel.Done = Picture("Ui/icon_badge_check", 140).At(Align.Lower, 0, 256),
            panel.btn_click.At(Align.Lower, 0, 58),
            panel.btn_close.At(Align.UpperRight, 14, 130));
        panel.mAni = box.Need<Animator>();
        return box;
    }

    /// <summary>The rabbit, its box, and the bricks between them.</summary>
    static RectNode Burrow(SurvivalPreviewPanel panel)
    {
        // Height above the window's lower edge at which both the rabbit and the gold box stand.
        const float ground = 82;
        var rabbit = Picture("Bricks/rabbit", 168);
        // Scaling from the lower edge keeps the feet on the ground: squashed to 0.93 about its
        // middle, a picture 168 high would lift them by about 6.
        rabbit.RectNode.Pivot = new(0.5f, 0);
        // The jump takes the first 0.5 seconds and peaks at 34; the rest of the 1.4 is spent on
        // the ground. The target "Rabbit" must match the name given to the picture below.
        var moves = new Animator(new Animation("hop", 1.4f)
            .Scale("Rabbit", Ease.InOutSine,
                (0, new(1.05f, 0.93f)), (0.25f, new(0.96f, 1.06f)), (0.5f, new(1.05f, 0.93f)), (0.8f, Vector2.One), (1.4f, new(1.05f, 0.93f)))
            .Shift("Rabbit", Ease.InOutSine, (0, default), (0.25f, new(0, 34)), (0.5f, default), (1.4f, default)).Loop());
        // The rays reach 254 + 230 = 484 from the middle, past the window's half width of 370, so
        // the Clip cuts them off. They come before the gold box and so shine from behind it.
        return new RectNode("Window", 740, 420, new Clip(), moves).With(Picture("Rabbit/trip"), panel.obj_pop.At(Align.Center, 254, -54),
            Picture("Bricks/gold_box", 130).At(Align.Lower, 254, ground), rabbit.Named("Rabbit").At(Align.Lower, -256, ground));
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

    /// <summary>
    /// With the player at level 5, level 3 shows the check and no reward, level 5 the reward with
    /// rays, and level 7 the reward without them.
    /// </summary>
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

    /// <summary>
    /// Takes the level from the control at the moment of the click, and enters the battle before
    /// this box is hidden.
    /// </summary>
    void OnClickStart()
    {
        GameSoundManager.instance.playSound("button");
        SurvivalProgress.EnterBattle(Control<SurvivalMapControl>(UIKey.UI_SurvivalMap).currentSelectSurvivalLevel);
        Hide(true);
    }
}
