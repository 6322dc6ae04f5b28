/*
 * Builds the panel that covers the level editor and lets its makers exchange, count and delete
 * levels and run test commands. Show(int) opens it with one level number in both boxes; Close
 * hides it and hands control back to the editor. The level buttons read those boxes and start the
 * service's work as coroutines through Run. Reports pass through LogConsole or ErrorConsole into
 * the shared list of lines, which Show() prints to the console label.
 */
using static BrickVolley.EditorKit;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The makers' tools over the wall of levels: exchange with the level service, statistics, commands for tests.</summary>
sealed class UploadPanel : Component
{
    const int mostLines = 400;
    const double testNoviceTime = 1624469498.99999;

    /// <summary>The console's green and brown can be read on it.</summary>
    static readonly Color Paper = Color.Hex("#F1EDFF");

    /// <summary>
    /// A name's place is the number of its E_Compaign value, and the length tells OnClickCompaign
    /// where to start again, so the enum and this list must change together.
    /// </summary>
    static readonly string[] campaigns = ["为归因", "非付费Compaign", "付费Compaign"];

    readonly LevelEditor editor;
    readonly LevelUploadService service;
    readonly List<string> lines = [];
    NumberBox StartTxt = null!, EndTxt = null!;
    TextInput NameInput = null!, ipt_gm = null!;
    Choice UpBtn = null!;
    Label Console = null!, txt_curStar = null!, txt_cur_compaign = null!, deleteText = null!;

    /// <summary>The level of which one was asked.</summary>
    int doomed;

    public UploadPanel(LevelEditor editor)
    {
        this.editor = editor;
        // Reports end in Write, which needs the Console label; that exists only once AddConsole
        // has run.
        service = new(LogConsole, ErrorConsole);
    }

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    protected override void OnCreate()
    {
        // Nothing below it can be pressed.
        Node.With(new PlainFill(Ground) { TakesPointer = true }.Framed(0, 0).Put(-600, -600, 2280, 3120),
            Text(46, 620, Tone.InkLetters, "DEVELOPER PANEL").Put(124, 21, 620, 62), Sign("cross", "Close", 16, 10, 84, 84, Close));
        AddLevels();
        AddConsole();
        // Has to follow AddConsole, since it sets the font of the Console label made there.
        AddCommands();
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        NameInput.Text = settings.LevelEditorUserName is { Length: > 0 } name ? name : settings.SaveGuid;
    }

    void AddLevels()
    {
        StartTxt = new(112, 10, 250, 72) { Least = 1 };
        EndTxt = new(424, 10, 250, 72) { Least = 1 };
        Node.With(Panel(16, 124, 1048, 204, Say("Levels", 28, 16, 26, 90), StartTxt, Say("to", 28, 376, 26, 40), EndTxt,
            Say("Name", 28, 16, 122, 90), Field(out NameInput, 112, 106, 562, 40, "")));
        UpBtn = EditorKit.Button(706, 134, 346, 88, Click, Mark("arrow_up", 34).At(Align.Left, 28, 3), Say("UPLOAD", 34, 90, 18, 240));
        Node.With(UpBtn,
            EditorKit.Button(706, 230, 346, 88, DownLoadLevel, Mark("arrow_down", 34).At(Align.Left, 28, 3), Say("DOWNLOAD", 34, 90, 18, 240)),
            Small(0, "info", "Statistics", Status, out _), Small(1, "trash", "Delete", DeleteLevel, out deleteText),
            Small(2, "mail", "Send log", UploadLogFiles, out _), Small(3, "save", "Scores", SaveScores, out _));

        // Places 0 to 3 give x = 16, 280, 544 and 808; a width of 256 leaves gaps of 8, and the
        // last button ends at 1064, flush with the panel above.
        static Node Small(int place, string sign, string name, Action clicked, out Label text) => EditorKit.Button(16 + 264 * place, 340, 256, 76, clicked,
            Mark(sign, 32).At(Align.Left, 18, 3), text = Say(name, 30, 62, 16, 190));
    }

    void AddConsole()
    {
        Console = Say("", 28, 0, 0, 1012);
        (Console.Align, Console.Wraps, Console.ReadsTags) = (Align.UpperLeft, true, true);
        Console.Node.Add(new FitContent { Width = false });
        var scroll = new ScrollArea { Content = (RectNode)Console.Node };
        Node.With(Panel(Paper, 16, 430, 1048, 1080), new RectNode("Window", 1012, 1044, new Clip(), scroll).Put(34, 448, 1012, 1044).With(Console));
    }

    void AddCommands()
    {
        txt_curStar = Say("", 30, 20, 12, 1000, Align.Left, Amber);
        txt_cur_compaign = Say("", 28, 90, 20, 240);
        // The fonts of other languages lack some of the Chinese letters.
        Console.Font = txt_curStar.Font = txt_cur_compaign.Font = GameFonts.Of(GameLanguage.English);
        Node.With(Panel(16, 1524, 1048, 300, txt_curStar, Field(out ipt_gm, 16, 70, 690, 60, "add star 5, set gold 900, add time 3600 …")),
            EditorKit.Button(740, 1594, 308, 76, OnClickGm, Mark("play", 34).At(Align.Left, 28, 3), Say("RUN", 34, 90, 12, 200)),
            EditorKit.Button(32, 1700, 500, 84, OnClickCompaign, Mark("person", 34).At(Align.Left, 28, 3), txt_cur_compaign),
            EditorKit.Button(548, 1700, 500, 84, OnClickTestBug, Mark("seed", 34).At(Align.Left, 28, 3), Say("Test a late welcome pack", 28, 90, 20, 400)));
        ipt_gm.Ended = _ =>
        {
            if (Input.Pressed(Key.Enter))
                OnClickGm();
        };
    }

