using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A tile that shows what a ball gives as a thing; grey when it gives nothing of the kind.</summary>
public sealed class BallPower : Component
{
    const float width = 402, height = 290;

    public Image Ground = null!;
    public RectNode Things = null!;
    public Label Value = null!;
    public Label None = null!;
    public Label Title = null!;

    /// <summary>Pictures of the ball itself; of many there are as many as it gives.</summary>
    public Image[] Pictures = [];

    /// <summary>A pile of balls, the widest row below.</summary>
    public static BallPower Balls()
    {
        var balls = new List<Image>();
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 4 - row; i++)
                balls.Add(Blank(54, 54).At(Align.Center, (i - (3 - row) / 2f) * 49, row * 42 - 62));
        return Build("ui_ball-bag_title_additional", [.. balls], [.. balls]);
    }

    /// <summary>A golden piece more behind the first bounce.</summary>
    public static BallPower AimLine()
    {
        var ball = Blank(62, 62).At(Align.Center, -92, -56);
        return Build("ui_ball-bag_title_aim-line", [ball], Bounce(), ball);
    }

    /// <summary>A handful of balls, and more of them.</summary>
    public static RectNode Cluster()
    {
        var sign = new RectNode("Cluster");
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-30, -32), (30, -32), (-42, 10), (42, 10), (0, 36)])
            sign.With(Picture("Balls/ball", 62).At(Align.Center, x, y));
        return sign.With(Picture("Ui/icon_plus", 56).At(Align.Center, 52, -44));
    }

    /// <summary>The aim line up to a brick, and golden from there on.</summary>
    public static RectNode Bounce()
    {
        var line = new RectNode("Bounce").With(Plate("Ui/progress_fill_purple", 200, 26).At(Align.Center, 0, 82));
        for (var i = 1; i <= 5; i++)
        {
            line.With(Dot(Color.White, -92 + i * 18.4f, -56 + i * 24));
            if (i < 5)
                line.With(Dot(Tone.Yellow.Main, i * 19, 64 - i * 27));
        }
        return line;

        static Image Dot(Color color, float x, float y)
        {
            var dot = Picture("Sparks/aim_dot", 24);
            dot.Color = color;
            return dot.At(Align.Center, x, y);
        }
    }

    static BallPower Build(string title, Image[] pictures, params ReadOnlySpan<Node> things)
    {
        var power = new BallPower
        {
            Ground = Plate("Ui/panel_blue", width, height), Things = new RectNode("Things"), Pictures = pictures,
            Value = Text(78, 150, Tone.Blue.Letters), None = Text(46, 340, Tone.Grey.Letters), Title = Words(title, 42, 370, Tone.Blue.Letters),
        };
        power.Value.Color = Tone.Yellow.Light;
        return power.Framed(width, height).With(power.Ground.Filling(), power.Things.With(things).At(Align.Center, -72, 28),
            power.Value.At(Align.Right, -16, 28), power.None.At(Align.Center, 0, 28), power.Title.At(Align.Lower, 0, 20));
    }

    public void Show(BallVO ball, int amount)
    {
        var gives = amount > 0;
        Things.Active = Value.Node.Active = gives;
        None.Node.Active = !gives;
        Ground.Sprite = Kit.Art(gives ? "Ui/panel_blue" : "Ui/panel_white");
        Ground.Color = gives ? Color.White : Color.Hex("#D5D3DE");
        Title.Style = (gives ? Tone.Blue : Tone.Grey).Letters;
        Value.Text = "+" + amount;
        None.Text = LanUtil.getValue("popup_ball-bag_text_none");
        // Five make a lower pile, of the rows of three and two.
        var first = Pictures.Length > 1 && amount <= 5 ? 4 : 0;
        for (var i = 0; i < Pictures.Length; i++)
        {
            Pictures[i].Sprite = Kit.Art(BallLook.Art(ball));
            Pictures[i].Node.Active = Pictures.Length == 1 || i >= first && i < first + amount;
        }
    }
}
