using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Tells, once, that a new season has begun.</summary>
[Box(UIKey.UI_NewGoldPass, address)]
public sealed class NewGoldPassPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/ClaimReward/NewGoldPassPanel.prefab";

    /// <summary>The player follows to the star track; else the home screen goes on with its offers.</summary>
    bool follows;

    public Label txt_title = null!;
    public Image img_theme = null!;
    public Button btn_Close = null!;
    public Button btn_Continue = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new NewGoldPassPanel
        {
            txt_title = Text(84, 700, Tone.Blue.Letters), img_theme = Blank(760, 520), btn_Close = CloseButton(),
            btn_Continue = WideButton(Tone.Green, "ui_season_go"),
        };
        panel.txt_title.UpperCase = true;
        return Box(panel, BoxOrder.Main, 920, 1080, Tone.Blue, panel.txt_title,
            panel.img_theme.At(Align.Upper, 0, -120),
            Kite("yellow", 3.3f).At(Align.Upper, -392, -60), Kite("purple", 2.8f).At(Align.Upper, 392, -150),
            Words("ui_season_new", 52, 760).Dark().Sized(760, 150).At(Align.Lower, 0, 246),
            panel.btn_Continue.At(Align.Lower, 0, 76),
            panel.btn_Close.At(Align.UpperRight, 14, 120));
    }

    static Node Kite(string colour, float time)
    {
        var kite = Picture("SeasonPass/kite_" + colour, 300);
        kite.Node.Add(new Animator(new Animation("sway", time).Turn("", Ease.InOutSine, (0, -9), (time / 2, 7), (time, -9)).Loop()));
        return kite;
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = () => Close(false);
        btn_Continue.Clicked = () => Close(true);
    }

    public override void Refresh()
    {
        var season = Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA);
        season.ShowOpenBox = false;
        if (season.goldPass is not { } running)
            return;
        txt_title.Text = LanUtil.getValue(running.goldpass_title);
        SpriteHelper.SetImage(img_theme, "Assets/Prefabs/Sprites/ClaimReward/" + running.goldpass_post, mUIKey, false);
    }

    /// <summary>Also by the back key.</summary>
    public override void Hide(bool isDestroy = false)
    {
        if (Node.IsDestroyed)
            return;
        base.Hide(isDestroy);
        if (follows)
            UIManager.Ins.Show(UIKey.UI_ClaimRewardA);
        else
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
    }

    void Close(bool follows)
    {
        this.follows = follows;
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }
}
