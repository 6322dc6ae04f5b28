using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Stands before the first loading screen when nothing can be saved, until the player has seen it.</summary>
sealed class StorageWarning : Component
{
    const string address = "Assets/Prefabs/UI/Loading/StorageWarning.prefab";

    Button btn_goOn = null!;
    bool isSeen;

    [Template(address)]
    static Node Build()
    {
        var warning = new StorageWarning();
        var words = Words("ui_not_saved", 52, 680).Dark();
        words.RectNode.Height = 260;
        return new RectNode("StorageWarning", new Canvas { SortingLayer = "UIPopup", Order = BoxOrder.Loading + 1 }, warning,
            new PlainFill(Color.Black.WithAlpha(0.5f))).With(
                Plate("Ui/box", 860, 760).With(
                    Picture("Ui/icon_warning", 170).At(Align.Upper, 0, 60),
                    words.At(Align.Center, 0, 40),
                    (warning.btn_goOn = WideButton(Tone.Green, "ui_not_saved_go_on", 560)).At(Align.Lower, 0, 90)));
    }

    internal static IEnumerator<Wait> Ask()
    {
        var warning = Assets.Get<Node>(address).Copy(World.Root).Need<StorageWarning>();
        yield return Wait.Until(() => warning.isSeen);
        warning.Node.Destroy();
    }

    protected override void OnCreate() => btn_goOn.Clicked += () => isSeen = true;
}
