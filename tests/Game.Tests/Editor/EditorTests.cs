/*
 * Drives the level editor inside a running game, mostly by clicking labels and cells, dragging and
 * typing, then checks the board's level, the files under Folder and the player's own data. A test
 * first says how far the player has come with HasPlayed; OpenEditor then starts the game with
 * developer settings and goes from the home screen to the editor. DrawNewLevel opens an empty
 * board, and ClickCell and Pixel need that board, because they measure its cells. Trials leave for
 * a battle scene and come back, so those tests wait with Until before they touch the board again.
 * Files in Folder outlast Restart, which is how saved and unsaved work is followed from one run to
 * the next.
 */
using System.Numerics;
using BrickVolley.Tests.Home;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Making;

/// <summary>A maker at work, with the pointer alone.</summary>
public sealed class EditorTests : StartTest
{
    /// <summary>
    /// Looked up anew at each use, since a restart or a trial puts another board in the world. The
    /// mark only quiets the compiler: without a board the next member access throws, so tests for
    /// its absence ask World.Find themselves.
    /// </summary>
    static DrawingBoard Board => World.Find<DrawingBoard>()!;

    static LevelEditor Editor => World.Find<LevelEditor>()!;

    /// <summary>
    /// OpenEditor starts the game with these settings. Without them the button to the editor stays
    /// inactive, as PlayersNeverMeetTheEditor checks.
    /// </summary>
    static readonly ProgramSettings forDevelopers = new() { IsForDevelopers = true };

    /// <summary>
    /// The first part is the text of the palette's tab, the second a brick under that tab. The
    /// brick's enum name is also the name of its node in the palette, so renaming either one breaks
    /// the lookup.
    /// </summary>
    static readonly (string Family, BrickType Brick)[] families =
    [
        ("Blocks", BrickType.Normal), ("Blasts", BrickType.Bomb2x2), ("Turns", BrickType.Portal), ("Collect", BrickType.Bubble),
            ("Food", BrickType.Orange),
        ("Nature", BrickType.SunFlower), ("Traffic", BrickType.Truck2x1), ("Rescue", BrickType.SurivalRewardKey),
    ];

