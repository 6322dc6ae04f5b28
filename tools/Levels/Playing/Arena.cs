using System.Runtime.CompilerServices;

namespace BrickVolley.Levels;

/// <summary>Plays battle after battle in the real game, without a window and as fast as the machine allows.</summary>
sealed class Arena : IDisposable
{
    /// <summary>Stands where the screen around the field and its boxes would be: a bot reads no boxes.</summary>
    sealed class Nothing : UIBase
    {
        protected override void OnCreate() => CanvasAdapter();

        public override void Refresh()
        {
            if (BattleManager.Instance.Alive())
                BattleManager.Instance.WinParts = [];
        }
    }

    [Template("Levels/Nothing.prefab")]
    static Node BuildNothing() => new RectNode("Nothing", new Nothing(), new Canvas());

    /// <summary>Seconds of the game after which a player calls the balls home.</summary>
    const float patience = 40;

    /// <summary>Seconds of the game; what lasts longer hangs.</summary>
    const float longestWait = 60;

    /// <summary>Seconds from the win to the count of the points; what was dying is gone by then.</summary>
    const float victory = 1.5f;

    /// <summary>Of a player for whom the bricks are neither weaker nor stronger, anywhere on the road.</summary>
    const int middlingScore = 11;

    readonly string folder = Directory.CreateTempSubdirectory("arena").FullName;
    /// <summary>
    /// A frame for each step of the balls: with others a battle would depend on where between two frames its steps fall,
    /// and so on what was played before.
    /// </summary>
    readonly SteppedHost host = new() { FrameTime = Clock.FixedStep };

    public Arena()
    {
        Log.Least = LogLevel.Error;
        App.DataFolder = folder;
        App.AssetFolder = Path.Combine(Repository.Folder, "assets");
        Stage.Prepare();
        Assets.AddTemplates(typeof(Arena).Assembly);
        ConfigManager.Instance.InitConfig();
        var player = new PlayerInfoManager();
        World.Root.Add(new Node("Player", player));
        World.Root.Add(new Node("Sounds", new GameSoundManager()));
        Finish(UIManager.Ins.Init());
        Finish(player.InitOrLoadSaveingFile());
        foreach (var (key, type) in (IEnumerable<(string, UIType)>)[
            (UIKey.UI_BattleTop, UIType.Normal), (UIKey.UI_OneShotBattle, UIType.Normal), (UIKey.UI_SURIVAL_BATTLEPAGE, UIType.Normal),
            (UIKey.UI_SurivalBattlePageA, UIType.Normal),
            (UIKey.UI_HPUPBrickGuide, UIType.Popup), (UIKey.UI_SpBox, UIType.Popup)])
            UIManager.Ins.Add(new UIData(key, "Levels/Nothing.prefab", type, false, false));
        // Bots need no lessons.
        Player.Withdrawned = true;
    }

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    static BattleBase Battle => BattleBase.Running!;

    /// <summary>Above 1 the rabbit's levels are the survival mode, and otherwise those with the pits.</summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "mNewSurvivalLevelNum")]
    static extern ref int NewSurvivalLevel(PlayerInfo7 player);

    static int KeysLeft => LevelManager.Instance.battleLevelController.levelGrid.unitList.Count(static unit => unit.Get<SurivalKey>() is { isActive: true });

