/*
 * Lets bots play whole levels in an Arena and judges them by their results. An Outcome tells
 * whether a game was won and in how many volleys; as shots depend on seeds, most tests count over
 * several seeds and accept a range. Seer watches games from the side and compares each turn with a
 * forecast. xUnit runs the tests of one class one after another, and each disposes of its arena,
 * so no two games overlap.
 */
namespace BrickVolley.Levels.Tests;

/// <summary>There is one game in a process, so all tests that play stand here.</summary>
public class PlayTests
{
    static Outcome Play(Arena arena, int level, Skill skill, int seed) =>
        arena.Play(LevelFiles.Read(LevelMetrix.NORMAL_LEVEL, level), LevelMetrix.NORMAL_LEVEL, new Bot(skill, seed), seed);

    [Fact]
    public void A_good_bot_wins_where_a_random_one_loses()
    {
        using var arena = new Arena();
        // The ranges for the two skills don't touch, so the good bot must win at least two games
        // more.
        Assert.InRange(Wins(Skill.Good), 4, 6);
        Assert.InRange(Wins(Skill.Random), 0, 2);

        int Wins(Skill skill) => Enumerable.Range(1, 6).Count(seed => Play(arena, 14, skill, seed).Won);
    }

    /// <summary>Or levels that are tuned in another order would get other balls.</summary>
    [Fact]
    public void It_makes_no_difference_what_was_played_before()
    {
        int[] levels = [13, 12, 26, 60, 35, 5];
        // The second run is played backwards and its results are turned round again, so that equal
        // places hold the same level.
        Assert.Equal(PlayAll(levels), PlayAll(levels.AsEnumerable().Reverse()).AsEnumerable().Reverse());

        static List<Outcome> PlayAll(IEnumerable<int> levels)
        {
            using var arena = new Arena();
            // The seed is the level's number and not its place in the list, so it is the same in
            // both runs.
            return [.. levels.Select(level => Play(arena, level, Skill.Decent, level))];
        }
    }

    /// <summary>Foresees each turn of a battle, and notes what comes otherwise.</summary>
    sealed class Seer : IOnlooker
    {
        /// <summary>
        /// What stood on the board at the last pause, and the forecast made then. The forecast is
        /// null when the battle wasn't in play, and then there is nothing to compare.
        /// </summary>
        List<CellUnit> things = [];
        Burrow? burrow;

        public List<string> Errors { get; } = [];

        /// <summary>
        /// A copy, since the grid's own list changes while the turn goes on.
        /// </summary>
        static List<CellUnit> Things => [.. LevelManager.Instance.battleLevelController.levelGrid.unitList];

        public void Pause(BattleBase battle)
        {
            // The old forecast must be compared before it is replaced by one for the next turn.
            if (burrow is not null)
                Compare(battle, burrow);
            (things, burrow) = (Things, battle.CurBattleState == BattleBase.BattleStates.Play ? new() : null);
        }

        void Compare(BattleBase battle, Burrow before)
        {
            // What the balls will break isn't foreseen. Units that have gone since the last pause
            // are taken out of the forecast first, and only then is its turn played. Units that
            // came in the meantime aren't compared.
            var left = things.Intersect(Things).ToList();
            var (end, scene) = before.Turn(before.Without(before.Now, things.Except(left)));
            // A lost battle counts as Lost only while GetRound() is above 0; otherwise the
            // forecast is expected to say None.
            var isLost = battle.CurBattleState == BattleBase.BattleStates.Lose && ((BattleManager)battle).GetRound() > 0;
            // A wrong end is noted alone. If the battle goes on as foreseen, the remaining units
            // are compared by their main cell, and the first that strayed is enough.
            if (end != (battle.isWin ? Burrow.End.Won : isLost ? Burrow.End.Lost : Burrow.End.None))
                Add($"{end}");
            else if (end == Burrow.End.None && left.Find(thing => before.PlaceIn(scene, thing) != thing.GetMainCell()?.Index) is { } strayed)
                Add($"{strayed.UnitPrefabKey} isn't at {before.PlaceIn(scene, strayed)}");

            void Add(string error) => Errors.Add($"level {LevelManager.LevelNumberToLoad}, round {battle.mRound}: {error}");
        }
    }

