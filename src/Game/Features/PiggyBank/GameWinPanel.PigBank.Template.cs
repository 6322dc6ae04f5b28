/*
 * Builds the piggy bank scene of the win screen and computes its animations. PigBank makes the
 * nodes and fills the panel's fields, Drops lists the states of the animator, and Fall works out
 * the keys for each of them. ShowPig fires the triggers and waits by the same beforeDrops and
 * eachDrop, so the amount goes up just as a star lands; changing the times in one place only would
 * part the two.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class GameWinPanel
{
    const int mostStars = 3;

    /// <summary>Until the first star falls, and from one to the next.</summary>
    const float beforeDrops = 0.75f, eachDrop = 0.6f;

    /// <summary>Those that bounce off take their time.</summary>
    const float eachBounce = 0.9f;

    static Node PigBank(GameWinPanel panel)
    {
        panel.obj_pigs = [.. Enumerable.Range(1, 4).Select(level => (Node)new Image(Assets.Get<Sprite>($"Assets/Prefabs/Sprites/PigBank/piggy_bank_main_levelicon0{level}.png")) { TakesPointer = false, KeepsAspect = true }.Framed(560, 560))];
        panel.txt_pbdiamond = Text(110, 330, Tone.Green.Letters);
        panel.txt_pbdiamondPercent = Text(64, 420);
        panel.obj_pbFull = Words("ui_home_heart_full", 120, 700, Tone.Red.Letters, upper: true);
        panel.pigBankAnimator = Drops();
        // The animations find their nodes by name below this one, so "Pig", "News" and "Star1" to
        // "Star3" must stay as Fall writes them.
        panel.obj_pig = new RectNode("PigBank", panel.pigBankAnimator).At(Align.Center);
        for (var star = 1; star <= mostStars; star++)
            panel.obj_pig.With(Picture("Ui/icon_star", 170).Named("Star" + star));
        return panel.obj_pig.With(
            new RectNode("Pig", 560, 560).With(panel.obj_pigs),
            Plate("Ui/counter_pill", 520, 104).With(Picture("Ui/icon_diamond", 110).At(Align.Left, -20), panel.txt_pbdiamondPercent.At(Align.Center, 24, 2)).At(Align.Center, 0, -350),
            new RectNode("News").With(Row(8, panel.txt_pbdiamond, Picture("Ui/icon_diamond", 110)), panel.obj_pbFull).At(Align.Center, 0, 420));
    }

    static Animator Drops()
    {
        // "afull" starts at 0 because ShowPig asks for "afull0" when no star fits and none is left
        // over.
        var animator = new Animator(
            [
                new Animation("waiting", 0).Zoom("Pig", Ease.Linear, (0, 0)),
                .. Enumerable.Range(1, mostStars).Select(stars => Fall("get" + stars, stars, beforeDrops, fits: true).Then("fed")),
                new Animation("fed", 0),
                .. Enumerable.Range(1, mostStars).Select(stars => Fall("full" + stars, stars, 0, fits: false)),
                .. Enumerable.Range(0, mostStars + 1).Select(stars => Fall("afull" + stars, stars, beforeDrops, fits: false)),
            ]);
        // Bound to "fed", the state after "get", so the stars that bounce off come after those
        // that fit.
        for (var stars = 1; stars <= mostStars; stars++)
            animator.On("full" + stars, "full" + stars, from: "fed");
        return animator;
    }

    /// <summary>Stars fall on the pig one after another, and into it or off its back.</summary>
    static Animation Fall(string name, int stars, float start, bool fits)
    {
        var every = fits ? eachDrop : eachBounce;
        // For "get2" the stars hit at 1.35 and 1.95, and the animation lasts 2.35; for "full2",
        // with no lead, they hit at 0.9 and 1.8.
        var end = start + stars * every;
        var fall = new Animation(name, end + 0.4f);
        // With a lead the pig grows from nothing; without one it is already standing there from
        // the "get" before.
        var pig = new List<(float, Vector2)> { (0, new(start > 0 ? 0 : 1)), (start * 0.5f, new(1.08f)), (start * 0.8f, new(1)) };
        for (var star = 1; star <= mostStars; star++)
        {
            var path = "Star" + star;
            var hit = start + star * every;
            // Stars beyond the number are kept at size 0, or they would lie about in the scene.
            if (star > stars)
            {
                fall.Zoom(path, Ease.Linear, (0, 0));
                continue;
            }
            // Odd stars bounce off to the right, even ones to the left.
            var side = star % 2 == 0 ? -1 : 1;
            fall.Shift(path, Ease.InQuad, (hit - 0.45f, new(0, 900)), (hit, new(0, 190)), (hit + 0.35f, fits ? new(0, 60) : new(side * 620, 420)));
            // The size jumps from 0 to 1.2 within 0.01 s, just as the fall begins, so the star
            // isn't seen waiting at the top.
            fall.Zoom(path, Ease.Linear, (hit - 0.46f, 0), (hit - 0.45f, 1.2f), (hit, 1), (hit + (fits ? 0.1f : 0.35f), 0));
            fall.Turn(path, Ease.Linear, (hit - 0.45f, side * -120), (hit, 0), (hit + 0.35f, fits ? 0 : side * -300));
            // One squash spans 0.3 s around the hit. Both gaps between stars are longer, so the
            // keys of one star end before those of the next begin.
            pig.AddRange([(hit - 0.02f, new(1)), (hit + 0.06f, new(1.12f, 0.86f)), (hit + 0.16f, new(0.95f, 1.07f)), (hit + 0.28f, new(1))]);
        }
        var news = new List<(float, float)>();
        // When all stars fit, the news waits for the last of them; when none does, it comes before
        // the first. Without a lead it is already up.
        if (start > 0)
            news.AddRange([(0, 0), ((fits ? end : start) - 0.01f, 0), ((fits ? end : start) + 0.25f, 1)]);
        // Each star that bounces off makes the news swell to 1.25 for a moment.
        for (var star = 1; star <= stars && !fits; star++)
            news.AddRange([(start + star * every, 1), (start + star * every + 0.1f, 1.25f), (start + star * every + 0.3f, 1)]);
        return fall.Scale("Pig", Ease.OutQuad, [.. pig]).Zoom("News", Ease.OutQuad, [.. news, (end + 0.4f, 1)]);
    }
}
