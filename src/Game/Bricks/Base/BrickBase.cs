namespace BrickVolley;

/// <summary>
/// What every brick and obstacle carries beside the components of its kind: hit points and their look, damage,
/// death, and the messages that tell the kind what happens. A kind gets only those whose flag is set.
/// </summary>
public sealed partial class BrickBase : Component, IColoredBrick
{
    public void DoPlay() => Relay(IsSendPlayMessage, "Play");

    public void DoPlayEnter()
    {
        Relay(IsSendPlayEnter, "PlayEnter");
        m_recordHp = hp;
    }

    public void DoWaitEnter() => Relay(IsSendWaitEnter, "WaitEnter");

    public void DoEndWaitStatus() => Relay(IsSendEndWait, "EndWait");

    public void DoBeforeBrickTurn() => Relay(IsSendDoBeforeBrickTurnMessage, "BeforeBrickTurn");

    public void DoBrickTurn() => Relay(IsSendDoBrickTurnMessage, "BrickTurn");

    public void DoRelifeMoveUp() => Relay(IsSendReviveMoveUp, "RelifeMoveUp");

    public void DoPositionChange(CellUnit u) => Relay(IsSendPositionChange, "OnPositionChange", u);

    public void DoOnBrickRemove(CellUnit u) => Relay(IsSendDoBrickRemove, "OnBrickRemoveInbattle", u);

    /// <summary>The drawing order; details of the picture, and the kinds' other pictures, come just above it.</summary>
    public void SetIndex(int i)
    {
        if (Sp is not null)
        {
            Sp.Order = i;
            for (var detail = 0; detail < Sp.Node.ChildCount; detail++)
                if (Sp.Node[detail].Get<Drawable>() is { } view)
                    view.Order = i + detail + 1;
        }
        Relay(IsSendSetIndex, "IndexChange", i);
    }

    void Relay(bool wanted, string message)
    {
        if (wanted)
            Node.Send(message, required: true);
    }

    void Relay(bool wanted, string message, object argument)
    {
        if (wanted)
            Node.Send(message, argument, required: true);
    }

    protected override void OnEnable()
    {
        isDie = IsRemoved = isTargeted = false;
        _centerPos = defautCenterPos;
        willReduceHp = 0;
        refreshTxt();
    }

    public void ShowAllChildren() => SwitchChildren(true);

    public void hideChildren() => SwitchChildren(false);

    void SwitchChildren(bool on)
    {
        if (IsDestroyed)
            return;
        for (var i = 0; i < Math.Min(Node.ChildCount, partsOfTemplate); i++)
            Node[i].Active = on;
    }

    /// <summary>A brick's first children are its picture, collider, number, hit effect and one more.</summary>
    const int partsOfTemplate = 5;

    /// <summary>Shows those of the first children that the template shows.</summary>
    public void PasteStatusFromPrefab(Node go)
    {
        for (var i = 0; i < Math.Min(Math.Min(Node.ChildCount, go.ChildCount), partsOfTemplate); i++)
            Node[i].Active = go[i].Active;
    }

    public Vector2 CenterPos()
    {
        var place = Whole;
        return place is null ? _centerPos : _centerPos = place.CenterPos();
    }
}
