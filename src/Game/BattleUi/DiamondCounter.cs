/*
 * Keeps the diamond count of the battle screen in step with the player's data, and animates what
 * was spent and what bricks gave. Build puts the counter into a pill-shaped plate, and Refresh
 * sets the starting state for each try. After that, events drive it: ShowDiamonds compares the new
 * balance with the number last shown and runs FlyOff for a drop, while the two coin events show
 * the level's gain and its sparks.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The player's diamonds, beside them those that bricks gave in this level. What is paid flies off.</summary>
public sealed class DiamondCounter : HudPart
{
    const float fallTime = 1.1f;

    /// <summary>The number that is shown.</summary>
    int shown;

    public Label txt_myDiamond = null!;
    public Label txt_AddGold = null!;
    public Node fx_addGold = null!;

    /// <summary>"-50"</summary>
    public Label Paid = null!;

    static BattleBase Battle => BattleBase.Running!;

    protected override (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.Data_BaseDataChange, ShowDiamonds),
        (OZKEvent.EventType.Data_GameCoin, ShowAddCoin),
        (OZKEvent.EventType.UI_GameCoinFx, ShowAddCoinFx),
    ];

    public static DiamondCounter Build()
    {
        var counter = new DiamondCounter
        {
            txt_myDiamond = Text(40, 132), txt_AddGold = Text(44, 110, Tone.Yellow.Letters), Paid = Text(64, 200, Tone.Red.Letters),
            fx_addGold = new Particles
            {
                Sprites = [Art("Sparks/star"), Art("Sparks/sparkle")], Burst = 14, FliesApart = true, Radius = 20,
                Speed = (140, 360), Speeds = [1, 0.1f], Size = (16, 40), Sizes = [1, 0.2f], Life = (0.3f, 0.6f),
                Colors = [Color.White], Palette = [Tone.Yellow.Light, Color.White, Tone.Blue.Light],
            }.Framed(0, 0),
        };
        var diamond = Picture("Ui/icon_diamond", 72).At(Align.Left, -6).With(counter.fx_addGold);
        diamond.Node.Tag = CollectTrail.GoldCounter;
        Plate("Ui/counter_pill", 228, 64).Node.Add(counter);
        return counter.With(
            diamond,
            counter.txt_myDiamond.At(Align.Center, 26, 1),
            new RectNode("AddGold", 110, 60).With(counter.txt_AddGold).At(Align.Right, 96),
            counter.Paid.At(Align.Center, 26, -20).Hidden());
    }

    /// <summary>Another try begins.</summary>
    public void Refresh()
    {
        // The gain hides through its parent node, and ShowAddCoin has to switch on that same
        // parent.
        txt_AddGold.Node.Parent!.Active = fx_addGold.Active = Paid.Node.Active = false;
        shown = Player.Diamond;
        txt_myDiamond.Text = shown.ToString();
    }

    /// <summary>
    /// During a win it returns before it touches the shown number, so the label stays still until
    /// Refresh or a later event reads the balance again.
    /// </summary>
    void ShowDiamonds(EventArgsBase? args)
    {
        // What the win has paid is shown with the result.
        if (BattleBase.Running is { isWin: true })
            return;
        // With 120 shown and 70 left, 50 was paid and "-50" flies off. A rise gives a negative
        // number, which only updates the label.
        var paid = shown - Player.Diamond;
        shown = Player.Diamond;
        txt_myDiamond.Text = shown.ToString();
        if (paid > 0)
            Run(FlyOff(paid));
    }

    /// <summary>Down over the field, where there is room to see it.</summary>
    IEnumerator<Wait> FlyOff(int paid)
    {
        var start = Paid.RectNode.AnchoredPosition;
        Paid.Text = "-" + paid;
        Paid.Node.Active = true;
        Paid.Color = Color.White;
        for (var time = 0f; time < fallTime; time += Clock.Delta)
        {
            var share = time / fallTime;
            // Grows from 0.6 to full size within the first tenth of the time, since 0.6 + 0.1 * 4
            // = 1.
            Paid.Node.Zoom = MathF.Min(1, 0.6f + share * 4);
            // Fast at first, then slowing: halfway through the time it has sunk 112.5 of the 150.
            Paid.RectNode.AnchoredPosition = start - new Vector2(0, 150 * share * (2 - share));
            // Opaque for the first two thirds, then fading evenly to nothing; at a share of 5/6
            // the alpha is 0.5.
            Paid.Color = Color.White.WithAlpha(MathF.Min(1, 3 * (1 - share)));
            yield return Wait.Frame;
        }
        // The next flight reads its start from this position, so the label has to be put back.
        Paid.RectNode.AnchoredPosition = start;
        Paid.Node.Active = false;
    }

    /// <summary>
    /// An amount of zero or less only empties the text. Otherwise the label is set to size 1 before
    /// it swells to 1.2 and shrinks back.
    /// </summary>
    void ShowAddCoin(EventArgsBase? args)
    {
        if (Battle.AddGoldWithBrick <= 0)
        {
            txt_AddGold.Text = "";
            return;
        }
        txt_AddGold.Node.Parent!.Active = true;
        txt_AddGold.Text = "+" + Battle.AddGoldWithBrick;
        txt_AddGold.Node.Zoom = 1;
        txt_AddGold.Node.ScaleTo(1.2f, 0.02f).Loop(2, thereAndBack: true).With(Ease.OutSine);
    }

    /// <summary>
    /// The sparks wait 1.2 seconds and are then switched on for a quarter of a second.
    /// </summary>
    void ShowAddCoinFx(EventArgsBase? args)
    {
        Run(showAddCoinFly());

        IEnumerator<Wait> showAddCoinFly()
        {
            yield return Wait.Seconds(1.2f);
            fx_addGold.Active = true;
            yield return Wait.Seconds(0.25f);
            fx_addGold.Active = false;
        }
    }
}
