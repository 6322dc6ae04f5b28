/*
 * Turns a table of rows into templates, one small scene for each new brick, which
 * NewBrickGuidePanel loads from the same folder. Build sets a stage with neighbouring bricks, adds
 * the new brick and what it becomes or lets out, then a ball and a flash or beam. Move animates
 * the new brick by its Act, while Hurt picks the neighbours that vanish. All of it goes into one
 * Animation whose tracks find nodes by name, so "Thing", "Other" and NameOf must match the nodes
 * that were built. Hit, Done, Reset and Length are the clock that ball, bricks and effects share.
 */
using static BrickVolley.BrickShow;
using static BrickVolley.BrickShows.Act;
using static BrickVolley.BrickShows.Hurt;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The plays in which new bricks are shown, one row each.</summary>
static class BrickShows
{
    /// <summary>What the new brick does when it is hit.</summary>
    internal enum Act { Stays, Breaks, Collected, Changes, Turns, Spins, Drives, Drifts, Rises, Fades, Spreads, Releases, Launches, Redirects }

    /// <summary>Which of the bricks around it go too.</summary>
    internal enum Hurt { Nothing, All, Field, Row, Column, One }

    /// <param name="File">Named by the table of new bricks.</param>
    /// <param name="Art">The brick's picture, or several that lie on each other.</param>
    /// <param name="Other">What it becomes, lets out or takes with it.</param>
    /// <param name="Size">In cells.</param>
    /// <param name="Words">The text of plays that stand alone.</param>
    sealed record Row(string File, string Art, Act Act, Hurt Hurt = Nothing, string Other = "", float Size = 1, string Words = "", bool HasPlate = false);

    const string guide = "../Prefabs/Sprites/GuideBrick/";

    /// <summary>
    /// Hurt.Row keeps its prefix because a bare Row means the record in this class. Words count
    /// only together with HasPlate, since Build returns before it reads them otherwise.
    /// </summary>
    static readonly Row[] rows =
    [
        new("show_bomb", "bomb_2x2", Breaks, Field, Size: 1.35f),
        new("Show_Laser", "laser_horizontal", Stays, Hurt.Row, Words: "ui_tip_laser", HasPlate: true),
        new("show_bubble", "bubble", Collected),
        new("Show_Multidirectional", "gun_base+gun_barrel", Redirects, Words: "ui_tip_gun", HasPlate: true),
        new("show_cracker_horizontal", "line_bomb+line_bomb_arrows_horizontal", Breaks, Hurt.Row),
        new("show_windmills", "rotation_bar", Spins, Words: "ui_tip_windmill", Size: 0.6f, HasPlate: true),
        new("show_box_rocke", "missile", Launches, One, "missile_rocket"),
        new("show_miniral", "coke", Collected),
        new("show_switch_on", "switch+switch_on", Changes, Other: "switch+switch_off"),
        new("show_cloud", "cloud", Drifts),
        new("Show_RotationCan", "rotation_can", Redirects, Words: "ui_tip_can", HasPlate: true),
        new("show_cage_cage", "show_cage", Collected, All),
        new("show_balloon", "balloon", Rises),
        new("show_campass_e", "compass_east", Changes, Other: "compass_south"),
        new("show_pizza", "show_pizza01", Breaks, Size: 1.5f),
        new("show_clay", "clay", Stays),
        new("show_blackcandy", "ninja", Breaks, One, "ninja"),
        new("show_toast", "toaster", Releases, Other: "toast_slice"),
        new("show_watermellon", "watermelon", Changes, Other: "watermelon_piece"),
        new("show_shadow_visible", "ghost", Fades),
        new("show_chocolate", "chocolate", Spreads),
        new("show_Washer", "washer", Releases, Other: "bubble", Size: 1.5f),
        new("show_fox", "hay", Changes, Other: "fox"),
        new("show_stoneStatue", "stone_statue_1", Breaks),
        new("show_refrigerator", "refrigerator", Releases, Other: "coke", Size: 1.5f),
        new("show_sugarcoated", "candy_haw", Collected),
        new("show_lego", "lego_blue", Collected),
        new("show_OrangeJuice", "orange", Collected),
        new("show_truck", "truck_2x1", Drives),
        new("show_virus", "virus", Spreads),
        new("show_bottle", "show_bottle_mixed_juice", Stays, One, Size: 1.5f),
        new("show_train", "train_head", Drives),
        new("show_traffic", "traffic_light_2x1+traffic_left_on", Drives),
        new("show_healpack", "cure", Breaks),
        new("show_missilelauncher", "missile_launcher", Launches, One, "missile_rocket", 1.5f),
        new("show_chicken", "chicken", Changes, Other: "chicken_open"),
        new("show_sunflower", "sunflower", Stays, All),
        new("show_hourGlass", "hour_glass", Breaks),
        new("show_fruitBasket", "fruit_basket", Releases, Other: "kiwi", Size: 1.5f),
        new("Show_Variety", "variety", Changes, Other: "surprise", HasPlate: true),
        new("Show_SnowLaucher", "snow_launcher", Launches, Other: "snow", HasPlate: true),
    ];

