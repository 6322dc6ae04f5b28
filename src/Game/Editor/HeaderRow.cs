/*
 * Shows the number of balls, the goals and the sum of hits above the field. OnCreate builds the
 * controls once, and Refresh fills them from Draft.Header whenever the board changes. The number
 * of balls is written straight to the draft through Change, while the goals and the hits only open
 * the board's Chooser.
 */
using static BrickVolley.EditorKit;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Balls, goals and all hits together.</summary>
sealed class HeaderRow : BoardPart
{
    /// <summary>
    /// The position in this list is the goal's slot, and Refresh uses it as the index into
    /// TargetTypes and TargetNumbers.
    /// </summary>
    readonly List<(Choice Button, Image Picture, Label Number, Node Plus)> goals = [];
    NumberBox balls = null!;
    Label hits = null!;

    protected override void OnCreate()
    {
        balls = new NumberBox(84, 10, 246, 72) { Least = 1, Most = 5000, Changed = value => Change(() => Draft.Header.InitBallCount = value) };
        Node.With(Panel(16, 116, 346, 92, Picture("Balls/smiley", 56).At(Align.Left, 16), balls),
            Panel(370, 116, 480, 92, Say("Goals", 28, 18, 26, 90)));
        for (var i = 0; i < Draft.Targets; i++)
        {
            // Each click handler needs its own copy. The loop has one i for all rounds, so every
            // button would otherwise open the slot after the last.
            var slot = i;
            var (picture, number, plus) = (Blank(52, 52, keepsAspect: true), Say("", 28, 60, 16, 50, Align.Center), Mark("plus", 28));
            var button = EditorKit.Button(480 + i * 122, 126, 116, 72, () => Board.Chooser.ShowGoals(slot), picture.Put(6, 8, 52, 52), number,
                plus.At(Align.Center, 0, 4));
            number.SmallestSize = 18;
            goals.Add((button, picture, number, plus));
            Node.With(button);
        }
        hits = Say("", 36, 0, 8, 206, Align.Center);
        Node.With(EditorKit.Button(858, 116, 206, 92, () => Board.Chooser.ShowStatus(), hits,
            Say("hits in all", 24, 0, 50, 206, Align.Center, Soft)));
    }

    void Change(Action set)
    {
        set();
        // Touch comes after the value is set, so whoever it tells reads the new one.
        Draft.Touch();
    }

    public override void Refresh()
    {
        balls.Show(Draft.Header.InitBallCount);
        hits.Text = Draft.TotalHits.ToString("N0");
        for (var i = 0; i < goals.Count; i++)
        {
            var (button, picture, number, plus) = goals[i];
            var type = Draft.Header.TargetTypes[i];
            // An empty slot shows only the plus, a filled one only picture and number.
            plus.Active = type == WinConditonType.None;
            picture.Node.Active = number.Node.Active = !plus.Active;
            button.IsChosen = Board.Chooser.GoalSlot == i;
            Show(type, picture);
            // A count of 0 or less also reads as "All", not just the goal AllBrick.
            number.Text = type == WinConditonType.AllBrick ? "All" : Draft.Header.TargetNumbers[i] is > 0 and var count ? count.ToString() : "All";
        }
    }

    /// <summary>Goals without a picture of their own show the brick.</summary>
    internal static void Show(WinConditonType type, Image picture)
    {
        // An empty address means there is no picture of its own. Then the brick kind that the goal
        // comes from lends its picture, and a goal without such a kind gets the cross.
        var address = GameHelper.GetBrickImgPathByWinConditionType(type);
        picture.Sprite = address != "" ? Assets.Find<Sprite>(address)
            : LevelRules.SourceOf(type) is { } kind ? BrickTemplate.Art(BrickKind.Of(kind).Picture) : Art("Ui/sign_cross");
    }
}
