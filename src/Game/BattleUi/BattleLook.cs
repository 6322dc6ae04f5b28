namespace BrickVolley;

/// <summary>How the boxes around a battle are dressed: purple on hard levels, cream on others.</summary>
static class BattleLook
{
    const string folder = "Assets/Prefabs/Sprites/Common/";

    /// <param name="field">What lies on the box, behind its main content.</param>
    internal static void Dress(bool isHard, Image box, Image closeGround, Image field)
    {
        Set(box, isHard ? "hard_bg03" : "main_base");
        Set(closeGround, isHard ? "hard_bg03_1" : "main_base_1");
        Set(field, isHard ? "hard_bg02" : "ball_bg_04");
    }

    internal static void Set(Image image, string picture) =>
        SpriteHelper.SetImage(image, $"{folder}{picture}.png", UIKey.UI_BattleTop, false);

    /// <summary>The badge and the star of a winning streak that has reached so many of the event's targets.</summary>
    internal static void ShowStreak(int level, Image badge, Image star)
    {
        SpriteHelper.SetImage(badge, GameHelper.SbAppendFormat(ConstValue.UIRepeatWinIconPath, level), UIKey.UI_BattleTop, false);
        SpriteHelper.SetImage(star, GameHelper.SbAppendFormat(ConstValue.UIRepeatWinStarPath, level), UIKey.UI_BattleTop, false);
    }

    /// <summary>Light, a ring and sparks around something that lands after a moment.</summary>
    internal static Node StarBurst(float after)
    {
        var sparks = Fx.Shards(22, Fx.Shades(Tone.Yellow), Fx.Spark("star"), Fx.Spark("dot"));
        (sparks.Speed, sparks.Life, sparks.Gravity) = ((4, 9), (0.4f, 0.8f), new Vector2(0, -12));
        Particles[] parts = [Fx.Flash(Tone.Yellow.Light, 5, 0.3f), Fx.Ring(Tone.Yellow.Light, 5.4f, 0.4f), sparks, Fx.Twinkles(8, 1.7f, Color.White, 0.3f)];
        return Late(after, parts);
    }

    /// <summary>Shot up from behind both sides of the box, and some more from above.</summary>
    internal static Node Confetti()
    {
        Particles left = Fx.Confetti(60, 19), right = Fx.Confetti(60, 19);
        (left.Direction, left.Spread, right.Direction, right.Spread) = (68, 44, 112, 44);
        var rain = Fx.Confetti(0, 1);
        (rain.Rate, rain.Duration, rain.Field, rain.Direction, rain.Spread, rain.Life) = (26, 1.6f, new Vector2(10, 0.5f), 270, 40, (2, 3));
        return new RectNode("Confetti").With(
            Fx.At(Paper(left), -500, 40), Fx.At(Paper(right), 500, 40), Fx.At(Paper(rain, 0.5f), 0, 1000));

        // Without a layer of its own it lies where it stands in the tree, behind the box.
        static Node Paper(Particles paper, float after = 0)
        {
            paper.Delay = after;
            return new Node("Paper", paper) { Zoom = 100 };
        }
    }

    static Node Late(float after, params Particles[] parts)
    {
        foreach (var part in parts)
            part.Delay = after;
        return new RectNode("Sparks").With(Fx.Sparks(parts));
    }
}