    /// <summary>
    /// File is part of the template's path, so odd spellings such as "show_miniral" must stay as
    /// the table has them. Build runs only when a template is asked for.
    /// </summary>
    [TemplateList]
    static IEnumerable<Template> List() =>
        rows.Select(row => new Template($"Assets/Prefabs/UI/NewBrickGuide/{row.File}.prefab", () => Build(row)));

    /// <summary>
    /// The order of the With calls matters: what is added later lies in front.
    /// </summary>
    static Node Build(Row row)
    {
        var play = new Animation("play", Length);
        var stage = Stage(play, Around(row));
        // What it becomes or lets out begins behind it.
        if (row.Other != "" || row.Act == Spreads)
            stage.With(Layers("Other", row.Act == Spreads ? row.Art : row.Other, Cell, row.Act switch
            {
                Spreads => Place(1, 0),
                Breaks => Place(2, 1),
                _ => Place(0, 0),
            }));
        stage.With(Layers("Thing", row.Art, Cell * row.Size, Place(0, 0)));
        // The ball stops below the brick's lower edge, so the point sinks with the size: a brick
        // of size 1.5 gives three quarters of a cell plus 20 under the centre. Redirects instead
        // takes the ball into the centre and passes a second point for its way on.
        var goal = Place(0, 0) - new Vector2(0, Cell * row.Size / 2 + 20);
        stage.With(row.Act == Redirects ? Ball(play, Place(0, 0), new(120, 190)) : Ball(play, goal));
        stage.With(row.Hurt == Hurt.Row ? Beam(play) : Flash(play));
        Move(play, row);
        // Around gives the same places here as it gave the stage, so a track is only made for a
        // neighbour that exists. Neighbours come back at the same time as a brick that uses the
        // "gone" keys, because both ask BackAt.
        foreach (var (column, brick) in Around(row))
            if (IsHurt(row.Hurt, column, brick))
                play.Zoom(NameOf(column, brick), Ease.OutQuad, (0, 1), (Hit + 0.1f, 1), (Done, 0), (BackAt(row), 0), (BackAt(row) + 0.4f, 1));
        if (!row.HasPlate)
            return stage;
        // Plays with a plate bring their own frame and text. The text is centred 275 below the
        // middle, beyond the node's half height of 210, so it hangs under the picture.
        var alone = new RectNode(row.File, 660, 420).With(BrickShow.Frame("Ui/panel_purple").At(Align.Center), stage.At(Align.Center));
        if (row.Words != "")
        {
            var words = Words(row.Words, 42, 630).Dark();
            words.RectNode.Height = 140;
            alone.With(words.At(Align.Center, 0, -275));
        }
        return alone;
    }

