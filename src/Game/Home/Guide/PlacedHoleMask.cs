namespace BrickVolley;

/// <summary>What a player may press to end a step.</summary>
public enum MaskType { OnlyClickArea, All }

/// <summary>The hole stays where its target was when it was last placed.</summary>
public abstract class PlacedHoleMask : HoleMask
{
    Rect hole;

    protected RectNode? m_trans { get; private set; }

    /// <summary>How much larger the hole is on each side.</summary>
    protected Vector2 offset { get; set; }

    public MaskType CurrentMaskType { get; private set; }

    /// <summary>Whether the pointer is over the hole; so it counts too when there is none.</summary>
    public bool InSide { get; private set; }

    public void Reset(RectNode trans, MaskType maskType, GoldGuideSpriteType texType)
    {
        (m_trans, CurrentMaskType) = (trans, maskType);
        hole = trans.BoundsIn(Node);
        ChangeSprite(texType);
    }

    private protected override Rect FindHole() => new(hole.Min - offset, hole.Max + offset);

    public override bool Takes(Vector2 screenPoint, Camera? camera)
    {
        if (m_trans is not { IsActive: true } target)
            return InSide = true;
        InSide = target.Covers(screenPoint, camera);
        return !InSide;
    }
}

/// <summary>For the season pass.</summary>
public sealed class GoldGuideMask : PlacedHoleMask
{
    /// <summary>Told on each release whether it was inside the hole.</summary>
    public Action<bool>? clickResult;

    protected override void OnFrame()
    {
        if (Input.WasReleased)
            clickResult?.Invoke(InSide);
    }
}

/// <summary>For the survival map, where the hole closes in on its target.</summary>
public sealed class SurvivalMapGuideMask : PlacedHoleMask
{
    public void ChangeOffset(Vector2 by) => offset = by;
}
