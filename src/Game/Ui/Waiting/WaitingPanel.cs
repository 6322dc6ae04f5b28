/*
 * Covers the screen with a dark shade and three hopping balls until UI_CloseWaiting arrives. Build
 * makes the template with its looping animation, OnCreate subscribes to the event, and close
 * destroys the panel, whereupon OnDestroy unsubscribes.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Stops the player while the shop answers; the event <c>UI_CloseWaiting</c> ends it.</summary>
[Box(UIKey.UI_Waiting, address, ShowMask = false)]
public sealed class WaitingPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Public/WaitingPanel.prefab";

    [Template(address)]
    static Node Build()
    {
        // Three balls that hop one after another.
        const float hop = 0.36f;
        string[] balls = ["ball", "basketball", "iceball"];
        // Three hops of 0.36 and a rest of 0.1 make a loop of 1.18.
        var hops = new Animation("hops", balls.Length * hop + 0.1f).Loop();
        var row = Frame(0, 0);
        foreach (var (number, ball) in balls.Index())
        {
            row.With(Picture("Balls/" + ball, 96).Named(ball).At(Align.Center, (number - 1) * 126));
            // The path finds a ball by the names given to it and to the row, so they must change
            // together. Ball 1 leaves at 0.36, peaks 80 up at 0.54 and lands at 0.72, just as ball
            // 2 leaves.
            hops.Shift($"Content/Balls/{ball}", Ease.InOutSine,
                (number * hop, default), ((number + 0.5f) * hop, new(0, 80)), ((number + 1) * hop, default));
        }
        var cover = Cover(new WaitingPanel(), BoxOrder.Waiting,
            new RectNode("Shade", new PlainFill(Tone.Ink.WithAlpha(0.6f))).Filling(), row.Named("Balls"));
        cover.Add(new Animator(hops));
        return cover;
    }

    public override void Refresh() { }

    protected override void OnCreate()
    {
        CanvasAdapter();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_CloseWaiting, close);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_CloseWaiting, close);

    void close(EventArgsBase? args) => Hide(true);
}
