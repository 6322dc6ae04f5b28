/*
 * Plays a small endless brick game as the preview of a ball. Build makes a template per ball with
 * its bricks, numbers and a fixed set of balls, and OnEnable starts the game from the beginning.
 * Each frame Shoot may launch the next ball, then Fly moves the active ones, asks Hits about
 * bricks and turns them round. Balls are reused by index, so flights and Balls belong together,
 * just as hits, Bricks and Numbers do.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A short volley again and again, so that one sees a ball fly, with its tail and its bursts.</summary>
public sealed class BallPlay : Component
{
    const float width = 820, height = 290, radius = 17, speed = 720;

    /// <summary>The bricks' places: columns and rows from the upper left. Balls find their way around them.</summary>
    const int columns = 9, rows = 2;
    /// <summary>
    /// The nine columns run from -304 to 304 around the middle; the upper row lies at 145 - 92 =
    /// 53.
    /// </summary>
    const float cell = 76, left = -4 * cell, top = height / 2 - 92;

    const int volley = 6;
    const float between = 0.1f;

    static readonly Tone[] tones = [Tone.Yellow, Tone.Blue, Tone.Green, Tone.Purple, Tone.Red];

    /// <summary>Degrees, one volley after the other.</summary>
    static readonly float[] ways = [104, 62, 110, 124, 100, 48];

    Vector2[] flights = [];
    /// <summary>
    /// Hits each brick still takes; 0 means broken or a place without a brick.
    /// </summary>
    int[] hits = [];
    /// <summary>
    /// Counts on across volleys: shots % 6 is the next ball, shots / 6 the volley, which picks the
    /// direction.
    /// </summary>
    int shots;
    float sinceShot;

    public BallSkin Skin = null!;
    public RectNode[] Balls = [];
    public RectNode[] Bricks = [];
    public Label[] Numbers = [];

    /// <summary>The bursts lie here, measured as in the battle.</summary>
    public RectNode Bursts = null!;

    public static string Address(BallVO ball) => "Assets/Prefabs/UI/Ballshow/" + ball.previewPrefab;

    [TemplateList]
    static IEnumerable<Template> Build() =>
        new BallConfig().list.Select(static ball => new Template(Address(ball), () => Build(ball)));

    static Node Build(BallVO ball)
    {
        // Each ball in the config needs a BallSkin of its type, or First throws. The zoom is 100 *
        // 76 / 80 = 95, and Burst divides by it.
        var play = new BallPlay
        {
            Skin = BallSkin.All.First(skin => skin.Type == ball.Type), Bursts = new RectNode("Bursts") { Zoom = 100 * cell / 80 },
            Numbers = [.. Enumerable.Range(0, columns * rows).Select(static _ => Text(34, 70))],
        };
        // Numbers come first because each brick takes its label in.
        play.Bricks = [.. play.Numbers.Select((number, i) => Brick(i).With(number.At(Align.Center, 0, 3)))];
        play.Balls = [.. Enumerable.Range(0, volley).Select(_ => Ball(play.Skin))];
        var ground = Plate("Ui/panel_blue", width, height);
        ground.Color = Color.Hex("#3C4FA8");
        return play.Framed(width, height).With(
            ground.Filling(),
            new RectNode("Field", new Clip()).Filling(8, 12, 8, 6).With(play.Bricks).With(play.Balls).With(play.Bursts)).Node;
    }

    /// <summary>
    /// Colours repeat by i * 7 % 5, so bricks 0, 1, 2 are yellow, green, red. Burst uses the same
    /// formula and must keep to it for the colours to match.
    /// </summary>
    static RectNode Brick(int i) =>
        Picture($"Bricks/brick_{tones[i * 7 % tones.Length].Name}_1x1", cell - 3).RectNode.At(Align.Center, PlaceOf(i).X, PlaceOf(i).Y - 3);

    static RectNode Ball(BallSkin skin)
    {
        var picture = Picture("Balls/" + skin.Picture, radius * 2.3f);
        return new RectNode("Ball").With(
            BallTemplate.Tail(skin, radius).Framed(0, 0), BallTemplate.Sparks(skin, radius).Framed(0, 0), picture).Hidden();
    }

    /// <summary>In some of them there is no brick, so that balls find their way up.</summary>
    static bool IsFree(int i) => i is 3 or 4 or 7 or 12 or 13 or 15;

    /// <summary>
    /// Place 10 is column 1 of row 1: (-304 + 76, 53 - 76) = (-228, -23). The division by columns
    /// is a whole-number one.
    /// </summary>
    static Vector2 PlaceOf(int i) => new(left + i % columns * cell, top - i / columns * cell);

    protected override void OnEnable()
    {
        // With hits all 0, Fill puts up every brick anew.
        flights = new Vector2[volley];
        hits = new int[Bricks.Length];
        (shots, sinceShot) = (0, 0);
        foreach (var ball in Balls)
            ball.Active = false;
        Fill();
    }

    protected override void OnDisable()
    {
        foreach (var burst in Bursts.Children)
            burst.Destroy();
    }

    /// <summary>
    /// Renews only what is broken, so standing bricks keep their count. New counts run from 2 to 5:
    /// brick 1 gets 2 + 5 % 4 = 3.
    /// </summary>
    void Fill()
    {
        for (var i = 0; i < Bricks.Length; i++)
        {
            if (hits[i] > 0)
                continue;
            hits[i] = IsFree(i) ? 0 : 2 + i * 5 % 4;
            Bricks[i].Active = hits[i] > 0;
            Numbers[i].Text = hits[i].ToString();
            Bricks[i].Zoom = 0;
            Bricks[i].ScaleTo(1, 0.3f).With(Ease.OutBack);
        }
    }

    protected override void OnFrame()
    {
        // The page may close in this very frame.
        if (!Bursts.Alive())
            return;
        // A slow frame counts as 1/30 s at most. Split into two steps, a ball then moves no more
        // than 720 / 60 = 12 at a time, less than its radius, so it doesn't skip through a brick.
        var time = Math.Min(Clock.Delta, 1 / 30f);
        Shoot(time);
        for (var i = 0; i < Balls.Length; i++)
            if (Balls[i].Active)
                for (var step = 0; step < 2; step++)
                    Fly(i, time / 2);
    }

    void Shoot(float time)
    {
        sinceShot += time;
        var next = shots % volley;
        // A new volley waits for the last ball of the one before.
        if (sinceShot < between || next == 0 && Array.Exists(Balls, static ball => ball.Active))
            return;
        // Of the twelve bricks at least eight should stand when a volley begins; refilling waits
        // for this moment, when no ball is in flight.
        if (next == 0 && hits.Count(static left => left > 0) < 8)
            Fill();
        // 90 degrees is straight up, so 104 gives about (-174, 699). After six volleys the
        // directions start over.
        var (sin, cos) = MathF.SinCos(ways[shots / volley % ways.Length] * MathF.PI / 180);
        flights[next] = new Vector2(cos, sin) * speed;
        Balls[next].LocalPosition = new(0, -height / 2 + 30);
        Balls[next].Active = true;
        shots++;
        sinceShot = 0;
    }

    /// <summary>One direction after the other, so that it is clear which side was hit.</summary>
    void Fly(int ball, float time)
    {
        var place = Balls[ball].LocalPosition;
        var way = flights[ball];
        var aside = place + new Vector2(way.X * time, 0);
        // The side walls stop the ball's centre at 410 - 17 - 8 = 385. At a wall, Hits isn't
        // asked, so no brick loses a count.
        if (Math.Abs(aside.X) > width / 2 - radius - 8 || Hits(aside))
            way.X = -way.X;
        else
            place = aside;
        var up = place + new Vector2(0, way.Y * time);
        if (up.Y > height / 2 - radius - 6 || Hits(up))
            way.Y = -way.Y;
        else
            place = up;
        flights[ball] = way;
        Balls[ball].LocalPosition = place;
        // There is no floor. This limit of -121 lies just below the start at -115, so a fresh ball
        // isn't put away at once.
        if (place.Y < -height / 2 + 24)
            Balls[ball].Active = false;
    }

    /// <summary>
    /// Tests a circle against squares and, on a touch, also takes one hit off the first brick
    /// found. A ball 50 aside and 50 above is 12 and 12 beyond the edges, about 16.97 from the
    /// corner, and so touches with radius 17; at 52 and 52 it misses.
    /// </summary>
    bool Hits(Vector2 place)
    {
        for (var i = 0; i < Bricks.Length; i++)
        {
            if (hits[i] <= 0)
                continue;
            var away = Vector2.Abs(place - PlaceOf(i)) - new Vector2(cell / 2);
            if (Vector2.Max(away, default).Length() >= radius)
                continue;
            Hit(i);
            return true;
        }
        return false;
    }

    /// <summary>
    /// Expects a brick with hits left. The dip in size shows the blow, and at 0 the brick goes and
    /// bursts.
    /// </summary>
    void Hit(int brick)
    {
        hits[brick]--;
        Numbers[brick].Text = hits[brick].ToString();
        Bricks[brick].Zoom = 0.88f;
        Bricks[brick].ScaleTo(1, 0.15f);
        if (hits[brick] > 0)
            return;
        Bricks[brick].Active = false;
        Burst(brick);
    }

    /// <summary>As in the battle.</summary>
    void Burst(int brick)
    {
        var key = Skin.Burst == "" ? BrickBursts.Key(1, 1, tones[brick * 7 % tones.Length]) : BallSkin.BurstKey(Skin.Burst, new(1, 1));
        // Copied asleep, so that place, pictures and layer are set before it starts to play.
        var burst = Assets.Get<Node>($"Assets/Prefabs/Effects/{key}.prefab").CopyAsleep(Bursts);
        burst.LocalPosition = PlaceOf(brick) / Bursts.Zoom;
        if (Skin.Burst == BallSkin.Pictures)
            burst.Need<Particles>().Sprites = [Art("Balls/" + Skin.Picture)];
        GameHelper.SetFxSortLayer(burst, "above_ui");
        burst.Active = true;
        // This tween changes nothing; it only waits a second and then removes the burst.
        Tween.Run(0, 1, 1, static _ => { }, burst).Then(burst.Destroy);
    }
}
