namespace BrickVolley;

/// <summary>What all screens hang on: the camera that sees them, and the mask that lies below the top box.</summary>
static class UIRoot
{
    [Template(ConstValue.UIRootPath)]
    static Node Build()
    {
        var root = new Node("UIRoot");
        root.Add(new Node("UICamera", new Camera { IsForCanvases = true }));
        var canvas = new Canvas { SortingLayer = "UIPopup", Order = -1 };
        var maskRoot = root.Add(new RectNode("MaskRoot", canvas));
        // Larger than any view, so that boxes with another fitting are covered too.
        var size = new Vector2(4000);
        var mask = new RectNode("Mask", new TouchArea()) { Size = size };
        maskRoot.Add(mask);
        mask.LocalPosition = new(10000);
        maskRoot.Add(new RectNode("Shade", new PlainFill { TakesPointer = false }, new MaskShade { Mask = mask }) { Size = size });
        return root;
    }
}
