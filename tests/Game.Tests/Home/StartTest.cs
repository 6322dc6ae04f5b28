/*
 * Gives start-up tests the steps to prepare a save, run the program from its opening and use it by
 * pointer. HasPlayed leaves a saved player behind and ends that run; StartToHome or GameStart.Open
 * then begins the one under test. Until waits in the host's game time, while Wait also sleeps for
 * servers. Log lines gather in Lines from the constructor until Dispose, and WasShown reads them.
 */
using System.Numerics;
using BrickVolley.Tests.Road;

namespace BrickVolley.Tests.Home;

/// <summary>The whole program from its first moment on.</summary>
public abstract class StartTest : GameTest
{
    /// <summary>Everything in the log, since the start of the test.</summary>
    protected readonly List<string> Lines = [];

    protected StartTest() => Log.Written += Remember;

    protected static PlayerInfoManager Manager => PlayerInfoManager.instance;

    protected static PlayerInfo7 Player => Manager.CurPlayerInfo;

    protected static PlayerSettingInfo Settings => Manager.CurSettingInfo;

    protected IEnumerable<string> Faults => Errors;

    protected static bool IsLoading => World.Find("GameLoading") is not null;

    /// <summary>Somebody who has played before, and has stopped.</summary>
    protected void HasPlayed(int level, Action? prepare = null)
    {
        GameStart.Open(new ProgramSettings());
        // Until the program has got that far there is no manager, hence the null check.
        Assert.True(Host.RunUntil(() => Manager?.CurPlayerInfo is not null));
        Player.CurrentLevelNum = level;
        Settings.PrivateAddAgree = true;
        prepare?.Invoke();
        Manager.SaveSettingDataToDisk();
        Restart();
    }

    /// <summary>A level with a few plain bricks in one row, where downloaded ones lie.</summary>
    protected void WriteLevel(int number, int bricks = 1, int hits = 5, string tag = LevelMetrix.NORMAL_LEVEL, int cell = 70) =>
        WriteLevel(number, Level(number, bricks, hits, cell), tag);

    protected void WriteLevel(int number, LevelData level, string tag)
    {
        // Written into the caller's level, so that the number inside agrees with the file's name.
        level.levelConfig.Number = number;
        WriteLevel(number, level.ToBytes(), tag);
    }

    void WriteLevel(int number, byte[] level, string tag) =>
        SafeFile.Write(Path.Combine(Folder, "ozk_down_levels", tag, $"{number}.map"), level);

    /// <summary>
    /// Bricks take cells counting up from the given one: three from 70 fill 70, 71 and 72, with IDs
    /// 1, 2 and 3.
    /// </summary>
    protected static byte[] Level(int number, int bricks = 1, int hits = 5, int cell = 70)
    {
        var level = new LevelData
        {
            levelConfig = new()
            {
                Number = number, Col = 10, Row = 13, InitBallCount = 20, RoundCounter = 10, StarScore = [100, 200, 300],
                TargetTypes = [WinConditonType.AllBrick], TargetNumbers = [0],
            },
        };
        for (var column = 0; column < bricks; column++)
        {
            var brick = new CellUnitData { PrefabIndex = BrickDataBase.GetIndex(nameof(BrickType.Normal)), CellIndex = cell + column, HpValue = hits };
            brick.SetCellUnitValue(CellUnitDataType.ID, column + 1);
            level.AddCellUnitData(brick);
        }
        return level.ToBytes();
    }

    /// <summary>Starts the program and waits until the home screen stands.</summary>
    protected void StartToHome()
    {
        GameStart.Open(new ProgramSettings());
        Assert.True(Host.RunUntil(() => UIManager.Ins.CurUI == UIKey.UI_Main && !IsLoading), string.Join("\n", Errors));
    }

    protected T Box<T>(string key) where T : UIBase
    {
        if (!UIManager.Ins.BoxIsOpened(key))
            UIManager.Ins.Show(key);
        Host.Run(0.5f);
        return World.Find<T>() ?? throw new InvalidOperationException($"\"{key}\" is not shown");
    }

    /// <summary>
    /// A real click at the node's centre, so whatever lies on top there gets it. The node must be a
    /// RectNode.
    /// </summary>
    protected void Click(Node node) => Host.Click(UIManager.Ins.UICamera!.ToScreen(((RectNode)node).WorldArea.Center));

    protected void Until(string what, Func<bool> condition, float seconds = 30) =>
        Assert.True(Host.RunUntil(condition, seconds), $"Never came: {what}. He is at {RandomPlayerTests.Where()}\n{string.Join("\n", Errors)}");

    /// <summary>Servers need real time.</summary>
    protected bool Wait(Func<bool> condition, int steps = 1000)
    {
        // 1000 steps of 10 ms give a server at least ten seconds; a timeout returns false and does
        // not fail the test.
        for (; steps > 0 && !condition(); steps--)
        {
            Thread.Sleep(10);
            Host.Step();
        }
        return condition();
    }

    /// <summary>Waits until the button is there and answers.</summary>
    protected void Press(Func<Button?> find)
    {
        // The search is repeated while waiting and once more after the pause, because the button
        // may appear late or be replaced.
        Until("a button", () => !IsLoading && !UIManager.Ins.BoxIsOpened(UIKey.UI_Loading) && find() is { IsActive: true, Answers: true });
        // Boxes pop in.
        Host.Run(0.4f);
        Click(find()!.Node);
    }

    /// <summary>The button or other part of a screen that says so, in English.</summary>
    protected void ClickText(string text) =>
        Click(World.Root.GetAllBelow<Label>().Last(label => label.Text == text && label.IsActive).Node);

    /// <summary>Aims there with the pointer, and lets go.</summary>
    protected void ShootAt(Vector2 target)
    {
        var battle = BattleBase.Running!;
        // Just the direction counts: from (0, 0) to (3, 4) it is (0.6, 0.8), and the drag goes
        // from one to two units along it. A target at startPos has no direction.
        var way = Vector2.Normalize(target - battle.startPos);
        Vector2 Pixel(float far) => battle.BattleCamera.ToScreen(battle.startPos + way * far);
        Host.Drag(Pixel(1), Pixel(2), 20);
    }

    /// <summary>
    /// The blank after the key keeps a key from matching a longer one that begins with it.
    /// </summary>
    protected bool WasShown(string key) => Lines.Any(line => line.StartsWith($"Show:{key} "));

    public override void Dispose()
    {
        Log.Written -= Remember;
        base.Dispose();
    }

    void Remember(LogEntry entry) => Lines.Add(entry.Message);
}
