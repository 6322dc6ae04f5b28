/*
 * Shows either a standing hint for the current tool or one amber message with answer buttons, in
 * the same place. Tell starts with Refresh, which destroys the previous message, so there is at
 * most one. A message stays until the next Refresh or Tell; clicking an answer only runs its
 * action.
 */
using static BrickVolley.EditorKit;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The line below the field: how the tool works, or what stands in the way, with what would help.</summary>
sealed class Notice : BoardPart
{
    Label hint = null!;
    Node? message;

    protected override void OnCreate() => Node.With(hint = Say("", 26, 28, 1228, 1020, Align.Left, Soft));

    public override void Refresh()
    {
        message?.Destroy();
        message = null;
        hint.Node.Active = true;
        hint.Text = Board.Tool switch
        {
            Tool.Draw => "Click places  ·  Drag over free cells draws on  ·  Drag a brick moves it, below the field it goes",
            Tool.Erase => "Click removes, with all that belongs to it  ·  Esc back to drawing",
            Tool.Seeds => "Click plants, and on the same seed takes it out  ·  A skill shows all seeds for it  ·  Esc back",
            _ => "Click on a seed to change its numbers  ·  A skill shows all seeds for it  ·  Esc back",
        };
    }

    public void Tell(string text, params ReadOnlySpan<(string Text, Action Do)> answers)
    {
        Refresh();
        hint.Node.Active = false;
        var x = 1040f;
        message = Panel(Amber, 16, 1216, 1048, 60, Picture("Ui/icon_warning", 40).At(Align.Left, 14));
        foreach (var (answer, act) in answers)
        {
            // Answers are laid from the right edge leftwards, so the first one given stands
            // rightmost. One of four letters is 124 wide and starts at 916; the next ends at 906.
            var width = 60 + answer.Length * 16;
            x -= width;
            var button = new Button().Framed(width, 48, new Surface(Tone.Yellow.Dark, 16)).Put(x, 6, width, 48)
                .With(Say(answer, 24, 0, 8, width, Align.Center));
            button.Clicked = act;
            message.With(button);
            x -= 10;
        }
        // Comes after the loop because x then marks how much room the buttons have left for the
        // text.
        message.With(Say(text, 29, 66, 10, x - 70, Align.Left, Tone.Ink));
        Node.With(message);
    }
}
