using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// What a feature does when a level is won: it counts the win, may tell of it on a strip below the result, and may play
/// a scene before the player goes home. Override what it needs.
/// </summary>
public abstract class WinPart : ScreenPart
{
    protected const float slideTime = 0.5f;

    internal GameWinPanel Screen = null!;
    internal Node? Strip, Scene;

    /// <summary>
    /// The level is won: all that this means for the feature, since nothing may come after it. The screen isn't there yet.
    /// </summary>
    public virtual void Count(int stars) { }

    /// <summary>Diamonds that it adds to the reward, once it has counted.</summary>
    public virtual int Diamonds => 0;

    /// <summary>The result opens.</summary>
    public virtual void Refresh() { }

    /// <summary>See <see cref="StripOf"/>.</summary>
    protected internal virtual Node? BuildStrip() => null;

    /// <summary>Asked when the stars have landed.</summary>
    public virtual bool HasNews => false;

    /// <summary>The strip has just come.</summary>
    public virtual void ShowNews() { }

    /// <summary>Seconds until the next strip comes.</summary>
    public virtual float NewsTime => 0.15f;

    /// <summary>It lies in the middle of the screen.</summary>
    protected internal virtual Node? BuildScene() => null;

    /// <summary>Plays in place of the result once the reward is paid; null when there is nothing to play.</summary>
    public virtual IEnumerator<Wait>? PlayScene() => null;

    protected static Node StripOf(Node icon, Node content, Node? end = null)
    {
        var strip = Plate("Ui/panel_purple", 820, 112).Node;
        strip.Add(new Animator(new Animation("come", 0.3f).Zoom("", Ease.OutBack, (0, 0.5f), (0.3f, 1))));
        strip.With(icon.At(Align.Left, 22), content.At(Align.Center, 6));
        return end is null ? strip : strip.With(end.At(Align.Right, -18));
    }

    protected static Image Badge(float size) => Blank(size, size, keepsAspect: true);

    protected static Node Done() => Picture("Ui/icon_badge_check", 92);

    /// <param name="before">What was done before this win.</param>
    protected static void ShowProgress(int done, int goal, Label text, Slider bar, Node complete, int before = 0)
    {
        complete.Active = false;
        text.Text = $"{Math.Min(done, goal)}/{goal}";
        bar.Value = (float)before / goal;
        Slide(bar, Math.Min(1, (float)done / goal), () => complete.Active = done >= goal);
    }

    protected static void Slide(Slider bar, float to, Action end) =>
        Tween.Run(bar.Value, to, slideTime, value => bar.Value = value, bar).Then(end);
}