    /// <param name="road">The folder of the level; its mode goes by that.</param>
    public Outcome Play(LevelData level, string road, Bot bot, int seed, IOnlooker? onlooker = null)
    {
        Rng.Seed(seed);
        Open(level, road);
        Battle.ChangeToPlay();
        RunUntil(static () => Battle.CurBattleState == BattleBase.BattleStates.Play);
        var (start, progress, keys) = (Clock.Frame, new Progress(Battle), KeysLeft);
        // One volley has to do where there is only one.
        while (Battle.CurBattleState == BattleBase.BattleStates.Play && !(road == LevelMetrix.ONE_BALL_LEVEVEL && Battle.mRound > 0))
        {
            // Chocolate is still eating when the player's turn begins, and who aims sees what it ate. The last balloons may fly off, and win.
            if (Battle.WaitStatusWaitCounter > 0)
            {
                RunUntil(static () => Battle.WaitStatusWaitCounter == 0);
                continue;
            }
            onlooker?.Pause(Battle);
            Battle.doFire(bot.Aim(Battle));
            if (!host.RunUntil(IsVolleyOver, patience))
                Battle.ReycleAllBalls(true, 0.2f);
            RunUntil(IsVolleyOver);
            progress.EndVolley();
        }
        onlooker?.Pause(Battle);
        var (won, seconds) = (Battle.isWin, (Clock.Frame - start) * Clock.FixedStep);
        if (won)
            host.Run(victory);
        return new(won, Battle.mRound, Battle.GetScore(), seconds, progress.Early, progress.Dry, progress.Idle, bot.Choice, keys > 0 ? 1 - KeysLeft / (float)keys : 0);

        bool IsVolleyOver()
        {
            onlooker?.Step(Battle);
            return Battle.CurBattleState is BattleBase.BattleStates.Play or BattleBase.BattleStates.Win or BattleBase.BattleStates.Lose;
        }
    }

    /// <summary>Seconds of the game until all balls of a first shot are home, though nobody calls them.</summary>
    public float Return(LevelData level, string road, float degrees)
    {
        Rng.Seed(1);
        Open(level, road);
        Battle.ChangeToPlay();
        RunUntil(static () => Battle.CurBattleState == BattleBase.BattleStates.Play);
        var start = Clock.Frame;
        Battle.doFire(Bot.Towards(degrees));
        host.RunUntil(static () => Battle.shouldChangeToPlay || Battle.isWin, 2 * longestWait);
        return (Clock.Frame - start) * Clock.FixedStep;
    }

    void Open(LevelData level, string road)
    {
        var number = level.levelConfig.Number;
        var tag = road switch
        {
            LevelMetrix.SURVIVALA => LevelMetrix.SURVIVAL,
            LevelMetrix.SURVIVAL or LevelMetrix.ONE_BALL_LEVEVEL => road,
            // Drafts are played as what they shall become.
            _ => LevelMetrix.NORMAL_LEVEL,
        };
        // Earlier wins and losses would make its bricks stronger or weaker.
        (Player.CurrentLevelNum, Player.PlayerLevelScore, Player.ShouldUsePlayerLevelScore) = (number, middlingScore, middlingScore);
        NewSurvivalLevel(Player) = road == LevelMetrix.SURVIVAL ? 2 : 0;
        var content = LevelFiles.ToBytes(Classes.Without(LevelFiles.Copy(level)));
        SafeFile.Write(Path.Combine(LevelFile.Downloaded(LevelController.FolderOf(tag)), number + ".map"), content);
        LevelDatabase.DeleteLevelData(number);
        LevelManager.Entry = new(tag, number);
        Scenes.Load(LevelManager.BattleScene);
        host.Step(2);
        RunUntil(static () => BattleBase.Running is not null && Battle.CurBattleState == BattleBase.BattleStates.Init);
        host.Step(2);
    }

    void Finish(IEnumerator<Wait> steps)
    {
        var routine = TaskletController.DoTasklet(steps)!;
        RunUntil(() => routine.IsDone || routine.HasFailed);
        if (routine.HasFailed)
            throw new InvalidOperationException("the game didn't start");
    }

    void RunUntil(Func<bool> condition)
    {
        if (!host.RunUntil(condition, longestWait))
            throw new TimeoutException($"the battle hangs in {Battle.CurBattleState}");
    }

    public void Dispose()
    {
        host.Close();
        host.Dispose();
        SaveFile.Finish();
        Directory.Delete(folder, true);
    }
}
