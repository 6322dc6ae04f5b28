/*
 * Builds the row of three result stars and plays their landing. Build fills three parallel arrays,
 * left to right, so one index means the same place in each. Dress gives the grounds their picture,
 * HideAll clears stars and bursts, and Land then shows one place at a time. The burst and the
 * row's dip are both timed by the same impact constant as the star's own animation.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The three stars of a result: they slam into their places one after another.</summary>
public sealed class WinStars : Component
{
    /// <summary>When a star hits its place.</summary>
    const float impact = 0.12f;

    public Node[] stars = [];

    /// <summary>What bursts out from behind each star.</summary>
    public Node[] oldstars = [];

    public Image[] img_stars_bg = [];

    internal static WinStars Build()
    {
        var row = new WinStars();
        var places = new (float X, float Y, float Size, float Turn)[] { (-262, -30, 250, 14), (0, 30, 310, 0), (262, -30, 250, -14) };
        row.img_stars_bg = [.. places.Select(place => Blank(place.Size, place.Size, keepsAspect: true))];
        row.oldstars = [.. places.Select(place => (Node)BattleLook.StarBurst(impact).Hidden())];
        row.stars = [.. places.Select(place => (Node)Landing(Picture("Ui/icon_star", place.Size)).Hidden())];
        row.Framed(800, 300);
        for (var i = 0; i < places.Length; i++)
        {
            var (x, y, _, turn) = places[i];
            row.img_stars_bg[i].Node.LocalAngle = turn;
            row.With(new RectNode("Slot", new Fader { Alpha = 0.4f }).With(row.img_stars_bg[i]).At(Align.Center, x, y));
        }
        // A second loop, so that the bursts and stars come after all the grounds: neighbours
        // overlap, with centres 262 apart but half widths of 125 and 155. The slant sits on the
        // parent node, because the landing animation turns the star itself and ends at 0.
        for (var i = 0; i < places.Length; i++)
            row.With(row.oldstars[i].At(Align.Center, places[i].X, places[i].Y),
                new RectNode("Star") { LocalAngle = places[i].Turn }.With(row.stars[i]).At(Align.Center, places[i].X, places[i].Y));
        return row;
    }

    /// <summary>Comes from the player's side and hits the box.</summary>
    static Image Landing(Image star)
    {
        // Falls from 2.6 times its size, is squashed at the impact, springs back past full size
        // and settles at 1.
        star.Node.Add(new Animator(new Animation("land", 0.42f)
            .Scale("", Ease.InQuad, (0, new(2.6f)), (impact, new(0.94f, 0.88f)), (0.2f, new(1.12f, 1.16f)), (0.3f, new(0.97f)), (0.42f, new(1)))
            .Turn("", Ease.OutQuad, (0, -40), (0.2f, 4), (0.42f, 0))
            .Glow("", Ease.Linear, (0, 0), (impact, 0.9f), (0.4f, 0))
            .Fade("", Ease.Linear, (0, 0), (0.06f, 1))));
        return star;
    }

    internal void Dress(bool isHard)
    {
        foreach (var image in img_stars_bg)
            SpriteHelper.SetImage(image, isHard ? ConstValue.UIPurpleStarPath : ConstValue.UIBlueStarPath, UIKey.UI_BattleTop, false);
    }

    internal void HideAll()
    {
        foreach (var node in (Node[])[.. stars, .. oldstars])
            node.Active = false;
    }

    /// <summary>The row gives way a little under it.</summary>
    internal void Land(int star)
    {
        stars[star].Active = oldstars[star].Active = true;
        // Half a sine wave: the zoom goes from 1 to 0.95 and back to 1, so the row keeps its size
        // after each star.
        Tween.Run(0, MathF.PI, 0.16f, time => Node.Zoom = 1 - 0.05f * MathF.Sin(time), Node).With(Ease.Linear).After(impact);
        GameSoundManager.instance.playSound("sound_star_appear");
    }
}
