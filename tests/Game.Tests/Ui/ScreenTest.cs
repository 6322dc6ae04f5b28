namespace BrickVolley.Tests.Ui;

/// <summary>A game with a new player, English texts and all that screens stand on.</summary>
public abstract class ScreenTest : GameTest
{
    protected ScreenTest() => StartScreens();

    /// <summary>Again after each restart.</summary>
    protected void StartScreens()
    {
        var player = new PlayerInfoManager();
        World.Root.Add(new Node("Player", player));
        World.Root.Add(new Node("Sounds", new GameSoundManager()));
        GameStart.Language = GameLanguage.English.Number;
        Finish(FontData.LoadFontDataList());
        Finish(UIManager.Ins.Init());
        Finish(player.InitOrLoadSaveingFile());
        Finish(LanUtil.loadMuteLanFont());
        Finish(LanUtil.setLanData());
    }

    /// <summary>With the platform that answers inside its calls, and everything that counts by the day.</summary>
    protected static void StartServices()
    {
        ConfigManager.Instance.InitConfig();
        var sdk = new SDKManager();
        World.Root.Add(new Node("Platform", sdk, new RemoteServerManager()));
        sdk.InitSDK();
        DataCenter.Ins.InitDatas();
        PlayerInfoManager.instance.SpCheckLock = false;
    }

    /// <summary>Runs a step routine of the game to its end.</summary>
    protected void Finish(IEnumerator<Wait> steps)
    {
        var routine = TaskletController.DoTasklet(steps)!;
        Assert.True(Host.RunUntil(() => routine.IsDone || routine.HasFailed));
        Assert.False(routine.HasFailed);
    }

    /// <summary>Opens a screen and waits until it has popped in.</summary>
    protected T Show<T>(string key) where T : UIBase
    {
        UIManager.Ins.Show(key);
        Host.Run(0.5f);
        return World.Find<T>() ?? throw new InvalidOperationException($"\"{key}\" is not shown");
    }

    protected void Click(Node node) => Host.Click(UIManager.Ins.UICamera!.ToScreen(((RectNode)node).WorldArea.Center));

    /// <summary>Presses a price in money, and agrees that it costs nothing here.</summary>
    protected void Buy(Node price)
    {
        Click(price);
        Host.Run(0.5f);
        Click(World.Find<FreePurchasePanel>()!.btn_Take);
    }
}
