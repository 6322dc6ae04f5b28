/*
 * Shows the widgets together on one screen: buttons, switches, filled pictures, a slider, a text
 * input, a drop-down and two scrolling areas. Build stacks them in a column, and each helper makes
 * one widget, ties its parts to it and returns it for further placing. A part such as a fill or a
 * label is both assigned to its widget and added below it as a child. The long list is filled only
 * when the scene starts, by WidgetList.
 */
using static BrickVolley.Engine.Frames;

namespace BrickVolley.Pictures;

/// <summary>Every widget once, to see and to feel.</summary>
static class WidgetScene
{
    static readonly TextStyle outlined = new("Outlined") { OutlineColor = Color.Hex("#2A1F4F"), OutlineWidth = 0.09f, Lip = 0.05f };

    [Template("Scenes/Widgets")]
    static Node Build()
    {
        // Keeps a default font that is already set and reads one only when there is none.
        Font.Default ??= Assets.Get<Font>("Assets/Fonts/Fredoka-Bold.ttf");
        // The first two switches share this group, and the third has none and turns by itself.
        var toggles = new ToggleGroup();
        return new Node("Widgets", new Camera()).With(
            new RectNode("Screen", new Canvas(), new PlainFill(Color.Hex("#2B2263"))).With(
                Text("Widgets", 90).Sized(600, 120).At(Align.Upper, 0, -30),
                new RectNode("Box", 960, 1640, Picture("box"), new ColumnLayout { Spacing = 28, Padding = new(50, 70, 50, 50) }).With(
                    Row(24, Press("green", "Go"), Press("blue", "More"), Press("red", "Off", isOn: false)),
                    new RectNode("Switches", toggles, new RowLayout { Spacing = 40 }, new FitContent())
                        .With(Switch(toggles, true), Switch(toggles, false), Switch(null, true), Turning(0.3f), Turning(0.8f), Grey()),
                    Progress(0.35f),
                    Row(30, Input("Your name"), Choice("Easy", "Medium", "Hard")),
                    Strip(),
                    List()).At(Align.Lower, 0, 60)));
    }

    /// <summary>
    /// Ignores the pointer, so a label on a button does not catch the press. The height is 1.3
    /// times the letter size: 56 gives 72.8.
    /// </summary>
    static Label Text(string text, float size, TextStyle? style = null)
    {
        var label = new Label { Text = text, Size = size, Style = style ?? outlined, TakesPointer = false };
        return label.Framed(200, size * 1.3f);
    }

    static Image Picture(string name) => new(Assets.Get<Sprite>($"Assets/Art/Ui/{name}.png"));

    /// <summary>
    /// A button that is off is grey as well as dead to the pointer, so its look and its state
    /// agree.
    /// </summary>
    static Button Press(string color, string text, bool isOn = true)
    {
        var picture = Picture("button_" + color);
        picture.IsGrey = !isOn;
        return new Button { IsInteractable = isOn }.Framed(260, 120, picture).With(Text(text, 56).Filling(bottom: 12));
    }

    /// <summary>
    /// Both marks fill the same frame, so the toggle can change its look by showing one or the
    /// other.
    /// </summary>
    static Toggle Switch(ToggleGroup? group, bool isOn)
    {
        var on = new RectNode("On", Picture("toggle_on"));
        var off = new RectNode("Off", Picture("toggle_off"));
        return new Toggle { OnMark = on, OffMark = off, Group = group, IsOn = isOn }.Framed(120, 64)
            .With(on.Filling(), off.Filling());
    }

    static Image Turning(float amount)
    {
        var image = Picture("icon_star");
        image.FillWay = FillWay.Clockwise;
        image.Amount = amount;
        return image.Framed(90, 90);
    }

    /// <summary>
    /// The frame of 120 by 90 is not square; keeping the aspect stops the picture from being
    /// stretched.
    /// </summary>
    static Image Grey()
    {
        var image = Picture("icon_gift");
        image.IsGrey = image.KeepsAspect = true;
        return image.Framed(120, 90);
    }

    static Slider Progress(float share)
    {
        var fill = new RectNode("Fill", Picture("progress_fill_green"));
        var knob = new RectNode("Handle", 80, 80, Picture("toggle_knob"));
        return new Slider { Fill = fill, Handle = knob, IsInteractable = true, Value = share }
            .Framed(800, 60, Picture("progress_trough")).With(fill.Filling(), knob);
    }

    static TextInput Input(string hint)
    {
        var label = Text("", 44, TextStyle.Plain);
        label.Color = Color.Hex("#2A1F4F");
        label.Align = Align.Left;
        var empty = Text(hint, 44, TextStyle.Plain);
        empty.Color = Color.Hex("#2A1F4F").WithAlpha(0.4f);
        empty.Align = Align.Left;
        // Label and hint have the same margins, so typed text begins where the hint stood.
        return new TextInput { Label = label, Hint = empty, MaxLength = 12 }
            .Framed(420, 90, Picture("input_field"), new Clip()).With(label.Filling(24, 0, 24), empty.Filling(24, 0, 24));
    }

    static DropDown Choice(params string[] options)
    {
        var label = Text("", 44);
        var row = new RectNode("Row", 320, 80, new Button(), Picture("button_small_blue")).With(Text("", 40).Filling(bottom: 6));
        // A canvas of its own with order 10 lifts the open list over the widgets below. The pivot
        // at its upper edge makes it hang down from the button.
        var list = new RectNode("List", new Canvas { Order = 10 }, new ColumnLayout { Spacing = 4 }, new FitContent()) { Pivot = new(0.5f, 1) }.With(row);
        return new DropDown { Label = label, List = list, Row = row, Options = [.. options] }
            .Framed(320, 90, Picture("button_small_purple")).With(label.Filling(bottom: 8), list.At(Align.Lower));
    }

    static ScrollArea Strip()
    {
        var icons = Row(16);
        for (var i = 0; i < 14; i++)
            icons.With(new Button().Framed(130, 130, Picture(i % 2 == 0 ? "icon_diamond" : "icon_heart")));
        // The row must be laid out before its width is read below. Fourteen icons of 130 with
        // thirteen gaps of 16 make 2028, against 840 in view.
        icons.Rebuild();
        var strip = Scrolling(new ScrollArea { Horizontal = true, Vertical = false }, 840, 140, icons.At(Align.Left));
        strip.Content!.Width = icons.Width;
        return strip;
    }

    static ScrollArea List()
    {
        var cell = new RectNode("Cell", 820, 130, Picture("panel_light"))
            .With(Text("", 50).Sized(400, 80).At(Align.Left, 40, 0), Press("green", "Buy").Sized(220, 100).At(Align.Right, -16, 0));
        var list = Scrolling(new ScrollArea(), 840, 700, cell);
        // The grid goes on the same node before WidgetList, which looks for it there.
        list.Node.Add(new GridList { Cell = cell, Spacing = new(0, 12) });
        list.Node.Add(new WidgetList());
        return list;
    }

    sealed class WidgetList : Component
    {
        protected override void OnStart()
        {
            var grid = Node.Need<GridList>();
            // Fill is set before Show, so the cells have their text from the start; index 0 reads
            // "Row 1".
            grid.Fill = static (cell, index) => cell.GetBelow<Label>()!.Text = $"Row {index + 1}";
            grid.Show(200);
        }
    }
}
