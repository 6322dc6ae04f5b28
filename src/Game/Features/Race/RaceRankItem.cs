using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A lane of the race: the place, who has it, and what it earns. The player's is yellow.</summary>
public sealed class RaceRankItem : Component
{
    internal const float Width = 1080, Height = 212;

    /// <summary>Where a car stands on its lane without a star, and ahead of all.</summary>
    const float atStart = 290, atFinish = 655;

    /// <summary>Where its nose comes to rest when the race is over.</summary>
    const float pastFinish = 900;

    const float low = -28;
    const float rollTime = 0.7f, overtakeTime = 0.6f, finishTime = 0.5f;

    public Label txt_rank = null!;
    public Label txt_star = null!;
    public Label txt_name = null!;
    public Label txt_name_me = null!;

    /// <summary>What the place earns.</summary>
    public Label txt_num = null!;

    public Image img_num = null!;

    /// <summary>Knows "rest" and "call".</summary>
    public Animator Prize = null!;

    /// <summary>The light on the player's lane; it lies below the finish.</summary>
    public Image img_bg = null!;

    public RaceCar Car = null!;

    /// <summary>All that changes lanes when somebody overtakes.</summary>
    public RectNode Racer = null!;

    internal static RaceRankItem Build()
    {
        var item = new RaceRankItem
        {
            txt_rank = Text(92, 110),
            txt_star = Text(38, 76),
            txt_name = Named(),
            txt_name_me = Named().Dark(),
            txt_num = Text(58, 180, Tone.Blue.Letters),
            img_num = Blank(120, 120, keepsAspect: true),
            img_bg = new Image(Art("Events/race_light")) { TakesPointer = false },
            Car = RaceCar.Build(),
            Prize = new Animator(new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
                new Animation("call", 3).Zoom("", Ease.InOutSine, (0, 1), (0.2f, 1.15f), (0.8f, 1.15f), (1, 1), (3, 1))
                    .Turn("", Ease.InOutSine, (0.2f, 0), (0.35f, 7), (0.5f, -7), (0.65f, 5), (0.8f, 0), (3, 0)).Loop()),
        };
        var glow = Picture("Sparks/glow", 230);
        glow.Color = Color.White.WithAlpha(0.45f);
        var stars = Plate("Ui/counter_pill", 128, 54).With(Picture("Ui/icon_star", 60).At(Align.Left, -14, 2), item.txt_star.At(Align.Center, 16, 1));
        item.Racer = new RectNode("Racer").Filling().With(item.Car.At(Align.Left, atStart, low), stars.At(Align.Left, 114, 66),
            item.txt_name.At(Align.Left, 256, 66), item.txt_name_me.At(Align.Left, 256, 66));
        var prize = new RectNode("Prize", 180, 200, item.Prize)
            .With(glow, item.img_num.At(Align.Center, 0, 28), item.txt_num.At(Align.Center, 0, -54));
        return item.Framed(Width, Height).With(item.txt_rank.At(Align.Left, 4, 0), prize.At(Align.Right, -4, 0), item.Racer);
    }

    static Label Named(TextStyle? style = null)
    {
        var label = NameLabel.Build(42, 540, style);
        label.Align = Align.Left;
        return label;
    }

    /// <param name="index">Its place, counted from 0.</param>
    public void Refresh(Robot data, int index)
    {
        txt_rank.Text = (index + 1).ToString();
        txt_rank.Style = data.isme ? Tone.Yellow.Letters : Tone.InkLetters;
        txt_star.Text = data.starnum.ToString();
        txt_name.Text = data.isme ? "" : data.name;
        txt_name_me.Text = data.isme ? data.name : "";
        img_bg.Node.Active = data.isme;
        Car.Paint(Array.IndexOf(PlayerInfoManager.instance.CurSettingInfo.Robots, data));
        var reward = DataHelper.GetRaceRankReward(index + 1);
        Prize.Node.Active = reward is not null;
        if (reward is null)
            return;
        txt_num.Text = reward[1].ToString();
        SpriteHelper.SetImage(img_num, ConstValue.UIPropIconPath + DataHelper.GetResVO(reward[0])?.icon, UIKey.UI_RaceRank, false);
    }

    /// <summary>The car rolls in on the lane where it was last seen, and changes over to its own.</summary>
    /// <param name="share">Its stars against the leader's, from 0 to 1.</param>
    /// <param name="lanesDown">How far below that lane lies.</param>
    public void RollIn(float share, int lanesDown, float wait)
    {
        var place = new Vector2(atStart + share * (atFinish - atStart), low);
        // At the start the wind would blow over the number.
        Car.Wind.Node.Active = share > 0.25f;
        Car.RectNode.AnchoredPosition = place - new Vector2(Width, 0);
        Car.RectNode.MoveAnchoredTo(place, rollTime).With(Ease.OutQuad).After(wait);
        if (lanesDown == 0)
            return;
        foreach (var part in (RectNode[])[Racer, img_bg.RectNode])
        {
            var home = part.AnchoredPosition;
            part.AnchoredPosition -= new Vector2(0, lanesDown * Height);
            part.MoveAnchoredTo(home, overtakeTime).With(Ease.InOutQuad).After(wait + rollTime);
        }
    }

    /// <summary>The race is over: the car crosses the line and stops.</summary>
    public void Finish(float wait)
    {
        var place = new Vector2(pastFinish - Car.HalfLength, low);
        Car.RectNode.MoveAnchoredTo(place, finishTime).With(Ease.OutQuad).After(wait).Then(() => Car.Motion.SetTrigger("stand"));
    }
}