    /// <summary>
    /// The whole way of a level: drawn, saved, read again after a restart with the same bytes, then
    /// won in a trial that leaves the player's progress and belongings as they were.
    /// </summary>
    [Fact]
    public void ALevelWithEachFamilyOfBricksIsDrawnSavedOpenedPlayedAndWon()
    {
        // Whose own level is a hard one.
        HasPlayed(52);
        OpenEditor();
        var number = DrawNewLevel();
        // One hit for each, so that a few volleys do.
        TypeHits("1");
        foreach (var (i, name) in families.Index())
        {
            // The tab has to be opened first, because the brick's node is looked up in what the
            // palette then shows.
            ClickText(name.Family);
            Click(World.Find(name.Brick.ToString())!);
            // Three bricks to a row, three cells apart, so that the larger ones don't overlap: i =
            // 0 goes to column 2, row 4, i = 2 to column 8, row 4, and i = 7 to column 5, row 10.
            ClickCell(2 + i % 3 * 3, 4 + i / 3 * 3);
        }
        // Takes the placed types away from the wanted ones, so a failure names the bricks that
        // didn't get onto the board.
        Assert.Empty(families.Select(static family => family.Brick).Except(Board.Level.list.Select(static unit => unit.Kind.Type)));
        ClickText("Ctrl S");
        var saved = File.ReadAllBytes(Path.Combine(Folder, "levels", number + ".map"));

        Restart(TimeSpan.FromMinutes(1));
        OpenEditor();
        // From the wall to its settings, and on.
        ClickText("GO ON");
        ClickText("GO ON");
        Assert.Equal(saved, Board.Level.ToBytes());
        // A bonus of the player's own that must not reach the trial: the ball count below has to
        // be the level's.
        Player.RoundAddBallNum = 50;
        // Taken before the trial and compared after it, to show that winning neither moves the
        // player on nor pays or costs anything.
        var before = (Player.CurrentLevelNum, Player.Sp, Player.Diamond, Player.CurLevelEnterTimes);
        ClickText("PLAY");
        Until("the battle", static () => Scenes.Name == "Battle" && BattleManager.Instance is { CurBattleState: States.Play });
        Assert.Equal(LevelEditor.InitBallNum, BattleManager.Instance.BallCount);
        Assert.True(World.Find<PropBar>()!.btn_cleanFive.CanUse, "A trial sells props");
        // Turns the aim by 37 degrees a volley and wraps it within 20 to 159: 20, 57, 94, 131,
        // then 20 + 148 % 140 = 28. The changing angles reach bricks that one direction would
        // miss.
        for (var angle = 20; Scenes.Name != "Editor"; angle = 20 + (angle + 17) % 140)
        {
            // The last volley may win and lead back to the editor, where no battle will be ready
            // for an aim again. Waiting for the Play state alone would then run out of time.
            Until("an aim or the way back", static () => Scenes.Name == "Editor"
                || BattleManager.Instance is { CurBattleState: States.Play } && !UIManager.Ins.BoxIsOpened(UIKey.UI_Loading), 90);
            // The scene can change during the wait, after the loop's own condition was tested, and
            // a shot would then have no battle.
            if (Scenes.Name == "Editor")
                break;
            // The player's own level is hard but the drawn one isn't, so the trial must not take
            // this from the player's progress.
            Assert.False(LevelManager.IsHard);
            Shoot(angle);
        }
        Assert.Contains(Lines, static line => line.Contains("test won"));
        Until("the board", () => World.Find<DrawingBoard>() is { IsActive: true });
        Assert.Equal(number, Board.Draft.Header.Number);
        Assert.Equal(before, (Player.CurrentLevelNum, Player.Sp, Player.Diamond, Player.CurLevelEnterTimes));
        Assert.Empty(Faults);
    }

    /// <summary>
    /// A trial must go by the drawn level and not by the player's level number, which would
    /// otherwise bring a gift and a box that explains it.
    /// </summary>
    [Fact]
    public void ATrialGivesNoPropAndNoLesson()
    {
        HasPlayed(41);
        OpenEditor();
        DrawNewLevel();
        ClickCell(4, 6);
        // On the real level there would be a hammer, and its lesson.
        Player.CurrentLevelNum = 9;
        // A copy, because comparing the live collection with itself would hide a change.
        var props = Player.PropNums.ToArray();
        ClickText("PLAY");
        Until("the battle", static () => Scenes.Name == "Battle" && BattleManager.Instance is { CurBattleState: States.Play });
        Assert.Equal(props, Player.PropNums);
        Assert.False(UIManager.Ins.HasBox);
        Assert.Empty(Faults);
    }

    /// <summary>
    /// Work is kept without a save, even a number still being typed, and is gone for good once it
    /// was thrown away.
    /// </summary>
    [Fact]
    public void UnsavedWorkIsThereAfterTheWindowWasClosed()
    {
        HasPlayed(41);
        OpenEditor();
        var number = DrawNewLevel();
        ClickCell(4, 4);
        ClickCell(5, 4);
        Click(World.Find<HeaderRow>()!.Node.GetBelow<NumberBox>()!.Node);
        // No Enter follows: the restart itself has to take the 7 over into the header.
        Host.Type("7");
        Restart(TimeSpan.FromMinutes(1));
        OpenEditor();
        Assert.Equal((number, 2, 7), (Board.Draft.Header.Number, Board.Level.list.Count, Board.Draft.Header.InitBallCount));
        ClickText("Esc");
        ClickText("THROW AWAY");
        Assert.Null(World.Find<DrawingBoard>());
        // The second restart shows that throwing away also removed what was kept on disk, and not
        // just the open board.
        Restart(TimeSpan.FromMinutes(1));
        OpenEditor();
        Assert.Null(World.Find<DrawingBoard>());
        Assert.False(File.Exists(Path.Combine(Folder, "levels", number + ".map")));
        Assert.Empty(Faults);
    }

