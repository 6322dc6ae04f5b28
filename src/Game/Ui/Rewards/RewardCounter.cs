namespace BrickVolley;

/// <summary>
/// A counter of something the player owns. Rewards that still fly towards it are owned already, but not shown yet.
/// </summary>
public sealed class RewardCounter : Component
{
    public const float FlashTime = 0.7f;

    const float jumpTime = 0.3f, jump = 0.25f;

    public Label Number = null!;

    /// <summary>Where rewards land.</summary>
    public Node Target = null!;

    /// <summary>Hears the trigger "Mainmenu" when something lands.</summary>
    public Animator Icon = null!;

    /// <summary>Shown for a moment when a reward has arrived.</summary>
    public List<Node> Flashes = [];

    /// <summary>How much is owned; without this the number is somebody else's matter.</summary>
    public Func<int>? Owned { get; set; }

    /// <summary>Told when something sets out for here or has landed.</summary>
    public Action? Changed { get; set; }

    /// <summary>How much of what is owned still flies.</summary>
    public int OnTheWay { get; private set; }

    public int Shown { get; private set; }

    int Due => Math.Max(0, Owned!() - OnTheWay);

    public void Refresh()
    {
        if (Owned is not null)
            Show(Due);
    }

    /// <summary>For pages on which rewards may be about to fly: only takes back what is spent.</summary>
    public void RefreshDown()
    {
        if (Shown >= Due)
            Refresh();
    }

    public void Expect(int amount)
    {
        OnTheWay += amount;
        Changed?.Invoke();
    }

    /// <summary>A part of a reward arrives.</summary>
    public void Ring() => Icon.SetTrigger("Mainmenu");

    /// <summary>The whole reward is there: the number jumps to what is owned.</summary>
    public void Land(int amount)
    {
        OnTheWay -= amount;
        SetFlashes(false);
        SetFlashes(true);
        CancelCalls(nameof(EndFlashes));
        CallLater(nameof(EndFlashes), FlashTime);
        Changed?.Invoke();
        if (Owned is null)
            return;
        Show(Due);
        Tween.Run(0, MathF.PI, jumpTime, time => Number.Node.Zoom = 1 + jump * MathF.Sin(time), this).With(Ease.Linear);
    }

    /// <summary>Whoever showed the rewards' flight is gone: nothing is on its way any more.</summary>
    public void Settle()
    {
        OnTheWay = 0;
        CancelCalls(nameof(EndFlashes));
        SetFlashes(false);
        Refresh();
    }

    void EndFlashes() => SetFlashes(false);

    void SetFlashes(bool on)
    {
        foreach (var flash in Flashes)
            flash.Active = on;
    }

    void Show(int value)
    {
        Shown = value;
        Number.Text = value.ToString();
    }
}
