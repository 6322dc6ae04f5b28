namespace BrickVolley;

/// <summary>What all screens hang on: the camera that sees them, and the mask that lies below the top box.</summary>
static class UIRoot
{
    static readonly Color maskColor = Color.Hex("#120C2E").WithAlpha(0.72f);

    [Template(ConstValue.UIRootPath)]
    static Node Build()
    {
        var root = new Node("UIRoot");
        root.Add(new Node("UICamera", new Camera { IsForCanvases = true }));
        var canvas = new Canvas { SortingLayer = "UIPopup", Order = -1 };
        var maskRoot = root.Add(new RectNode("MaskRoot", canvas));
        // Larger than any view, so that boxes with another fitting are covered too.
        var mask = new RectNode("Mask", new PlainFill { Color = maskColor }) { Size = new(4000, 4000) };
        maskRoot.Add(mask);
        mask.LocalPosition = new(10000);
        return root;
    }
}
