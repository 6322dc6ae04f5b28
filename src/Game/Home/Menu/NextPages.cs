namespace BrickVolley;

/// <summary>
/// While nothing happens on the home screen, it builds what lies behind its buttons, a template at a time. So the large
/// pages open without a hitch the first time, too.
/// </summary>
public sealed class NextPages : HomePart
{
    /// <summary>Seconds before the first, and from one to the next.</summary>
    const float rest = 0.5f, pause = 0.2f;

    /// <summary>As many as the ball bag shows when it opens.</summary>
    const int balls = 9;

    readonly Queue<string> templates = new();

    float wait;

    public override void Arrive()
    {
        templates.Clear();
        foreach (var address in Templates())
            templates.Enqueue(address);
    }

    protected override void OnFrame()
    {
        wait = Menu.IsAtRest && !Input.IsHeld ? wait - Clock.Delta : rest;
        if (wait > 0 || !templates.TryDequeue(out var next))
            return;
        Assets.Prepare(next);
        wait = pause;
    }

    static IEnumerable<string> Templates()
    {
        var bag = Control<BallBagControl>(UIKey.UI_BallBag);
        bag.initData();
        return
        [
            .. new[] { UIKey.UI_BallBag, UIKey.UI_Events, UIKey.UI_ClaimRewardA, UIKey.UI_SurvivalMapPanelA, UIKey.UI_SurvivalMap }
                .Select(static key => UIManager.Ins.GetUIData(key)!.path),
            .. bag.ballList.Select(static entry => entry.cfgdata).OfType<BallVO>().Take(balls).Select(BallLook.Model),
            .. All<EventItem>().Select(static card => card.Address),
        ];
    }
}
