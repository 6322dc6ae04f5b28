/*
 * Shows how many bricks the current volley has broken. Build hangs a brick picture and a number
 * under one node, both transparent at first. OnFrame then takes the difference between the most
 * bricks seen in the volley and those left. Outside the Wait state, or while isUseWithdrawn is
 * set, the count reads 0, so the last number fades out.
 */
namespace BrickVolley;

/// <summary>Counts the bricks that one volley breaks, once they are worth counting; the more, the larger and warmer. Balls fly in front of it.</summary>
public sealed class VolleyTally : Component
{
    const int worthCounting = 6, most = 40;
    const float jump = 0.35f, jumpTime = 0.18f, leaveTime = 0.5f, faint = 0.82f;

    static readonly Tone[] warmth = [Tone.Green, Tone.Yellow, Tone.Yellow, Tone.Red, Tone.Purple];

    int shown, before;
    float sinceJump, leaving;

    public WorldText Number = null!;
    public SpriteView Brick = null!;

    internal static Node Build()
    {
        var tally = new VolleyTally
        {
            Number = new WorldText { SortingLayer = "line", Order = 2, Size = 120, Align = Align.Left, Color = Color.Clear },
            Brick = new SpriteView(Kit.Art("Bricks/brick_yellow_1x1")) { SortingLayer = "line", Order = 2, Size = new(0.85f), Color = Color.Clear },
        };
        var node = new Node("Tally", tally) { LocalPosition = new(0, -4.1f) };
        node.Add(new Node("Brick", tally.Brick) { LocalPosition = new(-0.75f, 0) });
        node.Add(new Node("Number", tally.Number) { LocalPosition = new(-0.15f, 0) });
        return node;
    }

    protected override void OnFrame()
    {
        var left = BattleBase.Running is { CurBattleState: BattleBase.BattleStates.Wait, isUseWithdrawn: false } battle ? battle.LeftBrickCount() : 0;
        // Zero left clears the peak, so the next volley starts afresh.
        before = left == 0 ? 0 : Math.Max(before, left);
        var kills = before - left;
        if (kills >= worthCounting && kills != shown)
        {
            (shown, sinceJump, leaving) = (kills, 0, 0);
            Number.Text = kills.ToString();
            // Integer division moves on a tone every 8 kills: 6 gives index 0, 8 gives 1, 39 gives
            // 4. From 40 on the cap keeps it inside the array.
            var tone = warmth[Math.Min(kills * warmth.Length / most, warmth.Length - 1)];
            (Number.Style, Brick.Sprite) = (tone.Letters, Kit.Art($"Bricks/brick_{tone.Name}_1x1"));
        }
        else if (kills < worthCounting && shown > 0 && (leaving += Clock.Delta) >= leaveTime)
            shown = 0;
        sinceJump += Clock.Delta;
        var size = 1 + 0.4f * Math.Min(1, (float)shown / most);
        // A new number starts near 1.35 times its size and settles within 0.18 seconds; leaving
        // swells it while it fades.
        Node.Zoom = size * (1 + jump * Math.Max(0, 1 - sinceJump / jumpTime) + leaving);
        Number.Color = Brick.Color = Color.White.WithAlpha(shown == 0 ? 0 : faint * (1 - leaving / leaveTime));
    }
}
