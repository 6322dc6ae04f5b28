/*
 * Builds the medal rank's bar with a row of steps above it and a gift on each step. Build lays out
 * the parts, and Gift makes one gift with its mark and, if wanted, its button. The lists of
 * scores, gifts, marks and places are filled in the order of the steps, because Refresh and
 * CallGift later find what belongs to a gift by that shared index.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class MedalRankSld
{
    /// <summary>Steps are as wide as their parts of the bar, so that it reaches a step when its gift is earned.</summary>
    const float width = 972, height = 520, barHeight = 78;

    const float giftSize = 165;

    /// <summary>
    /// X is a step's left edge. The bar's first two parts are 0.3 of 972, about 292 wide, so the
    /// steps begin at 0, 288 and 576, and the last has the wider rest.
    /// </summary>
    static readonly (string Art, float X, string Outline)[] steps = [("copper", 0, "#9C4B1B"), ("silver", 288, "#64779F"), ("gold", 576, "#C77F0A")];

    /// <param name="screen">The one that its pictures are loaded for.</param>
    /// <param name="withButtons">Gifts can be looked into.</param>
    internal static MedalRankSld Build(string screen, bool withButtons)
    {
        var bar = new MedalRankSld
        {
            sld_score = Progress(Tone.Yellow, width, barHeight),
            txt_gold = Text(54, 300, Tone.Yellow.Letters),
            Rays = Picture("Sparks/rays", withButtons ? 640 : 400),
        };
        bar.Rays.Color = Tone.Yellow.Light.WithAlpha(0.85f);
        bar.Rays.Node.Add(new Animator(new Animation("turn", 24).Turn("", Ease.Linear, (0, 0), (24, -360)).Loop()));
        bar.Framed(width, height).With(bar.Rays);
        var ground = new RectNode("Steps").Filling();
        var gifts = new RectNode("Gifts").Filling();
        for (var i = 0; i < steps.Length; i++)
        {
            var (art, x, outline) = steps[i];
            var step = Picture("Events/step_" + art);
            // The step rises from the middle of the bar, 39 above its lower edge, so its height
            // counts from there. The gift's place then lies 22 below the step's upper edge.
            var top = barHeight / 2 + step.RectNode.Height;
            var score = Text(60, 260, Tone.InkLetters with { Name = "white_" + art, OutlineColor = Color.Hex(outline) });
            ground.With(step.With(score.At(Align.Center, 0, -4)).At(Align.LowerLeft, x, barHeight / 2));
            bar.txt_scores.Add(score);
            gifts.With(Gift(bar, screen, withButtons).At(Align.LowerLeft, x + step.RectNode.Width / 2, top - 22));
        }
        return bar.With(ground, bar.sld_score.With(bar.txt_gold.At(Align.Center, 0, 2)).At(Align.LowerLeft),
            Picture("Ui/icon_medal", 130).At(Align.LowerLeft, -48, -16), gifts);
    }

    /// <summary>It stands on its place, so that it stays there when its size changes.</summary>
    static RectNode Gift(MedalRankSld bar, string screen, bool withButtons)
    {
        var gift = OneShotBoxOfGift.Build(screen, giftSize).Rocking();
        var got = Picture("Ui/icon_badge_check", 92);
        bar.rewards.Add(gift);
        bar.Gotted.Add(got);
        var place = new RectNode("Place", 0, 0);
        bar.Places.Add(place);
        // Without buttons btn_rewards stays empty, so OnCreate has nothing to wire.
        if (!withButtons)
            return place.With(gift.At(Align.Center, 0, giftSize / 2), got.At(Align.Center, 70, 46));
        var button = new Button().Framed(giftSize + 40, giftSize + 40, new TouchArea());
        bar.btn_rewards.Add(button);
        return place.With(button.With(gift.At(Align.Center), got.At(Align.Center, 70, -44)).At(Align.Center, 0, giftSize / 2));
    }
}
