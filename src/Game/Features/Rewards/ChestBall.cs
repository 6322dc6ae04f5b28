/*
 * Shows one changing ball in the popup of a chest. GiftBoxPanel calls Clear and then Show again
 * and again: the first ball pops up, later ones replace it in the middle of a turn. Build nests
 * the ball in a floating node, so the endless floating and the scaling of a turn work on different
 * nodes. A click opens the page of the ball in Shown.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>One of the balls that a chest can yield. It floats, turns around to become another, and leads to the ball's own page.</summary>
public sealed class ChestBall : Component
{
    /// <summary>Until only the ball's edge is seen.</summary>
    internal const float TurnTime = 0.15f;

    const float size = 158;

    /// <summary>
    /// The model now inside Ball; null until the first Dress.
    /// </summary>
    BallFigure? figure;

    public BallVO? Shown { get; private set; }

    public RectNode Ball = null!;
    public Image Light = null!;
    public Button Touch = null!;

    /// <param name="number">Neighbours float out of step.</param>
    internal static ChestBall Build(int number)
    {
        var ball = new ChestBall { Light = Picture("Sparks/glow", 290), Ball = new RectNode("Ball"), Touch = new Button() };
        // Each number has its own period, 2.1 seconds for 0 and 3.58 for 4, so neighbours drift
        // apart.
        var time = 2.1f + 0.37f * number;
        // Both tracks end where they start, so the loop has no jump.
        var floating = new RectNode("Float", new Animator(new Animation("float", time)
            .Shift("", Ease.InOutSine, (0, default), (time / 2, new(0, 14)), (time, default))
                .Turn("", Ease.InOutSine, (0, -3), (time / 2, 3), (time, -3)).Loop()));
        return ball.Framed(210, 210, ball.Touch, new TouchArea()).With(ball.Light, floating.With(ball.Ball));
    }

    protected override void OnCreate() => Touch.Clicked = OnClickBall;

    /// <summary>
    /// With Shown empty, the next Show pops up its ball from nothing instead of turning an old one.
    /// </summary>
    public void Clear()
    {
        Shown = null;
        Ball.LocalScale = default;
        Light.Node.Active = false;
    }

    public void Show(BallVO ball)
    {
        // A chest with no more balls than slots offers a slot the same ball again; it then stays
        // still.
        if (Shown == ball)
            return;
        // Must be read before Shown is overwritten.
        var isFirst = Shown is null;
        Shown = ball;
        if (isFirst)
        {
            Dress(ball);
            Ball.ScaleTo(1, 0.4f).With(Ease.OutBack);
            return;
        }
        // The width shrinks to 0 first, so the model is swapped while it can't be seen, and then
        // grows back.
        Ball.ScaleTo(new Vector2(0, 1), TurnTime).With(Ease.InSine).Then(() =>
        {
            Dress(ball);
            Ball.ScaleTo(1, 0.25f).With(Ease.OutBack);
        });
    }

    void Dress(BallVO ball)
    {
        // The old model has to go, or both would stand in Ball.
        figure?.Node.Destroy();
        figure = BallFigure.Center(Assets.Get<Node>(BallLook.Model(ball)), Ball, size);
        Light.Node.Active = true;
        Light.Color = BallLook.RarityTone(ball).Light;
    }

    void OnClickBall()
    {
        if (Shown is not { } ball)
            return;
        GameSoundManager.instance.playSound("button");
        // Null for a ball the player doesn't own; the page then gets NotMine as its index and no
        // mark for new.
        var mine = PlayerInfoHelper.Instance.FindMyBall(ball.id);
        UIManager.Ins.Control<BallInfoControl>(UIKey.UI_BallInfo).SetData(new()
        {
            cfgdata = ball, isNew = mine?.isNew ?? false,
                indexofMine = mine is null ? BallItemData.NotMine : PlayerInfoManager.instance.CurPlayerInfo.MyBalls.IndexOf(mine),
        });
        UIManager.Ins.Show(UIKey.UI_BallInfo);
    }
}
