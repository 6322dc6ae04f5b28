/*
 * Stages balls in battle and on their own: aiming, a volley, the aiming lesson in three languages,
 * and all skins in motion. The battle scenes share one level, which Heart builds from text. Volley
 * goes on where Aim ends, with the pointer still held down, so Aim must not release it.
 */
using System.Numerics;

namespace BrickVolley.Pictures;

static class BallPlaces
{
    [Place]
    static IEnumerator<Wait> Aim(Hand hand)
    {
        yield return hand.Run(BattlePlaces.Play(Heart(12)));
        var camera = BattleManager.Instance.BattleCamera;
        hand.Move(camera.ToScreen(new(1, 1)), isDown: true);
        yield return Wait.Seconds(0.3f);
        // A second point while still pressed turns the touch into a drag, which sets the
        // direction.
        hand.Move(camera.ToScreen(new(-1.8f, -2)), isDown: true);
        yield return Wait.Seconds(0.2f);
    }

    [Place]
    static IEnumerator<Wait> Volley(Hand hand)
    {
        yield return hand.Run(Aim(hand));
        hand.Release();
        yield return Wait.Seconds(2.5f);
    }

    [Place]
    static IEnumerator<Wait> AimLesson(Hand hand) => Learn(hand, "en");

    [Place]
    static IEnumerator<Wait> AimLessonInRussian(Hand hand) => Learn(hand, "ru");

    [Place]
    static IEnumerator<Wait> AimLessonInThai(Hand hand) => Learn(hand, "th");

    static IEnumerator<Wait> Learn(Hand hand, string language)
    {
        // The language is chosen before the battle begins, so the lesson's texts come up in it.
        yield return Screens.Prepare();
        yield return Screens.Speak(language);
        yield return hand.Run(BattlePlaces.Play(Heart(1)));
        yield return Wait.Seconds(1);
    }

    /// <summary>All skins, each with its tail.</summary>
    [Place]
    static IEnumerator<Wait> Skins(Hand hand)
    {
        foreach (var node in World.Scene.Children)
            node.Destroy();
        World.Scene.Add(new Node("Camera", new Camera()));
        foreach (var (i, skin) in BallSkin.All.Index())
        {
            // Copies go straight into the emptied scene. Skin 7 circles around x 0 and y 4.4, in
            // the middle of the second line of five.
            var ball = Assets.Get<Node>(skin.Address).Copy(World.Scene);
            ball.Add(new Circle { Middle = new(i % 5 * 2.1f - 4.2f, 7 - i / 5 * 2.6f) });
            ball.Zoom = 1.5f;
            ball.Need<BallTrail>().ShowTrail();
            if (ball.Need<Ball>().IdelTmp is { } shine)
                shine.Copy(ball).Active = true;
        }
        yield return Wait.Seconds(1.5f);
    }

    sealed class Circle : Component
    {
        public Vector2 Middle;

        /// <summary>
        /// At 8 radians a second, a turn takes about 0.79 seconds. The movement is what gives the
        /// tails something to draw.
        /// </summary>
        protected override void OnFrame()
        {
            var (sin, cos) = MathF.SinCos(Clock.Now * 8);
            Node.Position = Middle + new Vector2(cos, sin) * 0.6f;
        }
    }

    static LevelData Heart(int number)
    {
        string[] rows =
        [
            ". 90 . . . . 88 . ",
            "90 68 70 . . 69 64 90",
            "67 48 44 47 43 46 42 67",
            "46 43 + 27 31 + 42 46",
            ". 28 26 31 29 27 25 .",
            ". . 13 12 11 10 . .",
            ". . . 9 9 . . .",
        ];
        var level = new LevelData
        {
            levelConfig = new() { Number = number, Col = 10, Row = 13, InitBallCount = 50, TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0] },
        };
        // Empty entries are dropped, because the space at the end of the first line would
        // otherwise become a brick. A plus is no number, so it gets 1 hit.
        for (var i = 0; i < rows.Length; i++)
            foreach (var (column, word) in rows[i].Split(' ', StringSplitOptions.RemoveEmptyEntries).Index())
                if (word != ".")
                    level.AddCellUnitData(new()
                    {
                        PrefabIndex = BrickDataBase.GetIndex(word == "+" ? "AddBall" : "Normal"),
                        CellIndex = (10 - i) * 10 + column + 1,
                        HpValue = int.TryParse(word, out var hits) ? hits : 1,
                    });
        return level;
    }
}
