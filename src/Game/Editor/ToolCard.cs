/*
 * Shows four tool buttons and marks the one that the board has in use. OnCreate builds them once
 * and keeps each with its tool, so Refresh has nothing to do but compare; a click goes to
 * Board.Choose.
 */
using static BrickVolley.EditorKit;

namespace BrickVolley;

/// <summary>What a click on the field does.</summary>
sealed class ToolCard : BoardPart
{
    readonly List<(Tool Tool, Choice Button)> tools = [];

    protected override void OnCreate()
    {
        Node.With(Panel(792, 630, 272, 232));
        foreach (var (i, (tool, sign, key)) in (((Tool, string, string)[])[(Tool.Draw, "brush", "B"), (Tool.Erase, "eraser", "E"),
            (Tool.Seeds, "seed", "S"), (Tool.Look, "search", "I")]).Index())
        {
            // The letter is just shown here; no key is read.
            var button = Button(804 + i % 2 * 126, 642 + i / 2 * 106, 122, 100, () => Board.Choose(tool), Mark(sign, 42).Put(14, 12, 42, 42),
                Say(tool.ToString(), 26, 0, 56, 122, Align.Center), Say(key, 22, 76, 14, 34, Align.Center, Soft));
            tools.Add((tool, button));
            Node.With(button);
        }
    }

    public override void Refresh()
    {
        foreach (var (tool, button) in tools)
            button.IsChosen = tool == Board.Tool;
    }
}
