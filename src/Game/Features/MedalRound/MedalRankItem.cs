using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A row of the medal rank's table. The player's lies on pale yellow; out of sight, a golden one stands in for it.</summary>
public sealed class MedalRankItem : Component
{
    static readonly string[] medals = ["Ui/icon_medal", "Ui/icon_medal_silver", "Ui/icon_medal_copper"];

    float prizeHeight;

    /// <summary>Of the first places; the others have a number.</summary>
    public Node[] img_rankBgs = [];

    public Label txt_rank = null!;
    public Label txt_name = null!;
    public Label txt_name_me = null!;
    public Label txt_score = null!;

    /// <summary>Behind the player's row.</summary>
    public Image img_itemBg = null!;

    /// <summary>What the place earns; the row at the foot does without.</summary>
    public Node? good;

    public Image? img_good;
    public Label? txt_good;

    /// <summary>All that is to be seen, so that it can move while the row keeps its place.</summary>
    public RectNode Look = null!;

    /// <summary>A row of the table: the better the place, the larger.</summary>
    internal static RectNode Build(float width, float height)
    {
        var size = height * 0.36f;
        var item = new MedalRankItem
        {
            prizeHeight = height * 0.62f,
            img_rankBgs = [.. medals.Select(medal => Picture(medal, height * 0.86f).Node)],
            txt_rank = Text(size * 1.15f, 130),
            txt_name = Named(NameLabel.Build(size, 440).Dark()),
            txt_name_me = Named(NameLabel.Build(size, 440).Dark()),
            txt_score = Text(size * 0.8f, 440),
            img_itemBg = Plate("Ui/panel_white", width, height - 4),
        };
        item.txt_score.Align = Align.Left;
        item.img_itemBg.Color = Color.Hex("#FFE08A");
        item.img_good = Blank(item.prizeHeight, item.prizeHeight);
        item.txt_good = Text(size * 1.05f, 190);
        item.txt_good.Align = Align.Left;
        item.good = Frame(300, height, Frame(0, 0, item.img_good).At(Align.Left, 46), item.txt_good.At(Align.Right));
        item.Look = new RectNode("Look").Filling().With(item.img_itemBg, Plate("Ui/divider", width - 150, 5).At(Align.LowerRight, -12, -2),
            Frame(0, 0, [item.txt_rank, .. item.img_rankBgs]).At(Align.Left, 76),
            item.txt_name.At(Align.Left, 156, height * 0.17f), item.txt_name_me.At(Align.Left, 156, height * 0.17f),
            item.txt_score.At(Align.Left, 156, -height * 0.2f), item.good.At(Align.Right, -14));
        return new RectNode("Row", width, height, item).With(item.Look);
    }

    /// <summary>The player's own, at the foot of the table while that shows others.</summary>
    internal static MedalRankItem BuildMine(float width, float height)
    {
        var item = new MedalRankItem
        {
            img_rankBgs = [],
            txt_rank = Text(92, 170, Tone.Yellow.Letters),
            txt_name = Text(1, 1),
            txt_name_me = Named(NameLabel.Build(64, 480, Tone.Yellow.Letters)),
            txt_score = Text(64, 220, Tone.Yellow.Letters),
            img_itemBg = Plate("Ui/button_yellow", width, height),
        };
        item.txt_score.Align = Align.Left;
        item.Look = new RectNode("Look").Filling().With(item.img_itemBg, item.txt_rank.At(Align.Left, 40, 6), item.txt_name,
            item.txt_name_me.At(Align.Left, 222, 6), Picture("Ui/icon_medal", 112).At(Align.Right, -262, 8), item.txt_score.At(Align.Right, -30, 6));
        return item.Framed(width, height).With(item.Look);
    }

    static Label Named(Label label)
    {
        label.Align = Align.Left;
        return label;
    }

    /// <param name="index">Its place, counted from 0.</param>
    public void RefreshItem(MedalRankRobot data, int index)
    {
        for (var place = 0; place < img_rankBgs.Length; place++)
            img_rankBgs[place].Active = place == index;
        txt_rank.Text = index < img_rankBgs.Length ? "" : (index + 1).ToString();
        txt_name.Text = data.isme ? "" : data.name;
        txt_name_me.Text = data.isme ? data.name : "";
        txt_score.Text = data.score.ToString();
        img_itemBg.Node.Active = data.isme;
        if (good is null)
            return;
        foreach (var number in (Label[])[txt_rank, txt_score])
            (number.Style, number.Color) = (TextStyle.Plain, data.isme ? Tone.Brown : Color.Hex("#C08F4E"));
        var prize = MedalRankControl.PrizeOf(index + 1);
        good.Active = prize is not null;
        if (prize is null)
            return;
        txt_good!.Text = UIHelper.Instance.GetResShowTextByCount(prize[0], prize[1]);
        SpriteHelper.SetImage(img_good, ConstValue.UIPropIconPath + DataHelper.GetResVO(prize[0])?.icon, UIKey.UI_MedalRank, prizeHeight);
    }
}
