/*
 * Shows the start screen from its creation until loading is over and at least minLoadTime has
 * passed. Two paths run side by side. OnFrame lets the bar follow GameStart's LoadPercent and,
 * when it is full, switches itself off and opens the home screen for players beyond level 1.
 * FINISH_LOADING leads through OnSceneFinish to close, which runs Finish, hands the picture to
 * Splash.Leave and destroys the nodes. Both paths measure from loadingStartTime, which OnStart
 * sets.
 */
using System.Text.Json;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// The first picture of the game: it stays while the game starts, and then until the home screen stands, or a new
/// player's first battle.
/// </summary>
public sealed class GameLoading : Component
{
    internal const string Address = "Assets/Prefabs/UI/Loading/GameLoading.prefab";

    const float fillTime = 0.1f;

    static readonly TextStyle titleStyle = Tone.Purple.Letters with
    {
        Name = "title", OutlineWidth = 0.07f, Lip = 0.06f, LowerColor = Color.Hex("#FFE06A"),
    };

    Slider sld_loading = null!;
    float loadingStartTime;
    float minLoadTime = 3.5f;
    /// <summary>
    /// The last percent that a tween was started for, so that a new tween starts only when the
    /// percent changes.
    /// </summary>
    float ratio;

    [Template(Address)]
    internal static Node Build()
    {
        var loading = new GameLoading();
        var language = GameLanguage.Of(GameStart.Language);
        return new Node("FirstScreen").With(
            new RectNode("GameLoading", new Canvas { SortingLayer = "UIPopup", Order = BoxOrder.Loading }, loading).With(
                Splash.Scenery(),
                Line("BRICK", 270, titleStyle, GameLanguage.English).At(Align.Upper, 0, -90),
                Line("VOLLEY", 270, titleStyle, GameLanguage.English).At(Align.Upper, 0, -330),
                Line(Greeting(language), 62, Tone.InkLetters, language).At(Align.Upper, 0, -680),
                (loading.sld_loading = Progress(Tone.Yellow, 680)).At(Align.Lower, 0, 56)));
    }

    /// <summary>Labels have no font of their own yet while the game starts.</summary>
    static Label Line(string text, float size, TextStyle style, GameLanguage language)
    {
        var line = Text(size, 980, style, text);
        line.Font = GameFonts.Of(language);
        return line;
    }

    /// <summary>
    /// Reads the table straight from its asset into a dictionary of its own; a missing key gives an
    /// empty line.
    /// </summary>
    static string Greeting(GameLanguage language)
    {
        var texts = new Dictionary<string, string>();
        LanUtil.Read(Assets.Get<string>($"Assets/Localization/{language.Folder}/shell.txt"), texts);
        return texts.GetValueOrDefault("ui_splash_greeting", "");
    }

    protected override void OnCreate()
    {
        OnResize();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.FINISH_LOADING, OnSceneFinish);
    }

    /// <summary>
    /// A window exactly as wide as the limit still gets 0. OnCreate calls this too, so that Match
    /// is right before any resize.
    /// </summary>
    protected override void OnResize() => Node.Need<Canvas>().Match = View.Width / View.Height <= UIBase.WidestByWidth ? 0 : 1;

    protected override void OnStart() => loadingStartTime = Clock.Now;

    protected override void OnFrame()
    {
        var now = GameStart.instance!.LoadPercent;
        // A percent below 1 is followed at once, but a full one has to wait for minLoadTime. If
        // loading is complete after 2 s, the bar keeps its last value, this test fails on each
        // frame until 3.5 s have passed, and then the bar fills within fillTime.
        if (now != ratio && (now < 1 || Clock.Now - loadingStartTime > minLoadTime))
        {
            ratio = now;
            Tween.Run(sld_loading.Value, ratio, fillTime, value => sld_loading.Value = value, this);
        }
        // Asks the bar and not ratio, so that the last tween is seen to its end first.
        if (sld_loading.Value < 1)
            return;
        // Stops OnFrame, so that the step below runs once. The FINISH_LOADING handler stays
        // registered, as OnDestroy is what removes it.
        Enabled = false;
        LoginAnonymous();
        Log.Debug("LoadingEndtime :" + Clock.Now);
    }

    protected override void OnDestroy() =>
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.FINISH_LOADING, OnSceneFinish);

    /// <summary>New players are on their way into the first battle.</summary>
    static void LoginAnonymous()
    {
        if (PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum > 1)
            UIManager.Ins.Show(UIKey.UI_Main);
    }

    /// <summary>
    /// Waits for what is left of the minimum: with a start at 10 s, an event at 12 s closes after
    /// 1.5 s, and one at 14 s without delay.
    /// </summary>
    void OnSceneFinish(EventArgsBase? args) =>
        CallLater(nameof(close), Math.Max(0, loadingStartTime + minLoadTime - Clock.Now));

    void close()
    {
        // The order matters: Leave takes the children out of Node and reads its Canvas, so it has
        // to come before the parent is destroyed with all that is left in it.
        Finish();
        Splash.Leave(Node);
        Node.Parent!.Destroy();
    }

    /// <summary>What had to wait until nothing loads any more; once in a run.</summary>
    static void Finish()
    {
        // Set on each close, unlike the rest, which the flag below lets through once.
        MusicStarter.IsFinishedLoading = true;
        if (GlobalValue.gameLoading)
            return;
        GlobalValue.gameLoading = true;
        SDKManager.Instance.PayMgr.ProcessPurchaseCache();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.DATA_LOAD_FIREBASE);
        TaskletHandler.instance.StartStaticTasklet(GetServerCacheData());
        VersionManager.instance?.LookForLevels();
    }

    /// <summary>The cloud can ask for its saves to be compared once more.</summary>
    static IEnumerator<Wait> GetServerCacheData()
    {
        // Without a host, null or empty, nothing is asked.
        if (ProgramSettings.Current.CloudFunctions is not { Length: > 0 } host)
            yield break;
        var sdk = SDKManager.Instance;
        using var request = WebRequest.Get($"{host}/users/v1/coin?tgaId={Uri.EscapeDataString(sdk.NativeMgr.getTDDistinctId())}"
            + $"&fireId={Uri.EscapeDataString(sdk.RemoteMgr.getFirebaseUserId())}&idfa={Uri.EscapeDataString(sdk.AdsMgr.GetIdfa())}");
        yield return request;
        // The text is read only after both error checks have passed.
        if (request.HasNetworkError || request.HasHttpError || !AsksForRefresh(request.Text))
            yield break;
        // Set before the event goes out, so that its handlers find it true.
        GlobalValue.isFixFirebaseDataBug = true;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.DATA_LOAD_FIREBASE);
        Log.Debug("xxxx DATA_LOAD_FIREBASE");
    }

    /// <summary>
    /// True for {"statusCode":"0","data":"refresh"}. Both values must be JSON strings: a bare
    /// number 0, a missing key or an answer read as null gives false.
    /// </summary>
    static bool AsksForRefresh(string answer)
    {
        var texts = PlatformJson.Read<Dictionary<string, JsonElement>>(answer);
        return Is("statusCode", "0") && Is("data", "refresh");

        bool Is(string key, string text) => texts is not null && texts.TryGetValue(key, out var value)
            && value.ValueKind == JsonValueKind.String && value.GetString() == text;
    }
}
