/*
 * Builds the pills' backgrounds, icons, numbers and flashes and wires them into the components
 * that run them. Counter makes the common part: a number, an icon with its animator, and hidden
 * flashes for RewardCounter to switch on. Stamina calls Counter first and then rearranges its
 * parts, so a change to Counter also reaches the stamina pill.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The dark pills that count the player's goods.</summary>
static class ResourceBar
{
    public const float Width = 284, Height = 84;

    const float iconX = 8, textX = 20;

    public static Image Pill() => new Image(Art("Ui/counter_pill")).Framed(Width, Height);

    /// <summary>The green sign that says that there is more to get.</summary>
    public static Image Plus(string name) => Picture("Ui/icon_plus", 62).Named(name).At(Align.Right, 14, -1);

    /// <param name="name">The second half of its parts' names.</param>
    public static RewardCounter Counter(Image pill, string name, string icon)
    {
        // The bump must be called "Mainmenu", since RewardCounter.Ring sets the trigger of that
        // name.
        var counter = pill.Node.Add(new RewardCounter
        {
            Number = Text(50, 138).Named("txt_" + name).At(Align.Center, textX, 1),
            Icon = new Animator(new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)), Bump("Mainmenu")),
        });
        var image = Picture(icon, 96).At(Align.Left, -iconX);
        // The animator sits on the picture's own node, so the empty path in its animations means
        // the picture.
        image.Node.Add(counter.Icon);
        counter.Target = counter.Number;
        counter.With(image, counter.Number);
        AddFlashes(counter, name.ToLowerInvariant(), image);
        return counter;
    }

    /// <summary>
    /// The common number becomes the time text, and a second label on the heart shows the points.
    /// Owned stays unset here, so RewardCounter leaves the text to StaminaCounter.
    /// </summary>
    public static StaminaCounter Stamina(Image pill)
    {
        var rewards = Counter(pill, "SpTime", "Ui/icon_heart");
        var heart = rewards.Icon.Node;
        var stamina = pill.Node.Add(new StaminaCounter
        {
            Rewards = rewards,
            txt_SpTime = rewards.Number,
            txt_Sp = Text(44, 70).Named("txt_Sp").At(Align.Center, 0, 6),
            img_sp = heart.Need<Image>(),
            obj_iconAddSp = Plus("obj_iconAddSp"),
        });
        heart.Named("img_sp").With(stamina.txt_Sp);
        // Counter aimed rewards at its number, which is the time here; they should land on the
        // heart instead.
        rewards.Target = stamina.txt_Sp;
        return stamina.With(stamina.obj_iconAddSp);
    }

    /// <summary>
    /// Swells to 1.28 within 0.06 seconds and is back at 1, without glow, at 0.22, so it ends in
    /// the resting state.
    /// </summary>
    static Animation Bump(string name) => new Animation(name, 0.22f)
        .Zoom("", Ease.OutQuad, (0, 1), (0.06f, 1.28f), (0.22f, 1))
        .Glow("", Ease.OutQuad, (0, 0), (0.06f, 0.5f), (0.22f, 0));

    /// <summary>A ring that opens and a handful of stars, around what has just been received.</summary>
    static void AddFlashes(RewardCounter counter, string name, Image icon)
    {
        var ring = new Image(Art("Sparks/shockwave")) { TakesPointer = false, Color = Color.Hex("#FFF3B0") }.Framed(230, 230,
            new Animator(new Animation("flash", 0.5f)
                .Zoom("", Ease.OutQuad, (0, 0.3f), (0.5f, 1.3f))
                .Fade("", Ease.InQuad, (0, 1), (0.5f, 0))));
        var stars = new Particles
        {
            Sprites = [Art("Sparks/star"), Art("Sparks/sparkle")], Burst = 16, FliesApart = true, Radius = 30, Speed = (160, 420), Speeds = [1, 0.1f],
            Size = (18, 44), Sizes = [1, 0.2f], Life = (0.35f, 0.65f), Spin = (-200, 200), Gravity = new(0, -260), Colors = [Color.White, Color.White, Color.Clear],
            Palette = [Color.Hex("#FFE06A"), Color.White, Color.Hex("#7AD3FF")],
        }.Framed(0, 0);
        // With the name "sptime" these become "sptimefx1" and "sptimefx2". They stay hidden until
        // Land shows them for FlashTime, 0.7 seconds, which outlasts the ring's 0.5 and a star's
        // longest life of 0.65.
        foreach (var (flash, number) in new (Node, int)[] { (ring, 1), (stars, 2) })
        {
            counter.Flashes.Add(flash);
            icon.With(flash.Named($"{name}fx{number}").Hidden());
        }
    }
}
