using static BrickVolley.BrickAct;
using static BrickVolley.BrickHurt;
using static BrickVolley.BrickShow;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// The play in which a new brick is shown: a ball hits it, and it does one thing. They stand with the kinds, each
/// family's in a list of templates; kinds of which this can't show what matters have a play of their own.
/// </summary>
/// <param name="File">Named by the table of new bricks.</param>
/// <param name="Art">The brick's picture, or several that lie on each other.</param>
/// <param name="Other">What it becomes, lets out or takes with it.</param>
/// <param name="Size">In cells.</param>
/// <param name="Words">The text of plays that stand alone.</param>
sealed record BrickPlay(string File, string Art, BrickAct Act, BrickHurt Hurt = BrickHurt.Nothing, string Other = "", float Size = 1, string Words = "", bool HasPlate = false)
{
    const string guide = "../Prefabs/Sprites/GuideBrick/";

    public static IEnumerable<Template> Templates(params BrickPlay[] plays) =>
        plays.Select(static play => play.Template());

    /// <summary>For a play that a family builds by itself.</summary>
    public static Template Own(string file, Func<Node> build) => new($"Assets/Prefabs/UI/NewBrickGuide/{file}.prefab", build);

    Template Template() => Own(File, () => HasPlate ? Plated(File, Words, Build(this)) : Build(this));

    /// <summary>In a frame of its own, with its text below if there is one.</summary>
    public static Node Plated(string name, string text, Node stage)
    {
        var alone = new RectNode(name, 660, 420).With(BrickShow.Frame("Ui/panel_purple").At(Align.Center), stage.At(Align.Center));
        if (text == "")
            return alone;
        var words = Kit.Words(text, 42, 630).Dark();
        words.RectNode.Height = 140;
        return alone.With(words.At(Align.Center, 0, -275));
    }

    static Node Build(BrickPlay row)
    {
        var play = new Animation("play", Length);
        var stage = Stage(play, Around(row));
        // What it becomes or lets out begins behind it.
        if (row.Other != "")
            stage.With(Layers("Other", row.Other, Cell, Place(0, 0)));
        stage.With(Layers("Thing", row.Art, Cell * row.Size, Place(0, 0)));
        var goal = Place(0, 0) - new Vector2(0, Cell * row.Size / 2 + 20);
        stage.With(row.Act == Redirects ? Ball(play, Place(0, 0), new(120, 190)) : Ball(play, goal));
        stage.With(row.Hurt == BrickHurt.Row ? Beam(play) : Flash(play));
        Move(play, row);
        // An empty field says nothing, so it fills again soon.
        var othersBack = row.Hurt == BrickHurt.Field ? 1.5f : Reset;
        foreach (var (column, brick) in Around(row))
            if (IsHurt(row.Hurt, column, brick))
                play.Zoom(NameOf(column, brick), Ease.OutQuad, (0, 1), (Hit + 0.1f, 1), (Done, 0), (othersBack, 0), (othersBack + 0.4f, 1));
        return stage;
    }

    static Node Layers(string name, string art, float height, Vector2 at)
    {
        var layers = art.Split('+');
        var lowest = Part(name, ArtOf(layers[0]), height, at);
        foreach (var layer in layers[1..])
        {
            var picture = Picture(ArtOf(layer));
            picture.Node.Zoom = height / Kit.Art(ArtOf(layers[0])).Size.Y;
            lowest.With(picture);
        }
        return lowest;
    }

    static string ArtOf(string name) => name.StartsWith("show_", StringComparison.Ordinal) ? guide + name : "Bricks/" + name;

    /// <summary>Room is left where the new brick moves.</summary>
    static IEnumerable<(int, int)> Around(BrickPlay row)
    {
        for (var column = -2; column <= 2; column++)
        {
            var isWide = row.Size > 1.4f || row.Act is Drifts or Spins;
            if (column != 0 && !(isWide && Math.Abs(column) < 2) && row.Act != Drifts)
                yield return (column, 0);
            if (row.Act is not (Rises or Redirects) && row.Size <= 1.4f || Math.Abs(column) == 2)
                yield return (column, 1);
        }
    }

    static bool IsHurt(BrickHurt hurt, int column, int row) => hurt switch
    {
        All => Math.Abs(column) <= 1,
        Field => true,
        BrickHurt.Row => row == 0,
        One => (column, row) == (2, 1),
        _ => false,
    };

    /// <summary>Without the new brick the play says nothing, so it is soon back; only what it has become stays for a while.</summary>
    static float BackAt(BrickPlay row) => row.Act == Changes ? Reset : row.Hurt == BrickHurt.Field ? Done : 1.6f;

    static void Move(Animation play, BrickPlay row)
    {
        (float, float)[] hit = [(0, 1), (Hit, 1), (Hit + 0.07f, 0.86f), (Hit + 0.22f, 1)];
        (float, float)[] gone = [(0, 1), (Hit, 1), (Done - 0.1f, 0), (BackAt(row), 0), (BackAt(row) + 0.4f, 1)];
        switch (row.Act)
        {
            case Breaks:
                play.Zoom("Thing", Ease.OutQuad, gone);
                break;
            case Collected:
                play.Zoom("Thing", Ease.OutQuad, (0, 1), (Hit, 1), (Hit + 0.2f, 1.3f), (1.7f, 0), (1.9f, 0), (2.2f, 1))
                    .Shift("Thing", Ease.InOutQuad, (0, default), (Hit + 0.15f, default), (1.7f, new(230, 120)), (1.9f, new(230, 120)), (1.91f, default));
                break;
            case Changes:
                play.Zoom("Thing", Ease.OutQuad, gone).Zoom("Other", Ease.OutBack, (0, 0), (Hit + 0.1f, 0), (Done + 0.2f, 1), (Reset, 1), (Length, 0));
                return;
            case Spins:
                play.Turn("Thing", Ease.Linear, (0, 0), (Length, 360));
                break;
            case Drifts:
                play.Shift("Thing", Ease.InOutSine, (0, new(-150, 0)), (Hit, default), (Length / 2, new(150, 0)), (Length, new(-150, 0)));
                break;
            case Rises:
                play.Shift("Thing", Ease.InQuad, (0, default), (Hit, default), (2.2f, new(0, 250)), (2.21f, default))
                    .Fade("Thing", Ease.Linear, (0, 1), (1.6f, 1), (2.2f, 0), (2.6f, 1));
                break;
            case Fades:
                play.Fade("Thing", Ease.InOutSine, (0, 1), (1.2f, 1), (1.8f, 0.2f), (2.7f, 0.2f), (Length, 1));
                break;
            case Launches:
                play.Zoom("Thing", Ease.OutQuad, row.Size > 1 ? hit : gone)
                    .Shift("Other", Ease.InQuad, (0, default), (Hit, default), (Done + 0.15f, Place(2, 1) - Place(0, 0)), (Length, Place(2, 1) - Place(0, 0)))
                    .Zoom("Other", Ease.OutQuad, (0, 0), (Hit, 0), (Hit + 0.1f, 0.9f), (Done + 0.1f, 0.9f), (Done + 0.15f, 0), (Length, 0))
                    .Turn("Other", Ease.Linear, (0, -60));
                break;
            default:
                play.Zoom("Thing", Ease.OutQuad, hit);
                break;
        }
    }
}
