/*
 * Builds the node tree of the race box: landscape, grass and road at the back, then the lights,
 * the finish, the five lanes, and the title and buttons on top. Build fills the panel's fields
 * first and then places the same objects in the tree, so the panel's other half can fill, move and
 * hide them without searching.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class RaceRankPanel
{
    /// <summary>The ground goes on at both sides of wide windows.</summary>
    const float groundWidth = 3 * 1080;

    /// <summary>
    /// The road is the five lanes plus a curb above and below: 2 * 28 + 5 * 212 = 1116. Lights,
    /// finish and lanes therefore start one curb below the road's upper edge.
    /// </summary>
    const float aboveRoad = 498, curb = 28, roadHeight = 2 * curb + places * RaceRankItem.Height;

    [Template(address)]
    static Node Build()
    {
        var panel = new RaceRankPanel
        {
            btn_close = CloseButton(),
            btn_ok = WideButton(Tone.Green, "event_race_ok", 540, 180),
            btn_claim = WideButton(Tone.Green, "ui_win_claim", 540, 180),
            txt_time = Countdown.Text(),
            img_race = Blank(groundWidth, 500),
            Sky = new PlainFill(),
            items = [.. Enumerable.Range(0, places).Select(static _ => RaceRankItem.Build())],
        };
        panel.img_race.Repeats = true;
        // The lights have a frame of their own, as wide as the ground, so that the finish can lie
        // between them and the cars. Both frames use the same step down, which keeps each light
        // behind its lane.
        var lights = Frame(groundWidth, places * RaceRankItem.Height);
        var lanes = Frame(RaceRankItem.Width, places * RaceRankItem.Height);
        for (var place = 0; place < places; place++)
        {
            var down = -place * RaceRankItem.Height;
            lights.With(panel.items[place].img_bg.Framed(groundWidth, RaceRankItem.Height).At(Align.Upper, 0, down));
            lanes.With(panel.items[place].At(Align.Upper, 0, down));
        }
        // The animation finds its parts by the names "Head" and "Foot" given below; renaming a
        // node there would leave it without its movement.
        var column = new RectNode("Column", Canvas.Reference.X, Canvas.Reference.Y, new Fader(), new Animator(new Animation("appear", 0.5f)
            .Fade("", Ease.Linear, (0, 0), (0.12f, 1))
            .Shift("Head", Ease.OutBack, (0, new(0, 330)), (0.32f, default)).Zoom("Foot", Ease.OutBack, (0.2f, 0), (0.5f, 1))));
        // The order of the children matters: later ones lie over earlier ones.
        return Cover(panel, BoxOrder.Main, panel.Sky.Framed(10, 10, new TouchArea(),
            new Fader(), new Animator(new Animation("appear", 0.12f).Fade("", Ease.Linear, (0, 0), (0.12f, 1)))).Filling(), column.With(
            new PlainFill(Color.Hex("#2F8A48")).Framed(groundWidth, 4000).At(Align.Upper, 0, -aboveRoad - roadHeight),
            panel.img_race.At(Align.Upper),
            Ground("race_grass", 400).At(Align.Upper, 0, -aboveRoad - roadHeight),
            Ground("race_road", roadHeight).At(Align.Upper, 0, -aboveRoad),
            lights.At(Align.Upper, 0, -aboveRoad - curb),
            Picture("Events/race_finish").At(Align.UpperLeft, 816, -aboveRoad - curb),
            lanes.At(Align.Upper, 0, -aboveRoad - curb),
            new RectNode("Head").Filling().With(
                Plate("Ui/title_red", 740, 186).At(Align.Upper, 0, -34)
                    .With(Words("event_race_title", 84, 600, Tone.Red.Letters, upper: true).At(Align.Center, 0, 8)),
                Countdown.Build(panel.txt_time).At(Align.Upper, 0, -224),
                panel.btn_close.At(Align.UpperRight, -22, -56)),
            Frame(10, 10, panel.btn_ok, panel.btn_claim).Named("Foot").At(Align.Lower, 0, 150)));
    }

    static Image Ground(string art, float height)
    {
        var ground = Plate("Events/" + art, groundWidth, height);
        ground.Repeats = true;
        return ground;
    }
}
