namespace BrickVolley;

/// <summary>What one feature would lose if the player gave up the level: a picture of it, and words.</summary>
public abstract class LossPart : ScreenPart
{
    protected const float pictureSize = 220;

    public abstract bool IsAtStake { get; }

    /// <summary>The component lies on it.</summary>
    protected internal abstract Node Build();

    /// <summary>The picture is about to show.</summary>
    public virtual void Refresh() { }

    /// <summary>Key of the text. Where more is at stake, the last one speaks for all.</summary>
    public abstract string Warning(bool isAlone);
}