    [Fact]
    public void Bots_foresee_how_the_rabbit_and_all_that_moves_will_go()
    {
        using var arena = new Arena();
        var seer = new Seer();
        // Every skill plays every survival level, so that the forecast meets good shots as well as
        // poor ones.
        foreach (var level in LevelFiles.ReadAll(LevelMetrix.SURVIVAL))
            foreach (var skill in Skill.All)
                arena.Play(level, LevelMetrix.SURVIVAL, new Bot(skill, seed: 1), seed: 1, seer);
        Assert.Empty(seer.Errors);
    }

    const string twoPartsOfAWay = """
        * GoldBox
        y Normal =5
        b Normal =15

        .R.b.........
        .R.b........*
        ####>y.....##
        """;

    const string stoneBeforeWheel = """
        5 StoneTrap =1
        v WaterValve3X1 =10
        t TreeStone3x1 =15

        ....ggttt....
        ....55555....
        ....55555....
        ....55555....
        ....55555....
        ....55555....
        .....vvv.....
        """;

    /// <summary>Shots at whatever is nearest would lose these survival levels.</summary>
    [Theory]
    [InlineData(LevelMetrix.SURVIVAL, twoPartsOfAWay)]
    [InlineData(LevelMetrix.SURVIVALA, stoneBeforeWheel)]
    public void A_good_bot_finds_the_order_in_which_things_must_go(string road, string drawing)
    {
        // The raw strings have the line endings of the source text, and a \r left at the end of
        // each line would become part of the picture.
        var picture = new Picture("test", Drawing.Of(drawing.ReplaceLineEndings("\n").Split('\n')));
        var level = new Layout(picture.Board, picture, 50, new(13, 16, 7)).Build();
        var config = level.levelConfig;
        (config.Number, config.InitBallCount, config.RoundCounter, config.StarScore) = (3, 25, 5, [1, 2, 3]);
        (config.TargetTypes, config.TargetNumbers) = ([WinConditonType.AllBrick], [0]);
        using var arena = new Arena();


        // Of eight games the good bot must win five or more and the random one four at most, so a
        // level that any shot wins would fail the test.
        Assert.InRange(Wins(Skill.Good), 5, 8);
        Assert.InRange(Wins(Skill.Random), 0, 4);

        int Wins(Skill skill) => Enumerable.Range(1, 8).Count(seed => arena.Play(level, road, new Bot(skill, seed), seed).Won);
    }

    /// <summary>It has eight bricks and one unit.</summary>
    [Fact]
    public void A_good_bot_finds_the_last_slice_of_a_cake()
    {
        // Piece 6 is left out of the list, so it is the only one that still has hit points.
        var eaten = string.Concat(new[] { 1, 2, 3, 4, 5, 7, 8 }.Select(static piece => $" CAKE_HP{piece} 0"));
        var picture = new Picture("cake", Drawing.Of(["P Cake =30" + eaten, "", "......PP...", "......PP..."]));
        var level = new Layout(picture.Board, picture, 50, new Frame(11, 14, 6)).Build();
        (level.levelConfig.Number, level.levelConfig.InitBallCount) = (1, 10);
        (level.levelConfig.TargetTypes, level.levelConfig.TargetNumbers) = ([WinConditonType.AllBrick], [0]);
        using var arena = new Arena();
        // Every game takes at least one volley, which makes 8 for eight seeds. The limit of 20
        // allows 2.5 on average.
        Assert.InRange(Enumerable.Range(1, 8).Sum(seed => arena.Play(level, LevelMetrix.NORMAL_LEVEL, new Bot(Skill.Good, seed), seed).Volleys), 8, 20);
    }

    /// <summary>Its needle looks up, so only what comes back from above counts.</summary>
    [Fact]
    public void A_good_bot_hits_a_compass_on_its_open_side()
    {
        var picture = new Picture("compass", Drawing.Of(["n Campass =10 status 0", "", ".....n....."]));
        var level = new Layout(picture.Board, picture, 50, new Frame(11, 14, 6)).Build();
        (level.levelConfig.Number, level.levelConfig.InitBallCount) = (1, 10);
        (level.levelConfig.TargetTypes, level.levelConfig.TargetNumbers) = ([WinConditonType.AllBrick], [0]);
        using var arena = new Arena();
        // At most 12 volleys for eight games: half of them may need a second one.
        Assert.InRange(Enumerable.Range(1, 8).Sum(seed => arena.Play(level, LevelMetrix.NORMAL_LEVEL, new Bot(Skill.Good, seed), seed).Volleys), 8, 12);
    }
}
