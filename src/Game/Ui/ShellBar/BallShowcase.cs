/*
 * Every four seconds the showcase plays the "change" animation on a turning frame and, while the
 * frame is shrunk to nothing, exchanges the ball inside it. OnFrame keeps the time and schedules
 * ChangeBall, which picks the ball, moves ballType on and tells Changed. Show fetches the ball's
 * prefab once and keeps the copy in dic_balls. ShowOnly then leaves just the copy named in shown
 * active.
 */
namespace BrickVolley;

/// <summary>Shows one ball after the other, as a taste of what the ball bag holds.</summary>
public sealed class BallShowcase : Component
{
    const float period = 4;

    /// <summary>Into the change's animation, when the ball can't be seen.</summary>
    const float swapTime = 0.08f;

    readonly Dictionary<string, Node> dic_balls = [];
    BallType ballType = BallType.BasketBall;
    float ticktime;
    /// <summary>
    /// The name asked for last. Loads can finish in any order, so ShowOnly goes by this and not by
    /// what has just arrived.
    /// </summary>
    string shown = "";

    public Node tran_Ball = null!;

    /// <summary>Knows the trigger "change".</summary>
    public Animator ballAni = null!;

    /// <summary>Told after each change.</summary>
    public Action? Changed { get; set; }

    protected override void OnCreate() => EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_ToBattle, OnToBattle);

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_ToBattle, OnToBattle);

    protected override void OnEnable()
    {
        // With no ball made yet, a full period is credited, so the first frame starts a change
        // instead of leaving the frame empty for four seconds.
        if (dic_balls.Count == 0)
            ticktime = period;
    }

    protected override void OnDisable() => CancelCalls();

    protected override void OnFrame()
    {
        ticktime += Clock.Delta;
        if (ticktime < period)
            return;
        // Subtracting keeps the remainder: at 4.02 the next round starts from 0.02, so the rhythm
        // doesn't drift.
        ticktime -= period;
        ballAni.SetTrigger("change");
        CallLater(nameof(ChangeBall), swapTime);
    }

    void ChangeBall()
    {
        if (DataHelper.GetBallVOByType(ballType) is { } row)
            Show(row.fxPrefab == "" ? row.displayPrefab : row.displayPrefab.Replace(".prefab", "_normal.prefab"));
        // The last two belong to a season.
        ballType = ballType == BallType.RugbyBall ? BallType.BasketBall : ballType + 1;
        Changed?.Invoke();
    }

    void Show(string name)
    {
        shown = name;
        if (dic_balls.ContainsKey(name))
        {
            ShowOnly();
            return;
        }
        // Until the load ends, the former ball stays visible, since ShowOnly runs only in the
        // callback.
        ResourceLoadManager.Ins.LoadAssetAsync(ConstValue.UIBallPrefabPath + name, ConstValue.PublicUIKey, template =>
        {
            var ball = template.Copy(tran_Ball);
            ball.LocalPosition = default;
            ball.LocalScale = Vector2.One;
            dic_balls[name] = ball;
            ShowOnly();
        });
    }

    void ShowOnly()
    {
        foreach (var (name, ball) in dic_balls)
            ball.Active = name == shown;
    }

    /// <summary>The battle needs the room.</summary>
    void OnToBattle(EventArgsBase? args)
    {
        foreach (var ball in dic_balls.Values)
            ball.Destroy();
        // Once this is empty, the next OnEnable starts a change at once and the balls are loaded
        // anew.
        dic_balls.Clear();
    }
}
