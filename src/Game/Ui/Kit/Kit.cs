namespace BrickVolley;

/// <summary>
/// The styled parts that all screens are built of. Templates say "using static BrickVolley.Kit". Sizes are canvas
/// units on 1080 × 1920.
/// </summary>
public static partial class Kit
{
    /// <summary>A picture of our own by its place below the art folder, as "Ui/icon_star".</summary>
    public static Sprite Art(string name) => Assets.Get<Sprite>(ArtAddress(name));

    public static string ArtAddress(string name) => $"Assets/Art/{name}.png";

    /// <summary>A picture at its own size, or at another height.</summary>
    public static Image Picture(string art, float height = 0)
    {
        var sprite = Art(art);
        var scale = height > 0 ? height / sprite.Size.Y : 1;
        return new Image(sprite) { TakesPointer = false }
            .Framed(sprite.Size.X * scale, sprite.Size.Y * scale);
    }

    /// <summary>Light that turns behind something: once round in so many seconds.</summary>
    public static Image Rays(float size, Color color, float time = 40)
    {
        var rays = Picture("Sparks/rays", size);
        rays.Color = color;
        rays.Node.Add(new Animator(new Animation("turn", time).Turn("", Ease.Linear, (0, 0), (time, 360)).Loop()));
        return rays;
    }

    /// <summary>A picture with rims that keep their width, stretched to a size.</summary>
    public static Image Plate(string art, float width, float height) =>
        new Image(Art(art)) { TakesPointer = false }.Framed(width, height);

    /// <summary>A picture that code chooses: it fills the size, or keeps its shape within it.</summary>
    public static Image Blank(float width, float height, bool keepsAspect = false) =>
        new Image { TakesPointer = false, KeepsAspect = keepsAspect }.Framed(width, height);

    /// <summary>A text that code fills: a number, a name, a time.</summary>
    public static Label Text(float size, float width, TextStyle? style = null, string text = "") =>
        new Label { Text = text, Size = size, SmallestSize = size * 0.5f, Style = style ?? Tone.InkLetters, TakesPointer = false }
            .Framed(width, size * 1.35f);

    /// <summary>A text of the chosen language, by its key.</summary>
    public static Label Words(string key, float size, float width, TextStyle? style = null, bool upper = false)
    {
        var label = Text(size, width, style);
        label.Node.Add(new CLabel { key = key, Uper = upper });
        return label;
    }

    /// <summary>Dark text on cream, without outline.</summary>
    public static Label Dark(this Label label)
    {
        label.Style = TextStyle.Plain;
        label.Color = Tone.Brown;
        return label;
    }

    /// <summary>As narrow as it gets without a further line.</summary>
    public static Vector2 NarrowSize(this Label label, float widest)
    {
        var size = label.PreferredSize(widest);
        while (label.PreferredSize(size.X - 15) is var narrower && narrower.X < size.X && narrower.Y <= size.Y)
            size = narrower;
        return size;
    }

    /// <summary>As wide as what it says, so that its neighbours in a row come close, but never wider than it was made.</summary>
    public static Label Hugging(this Label label)
    {
        label.Node.Add(new FitContent { Height = false, MostWidth = label.RectNode.Width });
        return label;
    }

    /// <summary>The large button: green goes on, blue informs, red closes, yellow sells.</summary>
    public static Button WideButton(Tone tone, string key, float width = 480, float height = 156) =>
        WideButton(tone, Words(key, height * 0.45f, width - 70, tone.Letters, upper: true), width, height);

    public static Button WideButton(Tone tone, Node content, float width = 480, float height = 156) =>
        new Button().Framed(width, height, new Image(Art("Ui/button_" + tone.Name)))
            .With(content.At(Align.Center, 0, 7));

    public static Button SmallButton(Tone tone, Node content, float width = 200, float height = 96) =>
        new Button().Framed(width, height, new Image(Art("Ui/button_small_" + tone.Name)))
            .With(content.At(Align.Center, 0, 4));

    /// <summary>A square button with a white sign on it.</summary>
    public static Button SignButton(Tone tone, string sign, float size = 120) =>
        SmallButton(tone, Picture("Ui/sign_" + sign, size * 0.5f), size, size);

    /// <summary>A picture that is a button.</summary>
    public static Button PictureButton(string art, float height = 0)
    {
        var image = Picture(art, height);
        image.TakesPointer = true;
        var button = new Button();
        image.Node.Add(button);
        return button;
    }

    public static Button CloseButton() => PictureButton("Ui/icon_close", 110);

    /// <summary>A bar that fills from the left.</summary>
    public static Slider Progress(Tone tone, float width, float height = 46)
    {
        var fill = Plate("Ui/progress_fill_" + tone.Name, width, height);
        return new SliceSlider { Fill = fill.RectNode, m_minSliderValue = height / width }.Framed(width, height, new Image(Art("Ui/progress_trough")) { TakesPointer = false })
            .With(fill.Filling());
    }

    public static Toggle Switch()
    {
        var on = Picture("Ui/toggle_on").With(Picture("Ui/toggle_knob").At(Align.Right, -5, 2));
        var off = Picture("Ui/toggle_off").With(Picture("Ui/toggle_knob").At(Align.Left, 5, 2));
        return new Toggle { OnMark = on, OffMark = off }.Framed(on.RectNode.Width, on.RectNode.Height, new TouchArea()).With(on, off);
    }
}
