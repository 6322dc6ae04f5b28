using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Opens a zone of the level road, where two landscapes meet: says after which level.</summary>
public sealed class RoadRibbon : Component
{
    Label level = null!;

    internal static RoadRibbon Build()
    {
        var ribbon = new RoadRibbon { level = Text(70, 440, Tone.Blue.Letters) };
        ribbon.level.UpperCase = true;
        return ribbon.Framed(1080, RoadMap.ThemeHeight).With(
            Plate("Ui/title_blue", 620, 170).With(ribbon.level.At(Align.Center, 0, 8)).At(Align.Center));
    }

    /// <param name="boundary">0 for the road's beginning, which needs no ribbon.</param>
    internal void Show(int boundary)
    {
        Node[0].Active = boundary > 0;
        level.Text = LanUtil.getValue(MainMenu.levelKey, boundary);
    }
}
