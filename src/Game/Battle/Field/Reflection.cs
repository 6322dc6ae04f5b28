namespace BrickVolley;

/// <summary>Goes on beyond the edge of a picture with its mirror image.</summary>
sealed class Reflection : Component
{
    /// <summary>High windows show more than the bars are high.</summary>
    const float stretch = 1.6f;

    /// <summary>So that the field's walls can be seen.</summary>
    static readonly Color dim = Color.Hex("#8C8CA8");

    public required SpriteView Of;

    /// <summary>Which edge: a direction of the length 1.</summary>
    public Vector2 Side;

    protected override void OnLateFrame()
    {
        var view = Node.Need<SpriteView>();
        var isAbove = Side.Y != 0;
        view.Color = isAbove ? Of.Color : Of.Color * dim;
        if (view.Sprite == Of.Sprite)
            return;
        (view.Sprite, view.Size, view.FlipX, view.FlipY) = (Of.Sprite, Of.Size, !isAbove, isAbove);
        Node.LocalScale = new(1, isAbove ? stretch : 1);
        Node.LocalPosition = Side * view.Size * (isAbove ? (1 + stretch) / 2 : 1);
    }
}
