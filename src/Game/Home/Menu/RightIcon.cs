namespace BrickVolley;

/// <summary>An offer in the column at the right, below the settings; a lower <see cref="ScreenPart.Order"/> stands above.</summary>
public abstract class RightIcon : SideIcon
{
    public abstract override int Order { get; }

    public override void Refresh() => Look!.Active = IsDue();

    public override void Tick()
    {
        Refresh();
        if (Look!.Active)
            Show();
    }
}
