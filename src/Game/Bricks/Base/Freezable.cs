namespace BrickVolley;

/// <summary>
/// For kinds that a snow shot freezes for two turns: they show their frozen picture and hide their number. The
/// template needs the brick's turn message and the unit's state message.
/// </summary>
public abstract class Freezable : BrickBehaviour
{
    /// <summary>Turns that a freeze lasts.</summary>
    protected const int iceCount = 2;

    public bool isIce;
    public int currentIceCount;

    /// <summary>The body, and how it looks frozen.</summary>
    public SpriteView sp = null!;
    public Sprite? IceSprite;

    public PicNumberTxt? NumberText;
    Sprite? recordSp;

    /// <summary>What the kind does besides changing its picture.</summary>
    protected virtual void OnFreeze() { }

    protected virtual void OnThaw() { }

    protected void OnCellStateChange()
    {
        var frozen = unit.cellState == CellState.Ice;
        if (frozen == isIce)
            return;
        isIce = frozen;
        if (NumberText is not null)
            NumberText.Node.Active = !frozen;
        if (frozen)
        {
            (recordSp, sp.Sprite) = (sp.Sprite, IceSprite);
            currentIceCount = iceCount;
            OnFreeze();
        }
        else
        {
            sp.Sprite = recordSp;
            OnThaw();
        }
    }

    /// <summary>Kinds with a turn of their own override it and call this first.</summary>
    protected virtual void BrickTurn()
    {
        if (isIce && --currentIceCount <= 0)
            unit.ChangeCellState(CellState.Normal);
    }
}
