/*
 * Supplies the colours, panels, labels and buttons from which the editor's screens are put
 * together. Positions count from the parent's upper left corner with y downwards, and Put turns
 * that into the engine's upward y. Button and Sign return a Choice, which recolours its own
 * Surface when chosen or closed, while Next returns a plain green button. Both kinds play the
 * click sound before they run the caller's action.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>What the editor's screens are built of: dark violet, lilac for what is chosen, green for the next step.</summary>
static class EditorKit
{
    public static readonly Color Ground = Color.Hex("#241D4F");
    public static readonly Color Board = Color.Hex("#3A3173");
    public static readonly Color Well = Color.Hex("#211A48");
    public static readonly Color Raised = Color.Hex("#564CA5");
    public static readonly Color RaisedLip = Color.Hex("#2B235C");
    public static readonly Color Chosen = Color.Hex("#9385F2");
    public static readonly Color ChosenLip = Color.Hex("#6457C4");
    public static readonly Color Soft = Color.Hex("#BDB4F0");
    public static readonly Color Amber = Color.Hex("#FFE7A0");

    /// <summary>Measured from the parent's upper left corner.</summary>
    public static T Put<T>(this T it, float x, float y, float width, float height) where T : EngineObject =>
        it.Sized(width, height).At(Align.UpperLeft, x, -y);

    public static Surface Panel(float x, float y, float width, float height, params ReadOnlySpan<Node> content) =>
        Panel(Board, x, y, width, height, content);

    public static Surface Panel(Color color, float x, float y, float width, float height, params ReadOnlySpan<Node> content) =>
        new Surface(color).Framed(width, height).Put(x, y, width, height).With(content);

    /// <summary>A white sign, as large along its longer side.</summary>
    public static Image Mark(string sign, float size)
    {
        var picture = Picture("Ui/sign_" + sign);
        // A sign of 40 by 80 at size 20 is scaled by 0.25 to 10 by 20, so its proportions stay.
        var scale = size / Math.Max(picture.RectNode.Width, picture.RectNode.Height);
        return picture.Sized(picture.RectNode.Width * scale, picture.RectNode.Height * scale);
    }

    /// <summary>Plain white words.</summary>
    public static Label Say(string text, float size, float x, float y, float width, Align align = Align.Left, Color? color = null)
    {
        // The box is 1.35 times as high as the letters. DrawingField.ShowNumber centres its text
        // with the same factor, so the two must change together.
        var label = Text(size, width, TextStyle.Plain, text).Put(x, y, width, size * 1.35f);
        (label.Align, label.Wraps, label.Color, label.ReadsTags) = (align, false, color ?? Color.White, false);
        return label;
    }

    public static Choice Button(float x, float y, float width, float height, Action clicked, params ReadOnlySpan<Node> content)
    {
        // One Surface is both drawn by the node and kept as Face, which is how IsChosen and IsOpen
        // can change its look later.
        var face = new Surface(Raised, 18, RaisedLip);
        var button = new Choice { Face = face };
        new RectNode("Button", width, height, face, button).Put(x, y, width, height).With(content);
        button.Clicked = () =>
        {
            // Played first, since the action may leave the screen.
            GameSoundManager.instance.playSound("button");
            clicked();
        };
        return button;
    }

    /// <summary>
    /// All measures follow the height: at 84 the sign is about 35 large and 10 from the top, and
    /// the caption about 20 high, starting at 49.
    /// </summary>
    public static Choice Sign(string sign, string caption, float x, float y, float width, float height, Action clicked) =>
        Button(x, y, width, height, clicked, Mark(sign, height * 0.42f).At(Align.Upper, 0, -height * 0.12f),
            Say(caption, height * 0.24f, 0, height * 0.58f, width, Align.Center, Soft));

    /// <summary>The one next step of a screen.</summary>
    public static Button Next(string text, string sign, float x, float y, float width, float height, Action clicked, string key = "")
    {
        // Say puts the key's label at the upper left; the At after it moves it to the lower right
        // corner. Without a key the label is empty.
        var button = SmallButton(Tone.Green, Frames.Row(18, Mark(sign, height * 0.38f), Letters(text, height * 0.42f)), width, height)
            .Put(x, y, width, height).With(Say(key, 24, 0, 0, 90, Align.Right).At(Align.LowerRight, -20, 16));
        button.Clicked = () =>
        {
            GameSoundManager.instance.playSound("button");
            clicked();
        };
        return button;
    }

    static Label Letters(string text, float size)
    {
        var label = Text(size, 700, Tone.Green.Letters, text).Hugging();
        label.Wraps = false;
        return label;
    }
}

/// <summary>A button of the editor that can be the chosen one of several.</summary>
sealed class Choice : Button
{
    public required Surface Face { get; init; }

    /// <summary>
    /// Changes fill and lip only, so a closed button keeps its paleness when it is chosen.
    /// </summary>
    public bool IsChosen
    {
        get;
        set
        {
            field = value;
            (Face.Fill, Face.Lip) = value ? (EditorKit.Chosen, EditorKit.ChosenLip) : (EditorKit.Raised, EditorKit.RaisedLip);
        }
    }

    /// <summary>
    /// Closed, the button takes no clicks and its face fades to 0.4. This tints the face and leaves
    /// the colours of IsChosen alone.
    /// </summary>
    public bool IsOpen
    {
        set
        {
            IsInteractable = value;
            Face.Color = Color.White.WithAlpha(value ? 1 : 0.4f);
        }
    }
}
