/*
 * Plays the survival battle, in which rising water threatens a cub and the player can save it by
 * breaking a valve, with a stone to drop on the shark where there is one. Open starts a drawn
 * field as a survival level, Break destroys the first brick of a type, and EndTurn plays a turn
 * that changes little else. The outcome shows in the battle state, the moods of cub and shark, and
 * the step of the water. Most times in these tests are counted from a Break, so what is broken
 * first, and how much later the rest follows, decides the result.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Battle;

/// <summary>The old survival battle: somebody in a pit, valves, a shark, and keys.</summary>
public class PitTests : RandomBattleTest
{
    /// <summary>
    /// The trap starts at step 3 and stands in row 4. The valve and the stone have 5 hit points
    /// each, so the 40 of Break destroys them.
    /// </summary>
    const string pit = """
        900 900 900 900 900 900 900 900 900 900
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . WaterTrap4x4:3 . . . . WaterValve2X1:5 . TreeStone2x1:5 .
        . . . . . . . . . .
        . . . . . . . . . .
        """;

    /// <summary>
    /// The same field with the other trap, so that the places and times of the tests hold for both.
    /// </summary>
    static readonly string withShark = pit.Replace("WaterTrap4x4", "StoneTrap4x4");

    protected override string Tag => LevelMetrix.SURVIVAL;

    /// <summary>
    /// Hides the member of the base class to give the tests what only the survival battle has, such
    /// as its keys.
    /// </summary>
    static new BattleManagerA Battle => BattleManagerA.Instance;

    /// <summary>
    /// Fails with the name of the type, which tells more than a null reference later on.
    /// </summary>
    static T The<T>() where T : Component => World.Find<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name}");

    static void Break<T>() where T : Component => The<T>().Node.Need<BrickBase>().ReduceHp(40, HarmType.Bomb, true);

    void Open(string drawing, int level = 8)
    {
        // The level number has to be set before Start, as the number of keys is looked up by it.
        ConfigManager.Instance.InitConfig();
        var data = Level(drawing);
        data.levelConfig.Number = level;
        Start(data, LevelMetrix.SURVIVAL);
    }

    /// <summary>A volley that hits next to nothing; then the rows fall and the bricks have their turn.</summary>
    void EndTurn()
    {
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.3f);
        // Calls the balls home early, so that a turn takes seconds and nothing else on the field
        // is hit.
        Battle.ReycleAllBalls(true, 0.2f);
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Play, 5));
    }

    [Fact]
    public void NoFieldGetsStuck() => PlayFieldsOf(BrickType.WaterTrap4x4, BrickType.StoneTrap4x4, BrickType.StoneTrap, BrickType.WaterValve2X1,
        BrickType.WaterValve3X1, BrickType.TreeStone2x1, BrickType.TreeStone3x1, BrickType.SurivalRewardKey, BrickType.Bomb2x2, BrickType.Missile);

    [Fact]
    public void TheLoadingScreenLeadsToIt()
    {
        Store(Level(pit), Tag);
        LevelManager.Entry = new(Tag, 1);
        UIManager.Ins.Control<LoadingControl>(UIKey.UI_Loading).ScreenName = "SurvivalBattleA";
        UIManager.Ins.Show(UIKey.UI_Loading);
        // Alive comes first, so the state is read only once there is a battle.
        Assert.True(Host.RunUntil(() => Battle.Alive() && Battle.CurBattleState == States.Init, 10), string.Join("\n", Errors));
        Assert.Equal(UIKey.UI_SurivalBattlePageA, UIManager.Ins.CurUI);
    }

    [Fact]
    public void AFullPitIsLost()
    {
        Open(pit);
        var trap = The<WaterTrap>();
        var first = trap.Water.Height;
        EndTurn();
        Host.Run(0.6f);
        // One turn raises the water from 3 to 4, and the cub floats at its surface. The trap has
        // come down a row as well, from 4 to 3.
        Assert.Equal((4, Cub.Moods.Danger, trap.Cub.Place.Y), (trap.CurStep, trap.Cub.Mood, trap.Water.Height));
        Assert.True(trap.Water.Height > first);
        Assert.Equal(3, trap.Node.Need<CellUnit>().GetMainCell()!.ToPoint().Y);
        EndTurn();
        Host.Run(0.1f);
        // The second turn is the last. The battle leaves its normal states at once, but the loss
        // follows only after the pit has been shown filling up.
        Assert.Equal(States.UnInit, Battle.CurBattleState);
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Lose, 1));
        Host.Run(0.1f);
        Assert.Equal(Cub.Moods.Under, trap.Cub.Mood);
        Assert.True(Battle.Restart());
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Init, 5));
        // A restart goes back to the drawn step, not to the one reached.
        Assert.Equal(3, The<WaterTrap>().CurStep);
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }

    /// <summary>Also when the player calls the balls home at once: the turn waits for it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AValveSavesTheCub(bool recall)
    {
        Open(pit);
        // Sets the lives to a known number, to which the win adds one.
        var lives = Player.Sp = 3;
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.2f);
        Break<WaterValve>();
        if (recall)
            Battle.ReycleAllBalls(true, 0.2f);
        Host.Run(3.3f);
        // The cub is already glad while the battle still waits. The step is still 3: the turn must
        // not raise the water before the win is settled.
        Assert.Equal((States.Wait, Cub.Moods.Cheer, 3), (Battle.CurBattleState, The<WaterTrap>().Cub.Mood, The<WaterTrap>().CurStep));
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Win, 0.4f));
        Host.Run(2);
        Assert.Equal(lives + 1, Player.Sp);
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }

    [Theory]
    [InlineData(true, States.Win, Cub.Moods.Cheer)]
    [InlineData(false, States.Lose, Cub.Moods.Scared)]
    public void TheSharkMustBeHitFirst(bool isHit, States end, Cub.Moods feeling)
    {
        Open(withShark);
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.2f);
        if (isHit)
        {
            Break<TreeStone>();
            // The stone takes between 0.5 and 0.8 s to reach the shark, which swims on until then.
            // Only a dizzy shark lets the cub out when the water goes.
            Host.Run(0.5f);
            Assert.Equal(Shark.Moods.Swim, The<StoneTrap>().Shark.Mood);
            Host.Run(0.3f);
            Assert.Equal(Shark.Moods.Dizzy, The<StoneTrap>().Shark.Mood);
        }
        Break<WaterValve>();
        Host.Run(1.2f);
        Assert.Equal(feeling, The<StoneTrap>().Cub.Mood);
        Assert.True(Host.RunUntil(() => Battle.CurBattleState is States.Win or States.Lose, 5));
        Assert.Equal(end, Battle.CurBattleState);
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }

    /// <summary>It is counted as a win from then on, so it has to look like one.</summary>
    [Theory]
    [InlineData(1.2f)]
    [InlineData(2.8f)]
    public void AStoneSavesTheCubAlsoFromABitingShark(float sinceWheel)
    {
        Open(withShark);
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.2f);
        Break<WaterValve>();
        Host.Run(sinceWheel);
        // At both moments the shark is already biting, so the stone comes as late as it can still
        // help.
        Assert.Equal(Shark.Moods.Bite, The<StoneTrap>().Shark.Mood);
        Break<TreeStone>();
        Assert.True(Host.RunUntil(() => Battle.CurBattleState is States.Win or States.Lose, 8));
        Assert.Equal((States.Win, Cub.Moods.Cheer), (Battle.CurBattleState, The<StoneTrap>().Cub.Mood));
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }

    /// <summary>Whatever is under way: the water comes back, the shark is awake, the keys are on the field.</summary>
    [Theory]
    [InlineData(true, 0.05f)]
    [InlineData(true, 0.6f)]
    [InlineData(false, 0.05f)]
    [InlineData(false, 0.6f)]
    [InlineData(false, 2)]
    public void AnUndoBringsThePitBack(bool isStoneFalling, float moment)
    {
        Open(withShark);
        // Brings the water to step 4 first, so that the undo has to return to the last shot and
        // not to the drawn 3.
        EndTurn();
        // Past the stone.
        Battle.doFire(new(0.03f, 1));
        Host.Run(0.1f);
        if (isStoneFalling)
            Break<TreeStone>();
        else
            Break<WaterValve>();
        Host.Run(moment);
        Assert.True(Battle.Undo());
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Play, 5));
        // Gives a stone or a drain that wasn't stopped by the undo time to do its work and be
        // noticed.
        Host.Run(5);
        var trap = The<StoneTrap>();
        Assert.Equal((States.Play, 4, false, false), (Battle.CurBattleState, trap.CurStep, trap.hasSharkDie, trap.hasWaterDown));
        // Water and shark have to be back at the height of step 4, not just the number.
        Assert.Equal((trap.Room.Level(4, 5), trap.Room.Level(4, 5), Shark.Moods.Swim), (trap.Water.Height, trap.Shark.Place.Y, trap.Shark.Mood));
        Assert.Equal(5, The<TreeStone>().Node.Need<BrickBase>().hp);
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }

    /// <summary>It only has to be watched, but the win can't be given away any more.</summary>
    [Theory]
    [InlineData(0.05f)]
    [InlineData(2)]
    public void NoUndoTakesAFreeCubBack(float moment)
    {
        Open(withShark);
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.1f);
        Break<TreeStone>();
        Break<WaterValve>();
        Host.Run(moment);
        // With both broken the rescue is settled, even 0.05 s later when nothing has arrived yet.
        // With only one of them broken, an undo is still possible.
        Assert.False(Battle.Undo());
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Win, 5));
    }

    [Fact]
    public void AFoxRunsHereToo()
    {
        Open("""
            900 900 900 900 900 900 900 900 900 900
            . . HayStrack:50:1 . . HayStrack:50 . . . .
            . . . . . . . . . .
            """);
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.1f);
        // The haystack drawn with the extra 1 has the fox. A hit of 1 drives it out, and it turns
        // up in the other one, after both have come down a row.
        UnitAt(2, 3).Get<BrickBase>()!.ReduceHp(1, HarmType.Ball, true);
        Battle.ReycleAllBalls(true, 0.2f);
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Play, 5));
        Assert.Equal((false, true), (UnitAt(2, 2).Get<HayStrack>()!.HasFox, UnitAt(5, 2).Get<HayStrack>()!.HasFox));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void KeysThatBallsPickUpCountAndAnUndoTakesThemBack(bool byBomb)
    {
        Open("""
            900 900 900 900 900 900 900 900 900 900
            . . . . SurivalRewardKey SurivalRewardKey . . . .
            """);
        Assert.Equal(2, Battle.surivalLevelKeyNum);
        var heard = new List<int>();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_COLLECT_SURIVAL_KEY, args => heard.Add(((TEventArgs<int>)args!).Data));
        // Either nearly sideways, so that the balls miss the keys and the loop below breaks them,
        // or straight up through both.
        Battle.doFire(byBomb ? new(1, 0.05f) : new(0, 1));
        for (var column = 4; byBomb && column < 6; column++)
            UnitAt(column, 2).Get<BrickBase>()!.ReduceHp(1, HarmType.BigBomb, true);
        // With bombs nothing is heard, so this simply lets 3 s pass.
        Host.RunUntil(() => heard.Count == 2, 3);
        Host.Run(1);
        Assert.Equal(byBomb ? 2 : 4, Battle.surivalLevelKeyNum);
        Battle.Undo();
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Play, 5));
        Assert.Equal((2, 2), (Battle.surivalLevelKeyNum, Grid.unitList.Count(unit => unit.Get<SurivalKey>() is { isActive: true })));
        // Picked keys are announced one by one, but the undo takes them back in a single step of
        // -2. Keys broken by a bomb are never announced.
        Assert.Equal(byBomb ? [] : [1, 1, -2], heard);
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
    }

    /// <summary>
    /// The first try has two keys. One earlier try lowers that to 1, and seven don't bring it
    /// below.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1)]
    [InlineData(7, 1)]
    public void EachTryLeavesFewerKeys(int before, int keys)
    {
        for (var i = 0; i < before; i++)
            PlayerInfoManager.instance.AddSurivalLevelPlayTimes(12);
        Open(pit, 12);
        Assert.Equal(keys, Battle.surivalLevelKeyNum);
        for (var volley = 0; volley < 2; volley++)
            Shoot(90);
        // One more try, not two: it is the battle that counts, not the volleys.
        Assert.Equal(before + 1, PlayerInfoManager.instance.findSuirvalLevelData(12)!.PlayTimes);
        Assert.True(Battle.Snow.Active && !Battle.Green.Active);
    }
}
