using System.Numerics;

namespace BrickVolley.Tests.Road;

/// <summary>Touches and drags anywhere, and now and then presses Escape. He likes buttons a little more than the rest.</summary>
sealed class RandomPlayer(int seed)
{
    readonly Random random = new(seed);

    /// <summary>One thing that he does, and the time that he then waits. False when he has had enough.</summary>
    internal bool Act(SteppedHost host)
    {
        switch (random.Next(20))
        {
            case 0:
                host.Tap(Key.Escape);
                break;
            case < 9 when Buttons() is { Length: > 0 } buttons:
                host.Click(UIManager.Ins.UICamera!.ToScreen(buttons[random.Next(buttons.Length)].RectNode.WorldArea.Center));
                break;
            case < 13:
                host.Drag(Anywhere(), Anywhere(), random.Next(3, 30));
                break;
            default:
                host.Click(Anywhere());
                break;
        }
        host.Run(random.Next(4) == 0 ? random.Next(1, 8) : random.NextSingle());
        return random.Next(300) > 0;
    }

    Vector2 Anywhere() => new Vector2(random.NextSingle(), random.NextSingle()) * View.Size;

    static Button[] Buttons() => [.. World.Root.GetAllBelow<Button>().Where(static button => button.IsActive && button.Node is RectNode)];
}
