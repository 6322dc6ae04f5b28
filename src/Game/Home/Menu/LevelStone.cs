/*
 * Shows one level of the road as a stone with a number, a gift mark and a burst of stars. Build
 * puts the nodes together once; Show can then be called again and again to give the same stone
 * another level, and Celebrate plays on top of whatever Show has set.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A level on the road.</summary>
public sealed class LevelStone : Component
{
    public Image Picture = null!;
    public Label Number = null!;
    public Fader Fader = null!;

    /// <summary>Marks the level that pays the next reward of the level road.</summary>
    public Node Gift = null!;

    public Particles Burst = null!;

    /// <summary>
    /// Set by Show even when the stone ends up hidden.
    /// </summary>
    public int Level { get; private set; }

    public static LevelStone Build()
    {
        var picture = Picture("Scenes/level_next");
        var gift = Picture("Ui/icon_gift", 74);
        gift.Node.Add(new HomeThing { Hover = 5, Period = 2.2f });
        var stone = new LevelStone
        {
            Picture = picture, Number = Text(62, 112, Tone.Blue.Letters), Fader = new Fader(), Gift = gift,
            Burst = new Particles
            {
                Sprites = [Art("Sparks/star"), Art("Sparks/sparkle")], Burst = 22, PlaysOnEnable = false, Radius = 40, FliesApart = true,
                Speed = (160, 420), Speeds = [1, 0.2f], Gravity = new(0, -260), Size = (18, 46), Sizes = [1, 1, 0], Life = (0.5f, 1), Spin = (-200, 200),
                Palette = [Color.Hex("#FFE06A"), Color.White, Color.Hex("#FFB81F")], Colors = [Color.White],
            },
        };
        stone.Framed(140, 136, stone.Fader).With(
            picture.With(stone.Number.At(Align.Center, 0, 10)), gift.At(Align.UpperRight, 26, 34), stone.Burst.Framed(0, 0));
        return stone;
    }

    /// <param name="current">The level that is being played.</param>
    public void Show(int level, int current, int rewardLevel)
    {
        Level = level;
        // The road ends at the last level there is, or at the player's own if that is further:
        // with 100 levels and the player at 103, stones up to 103 are shown. A hidden stone keeps
        // its old look until it is shown again.
        Node.Active = level >= 1 && level <= Math.Max(GameSetting.MaxLevelCount, current);
        if (!Node.Active)
            return;
        // The first match wins, so a hard level looks hard only while it lies ahead.
        var (look, tone) = level < current ? ("done", Tone.Green)
            : level == current ? ("current", Tone.Yellow)
            : LevelDatabase.IsLevelHard(level) ? ("hard", Tone.Purple)
            : ("next", Tone.Blue);
        Picture.Sprite = Art("Scenes/level_" + look);
        Gift.Active = level == rewardLevel && level >= current;
        Number.Style = tone.Letters;
        Number.Text = level.ToString();
    }

    /// <summary>The player has just arrived.</summary>
    public void Celebrate()
    {
        Burst.Play();
        // OutBack overshoots, so the stone shrinks a little below its size before it settles at 1.
        Picture.Node.Zoom = 1.35f;
        Picture.Node.ScaleTo(1, 0.5f).With(Ease.OutBack);
    }
}
