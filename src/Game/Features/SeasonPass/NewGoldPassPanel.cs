/*
 * Announces a new season and lists the goods left over from the last one. Build prepares fourteen
 * empty slots, and Refresh fills as many as are needed and makes the board higher to fit them.
 * Both buttons go through Close, which notes the player's choice and then calls Hide. Hide acts on
 * that choice, by opening the star track or by telling the home screen to go on.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Tells, once, that a new season has begun, and brings what the player had left in the last one.</summary>
[Box(UIKey.UI_NewGoldPass, address)]
public sealed class NewGoldPassPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/ClaimReward/NewGoldPassPanel.prefab";

    /// <summary>
    /// The landscape starts 120 below the top and is 520 high, so it ends at -640; belowTheme
    /// leaves 16 more. The white plate is 84 + 130 = 214 high with one row and 344 with two.
    /// </summary>
    const float height = 1080, belowTheme = -656, restHeading = 84, restRow = 130;

    /// <summary>Two rows hold all kinds of gifts that a season has.</summary>
    const int slotsOfRow = 7;

    /// <summary>The player follows to the star track; else the home screen goes on with its offers.</summary>
    bool follows;

    public Label txt_title = null!;
    public Image img_theme = null!;
    public Button btn_Close = null!;
    public Button btn_Continue = null!;

    /// <summary>At both sides of the landscape, by the season.</summary>
    public Node Kites = null!;
    /// <summary>
    /// Shares its place with Kites; Refresh shows this one in winter and the kites otherwise.
    /// </summary>
    public Node Snow = null!;

    /// <summary>
    /// The part of the box whose height ShowRest changes.
    /// </summary>
    public RectNode Board = null!;

    /// <summary>Below the landscape, if there are any.</summary>
    public RectNode Rest = null!;

    /// <summary>
    /// Runs parallel to txt_nums: the same index in both belongs to one good.
    /// </summary>
    public Image[] img_goods = [];
    public Label[] txt_nums = [];

    [Template(address)]
    static Node Build()
    {
        var panel = new NewGoldPassPanel
        {
            txt_title = Text(84, 700, Tone.Blue.Letters), img_theme = Blank(760, 520), btn_Close = CloseButton(),
            btn_Continue = WideButton(Tone.Green, "ui_season_go"),
        };
        panel.txt_title.UpperCase = true;
        panel.Kites = Frame(784, 520, Kite("yellow", 3.3f).At(Align.Upper, -392, 60), Kite("purple", 2.8f).At(Align.Upper, 392, -30));
        panel.Snow = Frame(784, 520, Picture("Survival/snowman", 250).At(Align.Lower, -372, -34), Picture("Survival/pine_snow", 300).At(Align.Lower, 386, -30));
        var box = Box(panel, BoxOrder.Main, 920, height, Tone.Blue, panel.txt_title,
            panel.img_theme.At(Align.Upper, 0, -120),
            panel.Kites.At(Align.Upper, 0, -120), panel.Snow.At(Align.Upper, 0, -120),
            panel.Rest = BuildRest(panel),
            Words("ui_season_new", 52, 760).Dark().Sized(760, 150).At(Align.Lower, 0, 256),
            panel.btn_Continue.At(Align.Lower, 0, 76),
            panel.btn_Close.At(Align.UpperRight, 14, 120));
        // Relies on how Box nests its nodes: the first child of the first child is taken as the
        // board and has to be a RectNode.
        panel.Board = (RectNode)box[0][0];
        return box;
    }

    static Node Kite(string colour, float time)
    {
        var kite = Picture("SeasonPass/kite_" + colour, 300);
        // Starts and ends at -9, so the loop is smooth. The two kites have different times, 3.3
        // and 2.8, and so don't swing in step.
        kite.Node.Add(new Animator(new Animation("sway", time).Turn("", Ease.InOutSine, (0, -9), (time / 2, 7), (time, -9)).Loop()));
        return kite;
    }

    static RectNode BuildRest(NewGoldPassPanel panel)
    {
        panel.img_goods = [.. Enumerable.Range(0, 2 * slotsOfRow).Select(static _ => Blank(88, 88, keepsAspect: true))];
        panel.txt_nums = [.. Enumerable.Range(0, 2 * slotsOfRow).Select(static _ => Text(36, 108))];
        // Pairs each image with its number under one node, which ShowRest later hides or shows as
        // a whole.
        Node[] goods = [.. panel.img_goods.Zip(panel.txt_nums, ShopLook.Good)];
        return Plate("Ui/panel_white", 800, restHeading + 2 * restRow).RectNode.With(
            Words("ui_season_rest", 46, 740).Dark().At(Align.Upper, 0, -14),
            Goods(goods[..slotsOfRow]).At(Align.Upper, 0, 8 - restHeading), Goods(goods[slotsOfRow..]).At(Align.Upper, 0, 8 - restHeading - restRow));

        static RectNode Goods(Node[] row) => Frame(800, restRow, Row(4, row));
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
        // Comes before the check for a season, so the goods are listed even when no season is
        // known.
        ShowRest(season.PaidRest);
        if (season.goldPass is not { } running)
            return;
        txt_title.Text = LanUtil.getValue(running.goldpass_title);
        SpriteHelper.SetImage(img_theme, "Assets/Prefabs/Sprites/ClaimReward/" + running.goldpass_post, mUIKey, false);
        Kites.Active = !running.IsWinter;
        Snow.Active = running.IsWinter;
    }

    /// <summary>
    /// The list is flat, with a resource id and an amount in turn, so nine goods are eighteen
    /// numbers.
    /// </summary>
    void ShowRest(List<int> rest)
    {
        Rest.Active = rest.Count > 0;
        // Compares numbers, not goods: 2 * 7 = 14 numbers fill one row. Six goods are 12 numbers
        // and need one row, nine are 18 and need two.
        Rest.Height = restHeading + restRow * (rest.Count > 2 * slotsOfRow ? 2 : 1);
        Rest.At(Align.Upper, 0, belowTheme);
        // With one row, the board grows from 1080 to 1294; with no goods, it goes back to 1080.
        Board.Height = height + (Rest.Active ? Rest.Height : 0);
        for (var slot = 0; slot < img_goods.Length; slot++)
        {
            // Slot 3 reads the numbers at 6 and 7, so it is in use only if the list has more than
            // 6.
            var isThere = 2 * slot < rest.Count;
            // Hides the image and its number together.
            img_goods[slot].Node.Parent!.Active = isThere;
            if (!isThere)
                continue;
            ShopLook.ShowThing(img_goods[slot], rest[2 * slot], mUIKey);
            txt_nums[slot].Text = UIHelper.Instance.GetResShowTextByCount(rest[2 * slot], rest[2 * slot + 1]);
        }
    }

    /// <summary>Also by the back key.</summary>
    public override void Hide(bool isDestroy = false)
    {
        // A second call after the box is destroyed must not open the track or send the event
        // again.
        if (Node.IsDestroyed)
            return;
        base.Hide(isDestroy);
        // A back key that doesn't pass through Close finds follows still false, so the home screen
        // goes on.
        if (follows)
            UIManager.Ins.Show(UIKey.UI_ClaimRewardA);
        else
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
    }

    void Close(bool follows)
    {
        // Has to be set before Hide, which reads the field.
        this.follows = follows;
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }
}
