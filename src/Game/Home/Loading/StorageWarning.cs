using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Stands over everything when saving fails or a save could not be read, until the player has seen it.</summary>
sealed class StorageWarning : Component
{
    const string address = "Assets/Prefabs/UI/Loading/StorageWarning.prefab";

    static readonly List<string> told = [];

    Button btn_goOn = null!;
    Label txt_what = null!;

    [Template(address)]
    static Node Build()
    {
        var warning = new StorageWarning();
        var words = warning.txt_what = Words("ui_not_saved", 52, 680).Dark();
        words.RectNode.Height = 260;
        return new RectNode("StorageWarning", new Canvas { SortingLayer = "UIPopup", Order = BoxOrder.Loading + 1 }, warning,
            new PlainFill(Color.Black.WithAlpha(0.5f))).With(
                Plate("Ui/box", 860, 760).With(
                    Picture("Ui/icon_warning", 170).At(Align.Upper, 0, 60),
                    words.At(Align.Center, 0, 40),
                    (warning.btn_goOn = WideButton(Tone.Green, "ui_not_saved_go_on", 560)).At(Align.Lower, 0, 90)));
    }

    /// <summary>Each cause is told once.</summary>
    /// <param name="text">The key of its words.</param>
    internal static Wait Tell(string text)
    {
        if (told.Contains(text))
            return Wait.Frame;
        told.Add(text);
        var warning = Assets.Get<Node>(address).Copy(World.Root).Need<StorageWarning>();
        warning.txt_what.Text = LanUtil.getValue(text);
        return Wait.Until(() => !warning.Alive());
    }

    protected override void OnCreate() => btn_goOn.Clicked += Node.Destroy;
}
