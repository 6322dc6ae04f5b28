/*
 * Shows the kit's styled parts in one scene, a page with a button and a titled box lying over it.
 * Build puts both under one camera.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley.Pictures;

/// <summary>The kit of styled parts: a box over a page, as every screen uses them.</summary>
static class KitScene
{
    /// <summary>
    /// Gives the page and the box the UIBase they need; each gets its own instance, and Refresh is
    /// empty because nothing shown here changes.
    /// </summary>
    sealed class Sample : UIBase
    {
        protected override void OnCreate() => CanvasAdapter();

        public override void Refresh() { }
    }

    [Template("Scenes/Kit")]
    static Node Build()
    {
        return new Node("Kit", new Camera()).With(
            Page(new Sample(), Plate("Scenes/scene1_sky", 1080, 1920), WideButton(Tone.Green, "Play 12", 500, 170).At(Align.Lower, 0, 260)),
            Box(new Sample(), BoxOrder.Main, 860, 900, Tone.Blue, Text(88, 700, Tone.Blue.Letters, "LEVEL 12"),
                CloseButton().At(Align.UpperRight, 14, 120),
                Text(52, 600, text: "Goal").Dark().At(Align.Upper, 0, -120),
                Row(30, Picture("Ui/icon_star", 150), Picture("Ui/icon_star", 190), Picture("Ui/icon_star_empty", 150)).At(Align.Center, 0, 80),
                Progress(Tone.Yellow, 600).At(Align.Center, 0, -80),
                WideButton(Tone.Green, "Play").At(Align.Lower, 0, 90)));
    }
}
