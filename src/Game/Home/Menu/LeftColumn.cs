namespace BrickVolley;

/// <summary>The live features that the player can join now, a few at most.</summary>
public sealed class LeftColumn : Component
{
    /// <summary>From above.</summary>
    public LeftIcon[] Icons = [];

    public void Tick()
    {
        var room = ConstValue.LeftIconMax;
        for (var i = Icons.Length - 1; i >= 0; i--)
        {
            var icon = Icons[i];
            icon.Look!.Active = icon.IsDue() && room-- > 0;
            if (icon.Look.Active)
                icon.Show();
        }
    }
}
