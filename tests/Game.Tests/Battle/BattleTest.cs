using System.Numerics;
using BrickVolley.Tests.Ui;

namespace BrickVolley.Tests.Battle;

/// <summary>
/// Plays battles on hand-written levels. A level is drawn from the top row down, a word a cell: a number is a plain
/// brick with so many hit points, "." is free, anything else a kind, with hit points and a status after colons.
/// </summary>
public abstract class BattleTest : ScreenTest
{
    /// <summary>Stands in for the screen around the field and for boxes: the test decides when to go on.</summary>
    sealed class Frame : UIBase
    {
        protected override void OnCreate() => CanvasAdapter();

        public override void Refresh()
        {
            if (Battle.Alive())
                Battle.WinParts = [];
        }
    }

    [Template("Test/Frame.prefab")]
    static Node BuildFrame() => new RectNode("Frame", new Frame(), new Canvas());

    protected BattleTest()
    {
        Assets.AddTemplates(typeof(BattleTest).Assembly);
        foreach (var page in (string[])[UIKey.UI_BattleTop, UIKey.UI_OneShotBattle, UIKey.UI_SURIVAL_BATTLEPAGE, UIKey.UI_SurivalBattlePageA])
            Replace(page, UIType.Normal);
        foreach (var box in (string[])[UIKey.UI_HPUPBrickGuide, UIKey.UI_SpBox])
            Replace(box, UIType.Popup);
        // Somebody who needs no lessons.
        Player.Withdrawned = true;
        Finish(EffectDataBase.LoadEffect());
    }

    static void Replace(string key, UIType type) =>
        UIManager.Ins.Add(new UIData(key, "Test/Frame.prefab", type, false, false));

    protected static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    protected static BattleManager Battle => BattleManager.Instance;

    protected static LevelManager Field => LevelManager.Instance;

    protected static LevelGrid Grid => Field.battleLevelController.levelGrid;

    protected static LevelGrid Waiting => Field.levelController.levelGrid;

    /// <summary>Draws a level of ten columns; its lowest row is the first that may hold bricks, row 2.</summary>
    protected internal static LevelData Level(string drawing, params (WinConditonType Type, int Number)[] targets)
    {
        var lines = drawing.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var units = from line in lines.Index()
                    from word in line.Item.Split(' ', StringSplitOptions.RemoveEmptyEntries).Index()
                    where word.Item != "."
                    select (word.Index, lines.Length - 1 - line.Index, word.Item);
        return Level(units, lines.Length, targets);
    }

    /// <param name="units">Each with the word that stands for it, in rows counted from the lowest.</param>
    protected static LevelData Level(IEnumerable<(int Column, int Row, string Word)> units, int rows, params (WinConditonType Type, int Number)[] targets)
    {
        const int columns = 10, page = 13;
        var level = new LevelData();
        foreach (var (column, row, word) in units)
            level.AddCellUnitData(Unit(word, (row + 2) * columns + column));
        if (targets.Length == 0)
            targets = [(WinConditonType.AllBrick, 0)];
        level.levelConfig = new()
        {
            Number = 1,
            Col = columns,
            Row = Math.Max(1, (rows + 1 + page) / page) * page,
            InitBallCount = 20,
            RoundCounter = 10,
            StarScore = [100, 200, 300],
            TargetTypes = [.. targets.Select(target => target.Type)],
            TargetNumbers = [.. targets.Select(target => target.Number)],
        };
        level.TieUnits();
        return level;
    }

    static CellUnitData Unit(string word, int cell)
    {
        var parts = word.Split(':');
        var isNumber = int.TryParse(word, out var hits);
        return new()
        {
            PrefabIndex = BrickDataBase.GetIndex(isNumber ? nameof(BrickType.Normal) : parts[0]),
            CellIndex = cell,
            HpValue = isNumber ? hits : parts.Length > 1 ? int.Parse(parts[1]) : 10,
            Status = parts.Length > 2 ? int.Parse(parts[2]) : 0,
            list = [new(CellUnitDataType.ID, cell)],
        };
    }

    /// <summary>Stores the level where downloaded ones lie, and opens the battle's scene.</summary>
    protected void Load(LevelData level, string tag = LevelMetrix.NORMAL_LEVEL)
    {
        Store(level, tag);
        OpenLevel(level.levelConfig.Number, tag);
    }

    protected void Load(byte[] file, int number = 1, string tag = LevelMetrix.NORMAL_LEVEL)
    {
        Store(file, number, tag);
        OpenLevel(number, tag);
    }

    protected void Store(LevelData level, string tag = LevelMetrix.NORMAL_LEVEL) =>
        Store(level.ToBytes(), level.levelConfig.Number, tag);

    void Store(byte[] file, int number, string tag) =>
        SafeFile.Write(Path.Combine(LevelFile.Downloaded(LevelController.FolderOf(tag)), number + ".map"), file);

    /// <summary>Opens a level that is stored, or one of the game's own.</summary>
    protected void OpenLevel(int number, string tag = LevelMetrix.NORMAL_LEVEL)
    {
        LevelManager.Entry = new(tag, number);
        Scenes.Load(LevelManager.BattleScene);
        var isReady = false;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.FINISH_LOADING, _ => isReady = true);
        Host.RunUntil(() => isReady || Scenes.Name == "MainMenu" || Errors.Count > 0, 10);
        Host.Step();
    }

    /// <summary>Notes these events as they come.</summary>
    protected static List<OZKEvent.EventType> Listen(params OZKEvent.EventType[] events)
    {
        var heard = new List<OZKEvent.EventType>();
        foreach (var type in events)
            EventManager.Instance.RegistEvent(type, _ => heard.Add(type));
        return heard;
    }

    /// <summary>Loads the level and goes on to the first aim.</summary>
    protected void Start(string drawing, params (WinConditonType Type, int Number)[] targets) => Start(Level(drawing, targets));

    protected void Start(LevelData level, string tag = LevelMetrix.NORMAL_LEVEL)
    {
        Load(level, tag);
        BattleBase.Running!.ChangeToPlay();
        Assert.True(Host.RunUntil(() => BattleBase.Running.CurBattleState == BattleBase.BattleStates.Play), string.Join("\n", Errors));
    }

    /// <summary>Shoots the whole volley and lets the turn end.</summary>
    /// <param name="degrees">90 is straight up.</param>
    protected void Shoot(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var battle = BattleBase.Running!;
        battle.doFire(new(cos, sin));
        Host.RunUntil(() => battle.CurBattleState is BattleBase.BattleStates.Play or BattleBase.BattleStates.Win or BattleBase.BattleStates.Lose, 120);
    }

    /// <summary>A ball that belongs to no volley.</summary>
    protected static void Throw(Vector2 from, Vector2 velocity)
    {
        var ball = new Body { Kind = BodyKind.Dynamic, Velocity = velocity };
        World.Scene.Add(new Node("ball", ball, new CircleCollider { Radius = 0.2f }) { LocalPosition = from, Tag = "Ball", Layer = Stage.BallLayer });
    }

    protected static CellUnit UnitAt(int column, int row) =>
        Grid.GetCell(new Point(column, row)).Unit ?? throw new InvalidOperationException($"Nothing stands at {column}, {row}");

    protected static BrickBase BrickAt(int column, int row) => UnitAt(column, row).Get<BrickBase>()!;

    public override void Dispose()
    {
        // Saves may still be on their way to the disk.
        Host.Close();
        base.Dispose();
    }
}