    static Node Field(out TextInput input, float x, float y, float width, int longest, string hint)
    {
        var (label, empty) = (Say("", 32, 18, 14, width - 36), Say(hint, 28, 18, 18, width - 36, Align.Left, Soft));
        input = new TextInput { Label = label, Hint = empty.Node, MaxLength = longest };
        return new RectNode("Field", width, 72, new Surface(Well), input).Put(x, y, width, 72).With(empty, label);
    }

    /// <summary>An upload that was on its way ended with the panel.</summary>
    protected override void OnEnable()
    {
        UpBtn.IsOpen = true;
        txt_curStar.Text = "当前本地时间：" + TestCommands.LocalTime;
        ShowCampaign();
    }

    public void Show(int level)
    {
        Node.Active = true;
        StartTxt.Show(level);
        EndTxt.Show(level);
    }

    /// <summary>
    /// Also forgets a delete that was asked for but not confirmed, so the next visit has to ask
    /// again.
    /// </summary>
    public void Close()
    {
        Node.Active = false;
        (doomed, deleteText.Text) = (0, "Delete");
        // There may be other levels now.
        editor.BackToLevelSelect();
    }

    /// <summary>
    /// The button stays shut until the service's coroutine has ended, so that a second click can't
    /// start another upload meanwhile.
    /// </summary>
    void Click()
    {
        UpBtn.IsOpen = false;
        Clear();
        Run(Upload());

        IEnumerator<Wait> Upload()
        {
            yield return Run(service.UploadLevels(StartTxt.Value, EndTxt.Value, NameInput.Text));
            UpBtn.IsOpen = true;
        }
    }

    /// <summary>
    /// Takes the first box alone; the end of the range plays no part.
    /// </summary>
    void DownLoadLevel() => Run(service.Download(StartTxt.Value));

    void UploadLogFiles() => Run(service.UploadLog());

    void SaveScores()
    {
        try
        {
            BrickScoreList.GenerateCsv();
            LogConsole(BrickScoreList.File);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            ErrorConsole(exception.Message);
        }
    }

    /// <summary>
    /// Works in two clicks: the first remembers the number and asks, the second deletes if the box
    /// still holds that number. If 12 was asked and the box then says 13, the next click asks about
    /// 13 and deletes nothing. A doomed of 0 means that nothing was asked.
    /// </summary>
    void DeleteLevel()
    {
        if (doomed != StartTxt.Value)
        {
            doomed = StartTxt.Value;
            deleteText.Text = $"Really {doomed}?";
            return;
        }
        editor.Delete(doomed);
        Close();
    }

    /// <summary>How many of each kind the level has, and their hits together.</summary>
    void Status()
    {
        Clear();
        var number = StartTxt.Value;
        try
        {
            // Reads the stored level, not the draft being edited, and does so before the headings
            // are written, so a failed read leaves just the error in the console.
            var level = LevelStore.Read(LevelEditor.LevelTag, number);
            LogConsole($"---------------->{number}统计信息<------------------");
            LogConsole("名称,数量，血量");
            // Kinds come in the order of their first unit in the list. Three units of one kind
            // with 20, 20 and 40 hits give a line ending in 3,80.
            foreach (var kind in level.list.GroupBy(static unit => unit.PrefabIndex))
                LogConsole($"{BrickDataBase.GetStringByIndex(kind.Key)},{kind.Count()},{kind.Sum(static unit => unit.HpValue)}");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            ErrorConsole(exception.Message);
        }
    }

    /// <summary>
    /// Where the command gives null, the line keeps its former text.
    /// </summary>
    void OnClickGm() => txt_curStar.Text = TestCommands.Run(ipt_gm.Text) ?? txt_curStar.Text;

    void OnClickCompaign()
    {
        Player.Compaign = (E_Compaign)(((int)Player.Compaign + 1) % campaigns.Length);
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
        ShowCampaign();
    }

    /// <summary>
    /// A stored number outside the names would overrun the array; clamped, 7 shows the last name
    /// and -1 the first.
    /// </summary>
    void ShowCampaign() => txt_cur_compaign.Text = campaigns[Math.Clamp((int)Player.Compaign, 0, campaigns.Length - 1)];

    /// <summary>
    /// Changes the current player's own record and prints it to the debug log, not to this console;
    /// nothing is saved here.
    /// </summary>
    void OnClickTestBug()
    {
        Player.NoviceTime = testNoviceTime;
        Log.Debug(Player.ToJson());
    }

    void LogConsole(string s) => Write("green", s);

    void ErrorConsole(string s) => Write("#a52a2aff", s);

    /// <summary>
    /// Entries come one at a time, so dropping one is enough: the 401st pushes out the oldest and
    /// 400 remain.
    /// </summary>
    void Write(string color, string s)
    {
        // What a service answers is no markup of ours.
        lines.Add($"<color={color}>{s.Replace('<', '‹').Replace('>', '›')} </color>");
        if (lines.Count > mostLines)
            lines.RemoveAt(0);
        Show();
    }

    void Clear()
    {
        lines.Clear();
        Show();
    }

    void Show() => Console.Text = string.Join('\n', lines);
}
