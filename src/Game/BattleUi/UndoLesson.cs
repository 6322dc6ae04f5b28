namespace BrickVolley;

/// <summary>Lets a new player touch nothing but the button that takes a bad volley back.</summary>
public sealed class UndoLesson : Component
{
    public GuideMask Mask = null!;
    public GuideBubble Bubble = null!;
    public RectNode Hand = null!;

    public static UndoLesson Build(Button undo)
    {
        var lesson = new UndoLesson
        {
            Mask = new GuideMask { TargetItem = undo.RectNode, IsGuideUp = false },
            Bubble = GuideBubble.Build(), Hand = (RectNode)TipGuideHand.Build(150),
        };
        new RectNode("UndoLesson", lesson.Mask, lesson).Filling().With(lesson.Bubble, lesson.Hand).Hidden();
        return lesson;
    }

    protected override void OnCreate() => Mask.Resettled = Place;

    public void Begin()
    {
        Node.Active = true;
        Place();
    }

    void Place()
    {
        var button = Mask.TargetItem!.BoundsIn(Node);
        // Beside the word that says what it costs.
        TipGuideHand.Point(Hand, new(button.Max.X - 16, button.Center.Y));
        Bubble.Say(LanUtil.getValue("tutorial_withdraw_normal"), button);
    }
}
