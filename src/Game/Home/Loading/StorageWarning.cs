using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Stands over everything when saving fails or a save could not be read, until the player has seen it.</summary>
sealed class StorageWarning : Component
{
    const string address = "Assets/Prefabs/UI/Loading/StorageWarning.prefab";
    const float roomForSecondButton = 180;

    static readonly List<string> told = [];

    Image box = null!;
    Button btn_goOn = null!;
    Button btn_without = null!;
    Label txt_what = null!;
    Label txt_goOn = null!;

    /// <summary>The player would rather leave the save behind than try again.</summary>
    internal bool GoesWithout { get; private set; }

    [Template(address)]
    static Node Build()
    {
        var warning = new StorageWarning { txt_goOn = Words("ui_not_saved_go_on", 70, 490, Tone.Green.Letters, upper: true) };
        var words = warning.txt_what = Words("ui_not_saved", 52, 680).Dark();
        words.RectNode.Height = 330;
        warning.btn_without = WideButton(Tone.Blue, "ui_save_without", 560);
        warning.btn_without.Node.Active = false;
        return new RectNode("StorageWarning", new Canvas { SortingLayer = "UIPopup", Order = BoxOrder.Loading + 1 }, warning,
            new PlainFill(Color.Black.WithAlpha(0.5f))).With(
                (warning.box = Plate("Ui/box", 860, 760)).With(
                    Picture("Ui/icon_warning", 170).At(Align.Upper, 0, 60),
                    words.At(Align.Upper, 0, -150),
                    (warning.btn_goOn = WideButton(Tone.Green, warning.txt_goOn, 560)).At(Align.Lower, 0, 90),
                    warning.btn_without.At(Align.Lower, 0, 90)));
    }

    /// <summary>Each cause is told once, until saving has worked again.</summary>
    /// <param name="text">The key of its words.</param>
    internal static Wait Tell(string text)
    {
        if (told.Contains(text))
            return Wait.Frame;
        told.Add(text);
        var warning = Open(text);
        return Wait.Until(() => !warning.Alive());
    }

    internal static void Forget() => told.Clear();

    /// <summary>A save can't be opened: the player can try again, and <paramref name="canGoWithout"/> it.</summary>
    internal static StorageWarning Ask(string text, bool canGoWithout)
    {
        var warning = Open(text);
        warning.txt_goOn.Text = LanUtil.getValue("ui_retry_button");
        if (canGoWithout)
        {
            warning.btn_without.Node.Active = true;
            warning.box.RectNode.Height += roomForSecondButton;
            warning.btn_goOn.RectNode.AnchoredPosition += new Vector2(0, roomForSecondButton);
        }
        return warning;
    }

    static StorageWarning Open(string text)
    {
        var warning = Assets.Get<Node>(address).Copy(World.Root).Need<StorageWarning>();
        warning.txt_what.Text = LanUtil.getValue(text);
        return warning;
    }

    protected override void OnCreate()
    {
        btn_goOn.Clicked += Node.Destroy;
        btn_without.Clicked += () =>
        {
            GoesWithout = true;
            Node.Destroy();
        };
    }
}
