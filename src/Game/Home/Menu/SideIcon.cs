using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A picture on a round plate at the side of the home screen; what has an end shows the time left below it.</summary>
public abstract class SideIcon : HomePart
{
    public Button Button = null!;

    /// <summary>Null without a countdown.</summary>
    public Label? Time;

    public override IEnumerable<Button> OffWhileStarsFly => [Button];

    protected virtual bool HasCountdown => true;

    /// <summary>Its name in the statistics, one of <see cref="G_scene_home_g_act"/>.</summary>
    protected abstract string? Act { get; }

    /// <summary>Some 130 units wide and high.</summary>
    protected abstract Node BuildPicture();

    protected abstract void Open();

    /// <summary>Whether the player is to see it now.</summary>
    public abstract bool IsDue();

    protected virtual string TimeLeft() => "";

    /// <summary>Once a second while it is seen.</summary>
    public virtual void Show()
    {
        if (Time is not null)
            Time.Text = TimeLeft();
    }

    protected override void OnCreate() => Bind(Button, Act, Open);

    protected internal sealed override Node Build()
    {
        var call = new Animator(new Animation("call", 7)
            .Turn("", Ease.InOutQuad, (0, 0), (5.9f, 0), (6.05f, 7), (6.25f, -7), (6.45f, 4), (6.6f, 0), (7, 0))
            .Zoom("", Ease.InOutQuad, (0, 1), (5.9f, 1), (6.1f, 1.09f), (6.6f, 1), (7, 1)).Loop());
        Button = new Button().Framed(160, 172, new TouchArea());
        Button.With(new RectNode("Look", 150, 150, call).With(BuildPicture().At(Align.Center)).At(Align.Upper));
        if (HasCountdown)
            Button.With(Plate("Ui/counter_pill", 156, 44).With((Time = Text(32, 140)).At(Align.Center, 0, 1)).At(Align.Lower, 0, -2));
        return Button;
    }

    protected static Node Badge(params ReadOnlySpan<Node> content)
    {
        var badge = Picture("Ui/icon_badge_red", 62).At(Align.UpperRight, 12, 8);
        foreach (var part in content)
            badge.With(part.At(Align.Center, 0, 2));
        return badge;
    }
}
