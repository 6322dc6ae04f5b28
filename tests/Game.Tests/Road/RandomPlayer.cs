using System.Numerics;

namespace BrickVolley.Tests.Road;

/// <summary>
/// Touches and drags anywhere, and now and then presses Escape. He likes buttons a little more than the rest, and most
/// of all the one that says Play.
/// </summary>
sealed class RandomPlayer(int seed)
{
    readonly Random random = new(seed);

    /// <summary>One thing that he does, and the time that he then waits. False when he has had enough.</summary>
    internal bool Act(SteppedHost host)
    {
        switch (random.Next(60))
        {
            case 0:
                host.Tap(Key.Escape);
                break;
            case < 8 when World.Find("btn_enterGame") is { } play:
                Click(host, play);
                host.Run(0.5f);
                if (World.Find<BattleReadyPanel>() is { } ready)
                    Click(host, ready.btn_EnterGame.Node);
                break;
            case < 20 when Buttons() is { Length: > 0 } buttons:
                Click(host, buttons[random.Next(buttons.Length)].Node);
                break;
            case < 45:
                host.Drag(Anywhere(), Anywhere(), random.Next(3, 30));
                break;
            default:
                host.Click(Anywhere());
                break;
        }
        host.Run(random.Next(4) == 0 ? random.Next(1, 8) : random.NextSingle());
        return random.Next(300) > 0;
    }

    static void Click(SteppedHost host, Node button) =>
        host.Click(UIManager.Ins.UICamera!.ToScreen(((RectNode)button).WorldArea.Center));

    Vector2 Anywhere() => new Vector2(random.NextSingle(), random.NextSingle()) * View.Size;

    static Button[] Buttons() => [.. World.Root.GetAllBelow<Button>().Where(static button => button.IsActive && button.Node is RectNode)];
}
