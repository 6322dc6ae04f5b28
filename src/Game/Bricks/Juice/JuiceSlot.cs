namespace BrickVolley;

/// <summary>Takes one drop of juice.</summary>
[Copied]
sealed class JuiceSlot
{
    public required JuiceCollectType Wants { get; init; }

    public required SpriteView View { get; init; }

    public required Sprite EmptySprite { get; init; }

    public required Sprite FullSprite { get; init; }

    /// <summary>The effect that takes it to its counter.</summary>
    public required string Trail { get; init; }

    /// <summary>One sees it as soon as the juice is there.</summary>
    public bool IsFull;

    public void Show()
    {
        View.Sprite = IsFull ? FullSprite : EmptySprite;
        View.Node.Active = true;
        View.Node.Zoom = 1;
    }
}