    /// <summary>
    /// Opens the shipped levels one by one, compares the tiles of each page with the level's units,
    /// and saves without a change. A byte that differs means that reading and writing lose or
    /// reorder something.
    /// </summary>
    [Fact]
    public void EveryLevelThatCameWithTheGameShowsAllItsUnitsAndSavesToTheSameBytes()
    {
        HasPlayed(41);
        OpenEditor();
        var store = Directory.CreateDirectory(Path.Combine(Folder, "levels")).FullName;
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Repository.Assets, "level_maps"), "*.map", SearchOption.AllDirectories))
        {
            // The file's name has to be a plain number, since it becomes the level's number in the
            // editor.
            var (number, original) = (int.Parse(Path.GetFileNameWithoutExtension(file)), File.ReadAllBytes(file));
            // Puts the shipped bytes where the editor keeps saved levels, so that save later
            // writes over this same file.
            File.WriteAllBytes(Path.Combine(store, number + ".map"), original);
            Editor.ShowEditPanel(number);
            Editor.ShowGridPanel();
            for (var page = 1; page <= Board.Draft.Pages; page++)
            {
                Board.ChangePageNum(page);
                // No frame passes between two pages, so tiles of the page before may still hang in
                // the tree. They are marked as destroyed and must not be counted.
                var shown = Board.Node.GetAllBelow<BrickTile>().Where(static tile => tile.Node.Parent!.Name == "Units"
                    && !tile.Node.IsDestroyed).ToList();
                // Pages count from 1, but a row divided by the rows of a page counts from 0. A
                // unit in the first row of page 2 gives 1, hence page - 1.
                var there = Board.Level.list.FindAll(unit => Board.Level.PlaceOf(unit).Y / Board.Draft.PageRows == page - 1);
                // Sorted on both sides, because the order of the tiles in the tree doesn't matter,
                // but a missing or doubled type does.
                Assert.Equal(there.Select(static unit => unit.Kind.Type).Order(), shown.Select(static tile => tile.Type).Order());
            }
            Assert.True(Editor.save(), $"{file} can't be saved");
            // What the board no longer shows goes with the frame.
            Host.Step();
            Assert.True(original.AsSpan().SequenceEqual(File.ReadAllBytes(Path.Combine(store, number + ".map"))),
                $"{file} is another one when it was saved");
        }
        Assert.Empty(Faults);
    }

    /// <summary>
    /// Covers what a drag means by where it starts and ends: from an empty cell it draws, from a
    /// brick it moves it, and off the grid it throws it away.
    /// </summary>
    [Fact]
    public void TheHandDrawsMovesAndThrowsAway()
    {
        HasPlayed(41);
        OpenEditor();
        DrawNewLevel();
        // So quick that most cells are skipped.
        Host.Drag(Pixel(1, 6), Pixel(8, 6), frames: 2);
        // A cell's index is its row times 10 plus its column, so columns 1 to 8 of row 6 are 61 to
        // 68. The skipped cells must have been filled in between.
        Assert.Equal(Enumerable.Range(61, 8), Board.Level.list.Select(static unit => unit.CellIndex).Order());
        Host.Drag(Pixel(1, 6), Pixel(1, 9));
        Assert.NotNull(Board.Draft.UnitAt(91));
        // Row -4 lies below the grid, so the brick is dropped outside and 7 of the 8 remain.
        Host.Drag(Pixel(1, 9), Pixel(1, -4));
        Assert.Equal(7, Board.Level.list.Count);
        ClickCell(4, 0);
        Assert.Contains(World.Root.GetAllBelow<Label>(), static label => label.Text == "The two lowest rows stay free");
        Assert.Equal(7, Board.Level.list.Count);
        Assert.Empty(Faults);
    }

    /// <summary>
    /// Each mode is tried twice, once lost and once left through the pause. Both ways must lead
    /// back to the same level on the board, and leaving the editor must reset the play mode.
    /// </summary>
    [Theory]
    [InlineData("One ball", LevelMetrix.ONE_BALL_LEVEVEL, "Battle")]
    [InlineData("Rescue", LevelMetrix.SURVIVAL, "SurvivalBattleA")]
    public void LevelsOfOtherModesAreTriedInTheirOwnBattleAndLostForNothing(string name, string tag, string scene)
    {
        HasPlayed(41);
        OpenEditor();
        ClickText(name);
        ClickText("1");
        ClickText("PLAY");
        Until("the battle", () => Scenes.Name == scene && BattleBase.Running is { CurBattleState: States.Init });
        Host.Run(1);
        // Skips the opening of the battle, so that the loss can be called without a shot.
        BattleBase.Running!.ChangeToPlay();
        BattleBase.Running!.doLose();
        Until("the board", static () => World.Find<DrawingBoard>() is { IsActive: true });
        Assert.Equal((tag, 1), (LevelEditor.LevelTag, Board.Draft.Header.Number));

        ClickText("PLAY");
        Until("the battle", () => Scenes.Name == scene && BattleBase.Running is { CurBattleState: States.Init });
        Host.Run(1);
        // A riddle's tip lies over the battle, and is closed so that going back reaches the pause.
        // The other mode has no such panel.
        if (World.Find<OneShotBattlePanel>() is { } riddle)
            Click(riddle.btn_closeTip.Node);
        // Going back is asked for again at each check, as a single request may come too early to
        // open the pause.
        Until("the pause", () =>
        {
            UIManager.Ins.OnClickBack();
            return World.Find<SettingUI>() is { IsActive: true };
        });
        Host.Run(0.5f);
        // The trial must not start the rescue lesson or count it as seen.
        Assert.Equal((false, 0), (Player.SurvivalGuide, PlayerInfoManager.instance.CurSettingInfo.SurvivalGuideStep));
        ClickText("Quit");
        Until("the board", static () => World.Find<DrawingBoard>() is { IsActive: true });
        ClickText("Esc");
        ClickText("Esc");
        Until("the home screen", static () => UIManager.Ins.CurUI == UIKey.UI_Main);
        Assert.Equal(0, LevelManager.LevelPlayMode);
        Assert.Empty(Faults);
    }

    /// <summary>
    /// First a drag from the palette to the board, then a brick held in the hand while F2 changes
    /// the screen. The hold has to end there, leaving the brick in its place.
    /// </summary>
    [Fact]
    public void ABrickIsDrawnFromThePaletteAndAScreenThatClosesLetsGoOfIt()
    {
        HasPlayed(41);
        OpenEditor();
        DrawNewLevel();
        Host.Drag(UIManager.Ins.UICamera!.ToScreen(((RectNode)World.Find("Normal2x2")!).WorldArea.Center), Pixel(4, 6));
        Host.Run(0.2f);
        Assert.Equal(BrickType.Normal2x2, Assert.Single(Board.Level.list).Kind.Type);

        Host.Press(Pixel(4, 6));
        Host.Move(Pixel(1, 8));
        Host.Tap(Key.F2);
        Host.Step();
        Host.Release();
        Host.Tap(Key.Escape);
        Host.Run(0.3f);
        Assert.True(Board.IsActive);
        ClickCell(7, 3);
        // The held brick is still at 6 * 10 + 4 = 64 and didn't go to 81, where the pointer went.
        // The 37 is the new click in column 7, row 3, which shows that the board draws again.
        Assert.Equal([37, 64], Board.Level.list.Select(static unit => unit.CellIndex).Order());
        Assert.DoesNotContain(Board.Node.GetAllBelow<BrickTile>(), static tile => tile.Node.Parent!.Name == "Ghost");
        Assert.Empty(Faults);
    }

    /// <summary>
    /// A number counts without Enter: a click on another brush or a key such as F5 has to take it
    /// over before doing its own work.
    /// </summary>
    [Fact]
    public void WhatIsBeingTypedCountsForTheNextClickOrKey()
    {
        HasPlayed(41);
        OpenEditor();
        var number = DrawNewLevel();
        ClickText("Blasts");
        Click(World.Find("Missile")!);
        Click(World.Find<BrushCard>()!.Node.GetBelow<NumberBox>()!.Node);
        Host.Type("7");
        // The second of the last brushes.
        Click(World.Find<RecentRow>()!.Node.GetAllBelow<Choice>().ElementAt(1).Node);
        // The 7 was typed for the missile, but goes on to the brush that is chosen next.
        Assert.Equal((BrickType.Normal, 7), (Board.Brush.Type, Board.Brush.Hits));
        ClickCell(4, 6);

        Click(World.Find<HeaderRow>()!.Node.GetBelow<NumberBox>()!.Node);
        Host.Type("80");
        Host.Tap(Key.F5);
        Assert.False(Board.Draft.IsChanged);
        Assert.Equal(80, LevelStore.Read(LevelMetrix.NORMAL_LEVEL, number).levelConfig.InitBallCount);
        Assert.Empty(Faults);
    }

    /// <summary>
    /// The card may show a number box only for something that is there, so tools are changed over
    /// one and the same cell.
    /// </summary>
    [Fact]
    public void NumbersAreThoseOfWhatIsShown()
    {
        HasPlayed(41);
        OpenEditor();
        DrawNewLevel();
        ClickCell(4, 6);
        ClickText("Seeds");
        ClickCell(4, 6);
        ClickText("Look");
        ClickCell(4, 6);
        Assert.NotNull(World.Find<BrushCard>()!.Node.GetBelow<NumberBox>());
        ClickText("Seeds");
        ClickCell(4, 6);
        ClickText("Look");
        // Nothing is left to be changed by mistake.
        Assert.Null(World.Find<BrushCard>()!.Node.GetBelow<NumberBox>());
        ClickText("Seeds");
        ClickCell(4, 6);
        ClickText("Erase");
        ClickCell(4, 6);
        Assert.Empty(Board.Level.list);

        ClickText("Collect");
        Click(World.Find("Cake")!);
        Click(World.Find<BrushCard>()!.Node.GetBelow<NumberBox>()!.Node);
        Host.Type("9");
        // Choosing the brush already in hand must keep the 9 just typed and not bring back the
        // usual number.
        Click(World.Find("Cake")!);
        Assert.Equal(9, Board.Brush.Pieces[0]);
        Assert.Empty(Faults);
    }

    /// <summary>
    /// Two kinds of memory: a redirector comes back with its last setting, while a cake comes back
    /// whole after another brush was in use.
    /// </summary>
    [Fact]
    public void ARedirectorTakenUpAnewIsSetAsTheLastOneAndACakeIsWhole()
    {
        HasPlayed(41);
        OpenEditor();
        DrawNewLevel();
        foreach (var type in (BrickType[])[BrickType.InvisibleRotation, BrickType.Cake, BrickType.InvisibleRotation])
        {
            Board.Take(Palette.BrushOf(type));
            Board.Set(Board.Brush with { Volleys = Board.Brush.Volleys + 1, Pieces = [9, 9, 9, 9, 9, 9, 9, 9] });
        }
        // Each of the two turns adds one, so the second must have begun with the 2 that the first
        // one left: 1, 2, 3.
        Assert.Equal(3, Board.Brush.Volleys);
        Board.Take(Palette.BrushOf(BrickType.Cake));
        Assert.Equal(50, Board.Brush.Pieces[0]);
        Assert.Empty(Faults);
    }

    /// <summary>
    /// Ground, brick and the other seeds share a cell, and choosing a seed on the card must lead to
    /// that seed's numbers and leave its neighbours alone.
    /// </summary>
    [Fact]
    public void EachOfThreeSeedsInOneCellCanBeLookedAtAndChanged()
    {
        HasPlayed(41);
        OpenEditor();
        DrawNewLevel();
        Plant(SeedType.Ground);
        ClickText("Draw");
        ClickText("Nature");
        Click(World.Find("Clay")!);
        ClickCell(4, 6);
        Plant(SeedType.State);
        Plant(SeedType.Hits);
        ClickText("Look");
        ClickCell(4, 6);
        foreach (var seed in Enum.GetValues<SeedType>())
        {
            Choose(seed);
            Click(World.Find<BrushCard>()!.Node.GetBelow<NumberBox>()!.Node);
            Host.Type(seed == SeedType.State ? "1" : "33");
            Host.Tap(Key.Enter);
            Host.Step();
        }
        // Cell 64 is column 4, row 6. The typed number stands first in each list: 33, 1 and 33, in
        // the order of the enum's values.
        Assert.Equal([[33, 40, 60, 100], [1, 0, 1, 1], [33, 80, 60, 40]], Enum.GetValues<SeedType>().Select(static seed => Board.Draft.SeedAt(64, seed)!));
        Assert.Empty(Faults);

        void Plant(SeedType seed)
        {
            ClickText("Seeds");
            Choose(seed);
            ClickCell(4, 6);
        }

        // The seeds' values start at 1 and the choices on the card at 0. The choices must keep the
        // order of the enum.
        void Choose(SeedType seed) => Click(World.Find<BrushCard>()!.Node.GetAllBelow<Choice>().ElementAt((int)seed - 1).Node);
    }

    /// <summary>
    /// Two degrees of unfinished: a key without its box can't even be saved, while an empty level
    /// can be saved but not played.
    /// </summary>
    [Fact]
    public void AnUnfinishedLevelIsSavedButNotPlayed()
    {
        HasPlayed(41);
        OpenEditor();
        // DrawNewLevel runs while the path is put together, so the board is open after this line.
        var file = Path.Combine(Folder, "levels", DrawNewLevel() + ".map");
        ClickText("Collect");
        Click(World.Find("BrickKey")!);
        ClickCell(4, 6);
        ClickText("Ctrl S");
        Assert.False(File.Exists(file), "A key without its box was saved");
        ClickText("Erase");
        ClickCell(4, 6);
        ClickText("Ctrl S");
        Assert.True(File.Exists(file));
        Assert.Single(World.Root.GetAllBelow<Label>(), static label => label.Text == "Saved. There are no bricks");
        ClickText("PLAY");
        Host.Run(1);
        Assert.True(Board.IsActive);

        // Escape leads back, and from the wall home.
        Host.Tap(Key.Escape);
        Host.Run(0.3f);
        Assert.Equal("Editor", Scenes.Name);
        ClickText("PLAY");
        Host.Run(0.3f);
        Assert.True(Board.IsActive);
        Host.Tap(Key.Escape);
        Host.Run(0.3f);
        Host.Tap(Key.Escape);
        Host.Tap(Key.Escape);
        Until("the home screen", () => UIManager.Ins.CurUI == UIKey.UI_Main && !IsLoading);
        Assert.DoesNotContain(Lines, static line => line.Contains("gives way to"));
        Assert.Empty(Faults);
    }

    /// <summary>
    /// The third score is set to 1, below the ones before it, straight in the header. PLAY must
    /// then offer the way to the settings, where that box can be found.
    /// </summary>
    [Fact]
    public void WhoseScoresDoNotRiseIsLedToThem()
    {
        HasPlayed(41);
        OpenEditor();
        DrawNewLevel();
        ClickCell(4, 6);
        Board.Draft.Header.StarScore[2] = 1;
        ClickText("PLAY");
        ClickText("SETTINGS");
        Assert.Contains(World.Find<SettingsView>()!.Node.GetAllBelow<NumberBox>(), static box => box.Value == 1);
        Assert.Empty(Faults);
    }

    /// <summary>
    /// Level 1 is stored beforehand, and a new level is then given the same number. A draft that
    /// still has units shows that the old level wasn't replaced by an empty one.
    /// </summary>
    [Fact]
    public void ANewLevelNeverTakesThePlaceOfAnotherUnasked()
    {
        HasPlayed(41);
        OpenEditor();
        LevelStore.Write(LevelMetrix.NORMAL_LEVEL, LevelStore.Read(LevelMetrix.NORMAL_LEVEL, 1));
        ClickText(World.Root.GetAllBelow<Label>().First(static label => label.Text.StartsWith("NEW LEVEL")).Text);
        // The box for the number is known by its upper limit and a value above 5.
        Click(World.Find<SettingsView>()!.Node.GetAllBelow<NumberBox>().First(static box => box.Value > 5 && box.Most == 99999).Node);
        Host.Type("1");
        Host.Tap(Key.Enter);
        Host.Step();
        Host.Tap(Key.Enter);
        Host.Run(0.3f);
        Assert.NotEmpty(Editor.Draft!.Level.list);
        Assert.Empty(Faults);
    }

    /// <summary>
    /// Trying a shipped level must not store a copy. Once it was begun anew and saved, deleting the
    /// copy lets LevelStore.Read return the shipped level again.
    /// </summary>
    [Fact]
    public void ALevelOfTheGameIsTriedWithoutACopyBegunAnewAndComesBack()
    {
        HasPlayed(41);
        OpenEditor();
        ClickText("7");
        ClickText("PLAY");
        Until("the battle", static () => Scenes.Name == "Battle" && BattleBase.Running is { CurBattleState: States.Init });
        Host.Run(1);
        BattleBase.Running!.ChangeToPlay();
        BattleBase.Running!.doLose();
        Until("the board", static () => World.Find<DrawingBoard>() is { IsActive: true });
        var original = Board.Level.ToBytes();
        Assert.False(LevelStore.IsStored(LevelMetrix.NORMAL_LEVEL, 7));

        ClickText("F2");
        ClickText("Begin anew");
        ClickText("START DRAWING");
        Host.Run(0.2f);
        ClickCell(4, 6);
        ClickText("Ctrl S");
        Assert.Single(LevelStore.Read(LevelMetrix.NORMAL_LEVEL, 7).list);
        ClickText("7");
        ClickText("Delete");
        // The first click only changes the button's text, and the second one deletes.
        ClickText("Really delete 7?");
        Assert.Equal(original, LevelStore.Read(LevelMetrix.NORMAL_LEVEL, 7).ToBytes());
        Assert.Empty(Faults);
    }

    /// <summary>
    /// The file breaks off after three bytes and has to lie there before the editor opens. Drawing
    /// must still work, without a fault.
    /// </summary>
    [Fact]
    public void UnsavedWorkThatCannotBeReadDoesNotLockTheEditor()
    {
        HasPlayed(41);
        var folder = Directory.CreateDirectory(Path.Combine(Folder, "unsaved", "levels")).FullName;
        File.WriteAllBytes(Path.Combine(folder, "3.map"), [4, 0, 0]);
        OpenEditor();
        DrawNewLevel();
        ClickCell(4, 6);
        Host.Run(1);
        Assert.Empty(Faults);
    }

    /// <summary>
    /// Level 9 is chosen in the editor, and the ready panel at home must show that level's first
    /// target instead of that of level 41.
    /// </summary>
    [Fact]
    public void HomeOffersTheLevelThatWasChosenHereWithItsGoal()
    {
        HasPlayed(41);
        OpenEditor();
        Editor.ShowEditPanel(9);
        Host.Run(0.2f);
        Click(World.Root.GetAllBelow<Label>().First(static label => label.Text == "Start here").Node.Parent!.GetBelow<Button>()!.Node);
        Host.Run(0.2f);
        ClickText("Esc");
        Until("the home screen", () => Scenes.Name == "MainMenu" && UIManager.Ins.CurUI == UIKey.UI_Main && !IsLoading);
        CloseBoxes();
        Click(World.Find<MainMenu>()!.btn_enterBattle.Node);
        Host.Run(0.5f);
        Assert.Equal($"{LevelDatabase.GetLevelData(9)!.levelConfig.TargetNumbers[0]}", World.Find<BattleReadyPanel>()!.txt_targets.First(static text => text.IsActive).Text);
        Assert.Empty(Faults);
    }

    [Fact]
    public void PlayersNeverMeetTheEditor()
    {
        HasPlayed(41);
        StartToHome();
        Assert.False(World.Find<EditorHome>()!.Button.IsActive);
    }

    /// <summary>
    /// Starts the game itself, so it is also called after each Restart. Boxes at home are closed
    /// first, because they could cover the button.
    /// </summary>
    void OpenEditor()
    {
        GameStart.Open(forDevelopers);
        Until("the home screen", () => UIManager.Ins.CurUI == UIKey.UI_Main && !IsLoading);
        CloseBoxes();
        Click(World.Find<EditorHome>()!.Button.Node);
        Until("the editor", () => World.Find<LevelEditor>() is { IsActive: true });
        Host.Run(0.3f);
    }

    /// <returns>Its number: levels of the game take theirs.</returns>
    int DrawNewLevel()
    {
        // The label's text goes on after these words, so it is found by its beginning and then
        // clicked by its whole text.
        ClickText(World.Root.GetAllBelow<Label>().First(static label => label.Text.StartsWith("NEW LEVEL")).Text);
        Host.Run(0.2f);
        ClickText("START DRAWING");
        Host.Run(0.2f);
        return Board.Draft.Header.Number;
    }

    void ClickCell(int column, int row)
    {
        Host.Click(Pixel(column, row));
        Host.Run(0.2f);
    }

    /// <summary>
    /// The middle of a cell in screen pixels, with rows counted from the lower edge of the page
    /// shown. With 10 columns, column 4 lies at 4.5 tenths of the width. Numbers outside the grid
    /// are allowed and give a point beside it.
    /// </summary>
    static Vector2 Pixel(int column, int row)
    {
        var cells = (RectNode)World.Find("Cells")!;
        var size = cells.Size / new Vector2(Board.Draft.Header.Col, Board.Draft.PageRows);
        return UIManager.Ins.UICamera!.ToScreen(cells.ToWorld(cells.Area.Min + new Vector2(column + 0.5f, row + 0.5f) * size));
    }

    /// <summary>
    /// Needs a brush whose card has a number box. Enter takes the number over, and the step lets
    /// the board see it before the next click.
    /// </summary>
    void TypeHits(string number)
    {
        Click(World.Find<BrushCard>()!.Node.GetBelow<NumberBox>()!.Node);
        Host.Type(number);
        Host.Tap(Key.Enter);
        Host.Step();
    }

    /// <summary>
    /// Drags outwards along one ray from the start position, so both ends give the same direction:
    /// 0 degrees points along X, 90 along Y.
    /// </summary>
    void Shoot(float degrees)
    {
        var battle = BattleManager.Instance;
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        Host.Drag(Pixel(1), Pixel(2), 20);
        Host.Run(0.5f);

        // Takes a distance in the world, not a cell, and hides the other Pixel inside this method.
        Vector2 Pixel(float far) => battle.BattleCamera.ToScreen(battle.startPos + new Vector2(cos, sin) * far);
    }
}