    /// <summary>
    /// Stacks the pictures of a name such as "switch+switch_on". Only the lowest gets the node's
    /// name, and the others are its children, so one track moves the whole stack.
    /// </summary>
    static Node Layers(string name, string art, float height, Vector2 at)
    {
        var layers = art.Split('+');
        var lowest = Part(name, ArtOf(layers[0]), height, at);
        foreach (var layer in layers[1..])
        {
            var picture = Picture(ArtOf(layer));
            // Upper layers take the scale of the lowest and not its height, which keeps their
            // proportions: if the lowest is 200 high and drawn at 100, each layer above it is
            // zoomed to 0.5.
            picture.Node.Zoom = height / Art(ArtOf(layers[0])).Size.Y;
            lowest.With(picture);
        }
        return lowest;
    }

    /// <summary>
    /// "show_cage" comes from the guide's own folder, "bubble" from "Bricks/". The test is for
    /// lower case only, so "Show_" in an art name would lead to "Bricks/".
    /// </summary>
    static string ArtOf(string name) => name.StartsWith("show_", StringComparison.Ordinal) ? guide + name : "Bricks/" + name;

    /// <summary>Room is left where the new brick moves.</summary>
    static IEnumerable<(int, int)> Around(Row row)
    {
        for (var column = -2; column <= 2; column++)
        {
            // Wide bricks need the places beside them. The bomb with its 1.35 stays under the
            // limit and keeps all nine neighbours.
            var isWide = row.Size > 1.4f || row.Act is Drives or Drifts or Spins || row.Art == "train_head";
            // Row 0 is the new brick's own: its place in column 0 stays free, a wide brick also
            // clears columns -1 and 1, and one that drives or drifts clears the whole row.
            if (column != 0 && !(isWide && Math.Abs(column) < 2) && row.Act is not (Drives or Drifts))
                yield return (column, 0);
            // The "and" binds before the "or", so the outer columns have a brick in row 1 in every
            // play. IsHurt relies on that for One, which means (2, 1). A toaster clears only
            // columns -1 to 1 here, where its slice comes up.
            if (row.Act is not (Rises or Redirects or Releases) && row.Size <= 1.4f || Math.Abs(column) == 2)
                yield return (column, 1);
        }
    }

    /// <summary>
    /// Column 0 is the new brick's and row 1 lies above it. All means the neighbours that touch it,
    /// at most five: two beside it and three above.
    /// </summary>
    static bool IsHurt(Hurt hurt, int column, int row) => hurt switch
    {
        All => Math.Abs(column) <= 1,
        Field => true,
        Hurt.Row => row == 0,
        Hurt.Column => column == 0,
        One => (column, row) == (2, 1),
        _ => false,
    };

    /// <summary>An empty field says nothing, so it fills again soon.</summary>
    static float BackAt(Row row) => row.Hurt == Field ? 1.6f : Reset;

    /// <summary>
    /// Keys are pairs of time and value. Visible motion ends at Length as it began, so the end of a
    /// play joins its start. "hit" is a short dip to 0.86 for bricks that stay, "gone" shrinks a
    /// brick away and lets it grow again from BackAt.
    /// </summary>
    static void Move(Animation play, Row row)
    {
        (float, float)[] hit = [(0, 1), (Hit, 1), (Hit + 0.07f, 0.86f), (Hit + 0.22f, 1)];
        (float, float)[] gone = [(0, 1), (Hit, 1), (Done - 0.1f, 0), (BackAt(row), 0), (BackAt(row) + 0.4f, 1)];
        switch (row.Act)
        {
            case Breaks:
                play.Zoom("Thing", Ease.OutQuad, gone);
                // The partner stands on (2, 1), the neighbour that One removes, and shrinks a
                // little after the first brick, so the two seem to go as a pair.
                if (row.Other != "")
                    play.Zoom("Other", Ease.OutQuad, (0, 1), (Hit + 0.2f, 1), (Done + 0.1f, 0), (Reset, 0), (Length, 1));
                break;
            case Collected:
                // The brick swells to 1.3, then shrinks while it flies off. It jumps home within
                // 0.01 seconds at Reset, when its zoom is still about 0 and nobody sees it.
                play.Zoom("Thing", Ease.OutQuad, (0, 1), (Hit, 1), (Hit + 0.2f, 1.3f), (1.7f, 0), (Reset, 0), (Length, 1))
                    .Shift("Thing", Ease.InOutQuad, (0, default), (Hit + 0.15f, default), (1.7f, new(230, 120)), (Reset, new(230, 120)), (Reset + 0.01f, default));
                break;
            case Changes:
                // The old form shrinks as the new one grows in the same place. Between Reset and
                // Length they swap back.
                play.Zoom("Thing", Ease.OutQuad, gone).Zoom("Other", Ease.OutBack, (0, 0), (Hit + 0.1f, 0), (Done + 0.2f, 1), (Reset, 1), (Length, 0));
                return;
            case Spins:
                play.Turn("Thing", Ease.Linear, (0, 0), (Length, 360));
                break;
            case Drives:
                // It waits 90 to the right, drives to 150 on the left after the hit, and returns
                // between Reset and Length.
                play.Zoom("Thing", Ease.OutQuad, hit)
                    .Shift("Thing", Ease.InOutQuad, (0, new(90, 0)), (Hit + 0.2f, new(90, 0)), (2, new(-150, 0)), (Reset, new(-150, 0)), (Length, new(90, 0)));
                break;
            case Drifts:
                // The key at Hit puts it in the middle just when the ball arrives.
                play.Shift("Thing", Ease.InOutSine, (0, new(-150, 0)), (Hit, default), (Length / 2, new(150, 0)), (Length, new(-150, 0)));
                break;
            case Rises:
                // The fade reaches 0 at 2.2, together with the top of the rise, so the jump back
                // down at Reset can't be seen.
                play.Shift("Thing", Ease.InQuad, (0, default), (Hit, default), (2.2f, new(0, 250)), (Reset, new(0, 250)), (Reset + 0.01f, default))
                    .Fade("Thing", Ease.Linear, (0, 1), (1.6f, 1), (2.2f, 0), (Reset, 0), (Length, 1));
                break;
            case Fades:
                play.Fade("Thing", Ease.InOutSine, (0, 1), (1.2f, 1), (1.8f, 0.2f), (2.7f, 0.2f), (Length, 1));
                break;
            case Spreads:
                // "Other" is a second picture of the brick itself, which Build put on (1, 0). It
                // grows over the neighbour there, and that one needs no track.
                play.Zoom("Other", Ease.OutBack, (0, 0), (1.5f, 0), (1.8f, 1), (Reset, 1), (Length, 0));
                break;
            case Releases:
                // What is let out starts hidden behind the brick and rises 1.25 cells, into the
                // places that Around left empty.
                play.Zoom("Thing", Ease.OutQuad, hit)
                    .Shift("Other", Ease.OutQuad, (0, default), (Hit + 0.1f, default), (1.4f, new(0, Cell * 1.25f)), (Reset, new(0, Cell * 1.25f)), (Length, default))
                    .Zoom("Other", Ease.OutBack, (0, 0), (Hit + 0.1f, 0), (1.2f, 1), (Reset, 1), (Length, 0));
                break;
            case Launches:
                // A launcher bigger than one cell stays and only dips; a smaller one is used up.
                // Shifts count from the node's own place, hence the difference of two places as
                // the target. The shot is zoomed to 0 on arrival, so it needn't fly back. The
                // single key of Turn holds it at -60 degrees.
                play.Zoom("Thing", Ease.OutQuad, row.Size > 1 ? hit : gone)
                    .Shift("Other", Ease.InQuad, (0, default), (Hit, default), (Done + 0.15f, Place(2, 1) - Place(0, 0)), (Length, Place(2, 1) - Place(0, 0)))
                    .Zoom("Other", Ease.OutQuad, (0, 0), (Hit, 0), (Hit + 0.1f, 0.9f), (Done + 0.1f, 0.9f), (Done + 0.15f, 0), (Length, 0))
                    .Turn("Other", Ease.Linear, (0, -60));
                break;
            // Stays and Redirects end here: the brick only dips, and the ball, beam or neighbours
            // show the rest.
            default:
                play.Zoom("Thing", Ease.OutQuad, hit);
                break;
        }
    }
}
