/*
 * Opens the settings, consent, quit and shop-waiting boxes in the fully started program and clicks
 * through them. Start has to come first: it saves a player at level 7, starts the program to the
 * home screen and closes whatever opened by itself. Links.Opener is static, so Start swaps it for
 * a list that catches the addresses, and Dispose puts the old one back. HaveAddresses fills static
 * texts the boxes depend on and is called before the box opens.
 */
namespace BrickVolley.Tests.Home;

/// <summary>Settings, consent and the question whether to quit, used with the pointer.</summary>
public sealed class ShellBoxTests : StartTest
{
    readonly List<Uri> opened = [];
    /// <summary>
    /// Taken when the test object is built, before Start replaces it.
    /// </summary>
    readonly Action<Uri> opener = Links.Opener;

    void Start()
    {
        HasPlayed(level: 7);
        Links.Opener = opened.Add;
        StartToHome();
        // News may come by itself.
        Host.Run(1);
        // Closing one box can bring up the next, so this goes on until none is left; the two
        // frames let the closing take effect.
        while (UIManager.Ins.HasBox)
        {
            World.Find("UIRoot")!.GetAllBelow<UIBase>().First(box => UIManager.Ins.BoxIsOpened(box.mUIKey)).Hide(true);
            Host.Step(2);
        }
    }

    static void HaveAddresses() =>
        (ConstValue.androidTerm, ConstValue.androidPrivate, ConstValue.SupportMail) = ("https://a.example/terms", "https://a.example/privacy", "help@example.org");

    /// <summary>What analytics heard, without blanks.</summary>
    string Reports => File.ReadAllText(Path.Combine(Folder, "analytics.log")).Replace(" ", "");

    [Fact]
    public void SwitchesTurnMusicAndSoundsOffAndOn()
    {
        Start();
        var switches = Box<SettingPanel>(UIKey.UI_Setting).Node.GetAllBelow<Button>();
        var sounds = GameSoundManager.instance;

        // The first switch is the music, the second the sounds. The later pair of clicks turns
        // sounds off and music on again, which shows that neither touches the other.
        Click(switches[0]);
        Assert.Equal((false, true), (sounds.musicOpen, sounds.voiceOpen));
        Click(switches[1]);
        Click(switches[0]);
        Assert.Equal((true, false), (sounds.musicOpen, sounds.voiceOpen));
        Assert.Contains("\"g_act\":\"click_music\",\"g_io\":\"off\"", Reports);
        Assert.Contains("\"g_act\":\"click_music\",\"g_io\":\"on\"", Reports);
    }

    [Fact]
    public void TheSettingsWaitOutOfSightUntilALanguageIsChosen()
    {
        Start();
        var box = Box<SettingPanel>(UIKey.UI_Setting).Node.Child("Content/Box")!;
        ClickText("Language");
        Host.Run(0.5f);
        Assert.False(box.Active);
        UIManager.Ins.OnClickBack();
        Host.Run(0.5f);
        Assert.Equal((true, 1), (box.Active, box.Zoom));
    }

    [Fact]
    public void TheMailToTheSupportSaysWhoWrites()
    {
        Start();
        HaveAddresses();
        Box<SettingPanel>(UIKey.UI_Setting);

        ClickText("Contact Us");

        var mail = Assert.Single(opened);
        Assert.Equal(("mailto", "help@example.org"), (mail.Scheme, mail.GetComponents(UriComponents.UserInfo | UriComponents.Host, UriFormat.Unescaped)));
        // The split is at the line feeds of the body, so the first entry holds both the subject
        // and the start of the body.
        var lines = Uri.UnescapeDataString(mail.Query).Split('\n');
        Assert.StartsWith("?subject=comment&body=", lines[0]);
        Assert.Equal(["Current Level:7", new string('#', 35)], lines[^2..]);
        Assert.Contains("Guid:" + Player.GUID, lines);
    }

    [Theory]
    [InlineData(false, 1540, "Sign In", "Sign Out")]
    [InlineData(true, 1453, "Sign Out", "Sign In")]
    public void TheAccountsButtonFitsThePlayer(bool isSignedIn, float height, string shown, string hidden)
    {
        Start();
        HaveAddresses();
        SDKManager.Instance.RemoteMgr = new SocialLogin();
        // The UID is the same in both rows; the facebook field, "true" or empty, is what decides
        // between the two buttons.
        RemoteServerManager.instance.GetFirebaseUserCallBack($$"""{"UID":"somebody","facebook":"{{(isSignedIn ? "true" : "")}}"}""");
        var panel = Box<SettingPanel>(UIKey.UI_Setting).Node;

        Assert.Equal(height, ((RectNode)panel.Child("Content/Box")!).Height);
        var texts = panel.GetAllBelow<Label>().Select(label => label.Text).ToList();
        Assert.Contains(shown, texts);
        Assert.DoesNotContain(hidden, texts);

        ClickText(shown);
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_Setting));
    }

    /// <summary>Answers like a desktop, but has the button.</summary>
    sealed class SocialLogin : IRemoteMgrInterface
    {
        public override bool CanLogin => true;

        /// <summary>
        /// Fails at once, so pressing Sign In needs no server and the settings still close.
        /// </summary>
        public override void LoginFacebook() => SDKManager.Instance.OnFaceBookLoginFail();
    }

    [Fact]
    public void ADesktopOffersNoAccount()
    {
        Start();
        var texts = Box<SettingPanel>(UIKey.UI_Setting).Node.GetAllBelow<Label>().Select(label => label.Text);
        Assert.DoesNotContain(texts, static text => text.StartsWith("Sign"));
    }

    [Fact]
    public void NothingLeadsToAnAddressThatIsntThere()
    {
        Start();
        var settings = Box<SettingPanel>(UIKey.UI_Setting).Node;
        Assert.Equal(["Language", "Settings"], settings.GetAllBelow<Label>().Select(static label => label.Text));

        Settings.PrivateAddAgree = false;
        var welcome = Box<PrivateAddAgreeBox>(UIKey.UI_PriAddAgree).Node;
        // The long text has line breaks and is filtered out, leaving the short labels. With no
        // addresses to show, Continue gives consent without a toggle being touched.
        Assert.Equal(["Continue", "Welcome!"], welcome.GetAllBelow<Label>().Select(static label => label.Text).Where(static text => !text.Contains('\n')));
        ClickText("Continue");
        Assert.True(Settings.PrivateAddAgree);
    }

    [Fact]
    public void WithoutConsentThereIsNoWayOn()
    {
        Start();
        HaveAddresses();
        Settings.PrivateAddAgree = false;
        var panel = Box<PrivateAddAgreeBox>(UIKey.UI_PriAddAgree);

        Host.Tap(Key.Escape);
        // One click leaves the toggle in the state in which Continue is refused; neither that nor
        // the Escape key may close the box.
        Click(panel.Node.GetBelow<Toggle>()!);
        ClickText("Continue");
        Host.Run(0.5f);
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_PriAddAgree));
        Assert.False(Settings.PrivateAddAgree);

        // Closing the box without consent means leaving the program.
        panel.Hide(true);
        Assert.True(App.WantsToQuit);
    }

    [Fact]
    public void ConsentIsAskedForOnce()
    {
        Start();
        Settings.PrivateAddAgree = false;
        Box<PrivateAddAgreeBox>(UIKey.UI_PriAddAgree);

        ClickText("Continue");
        Host.Run(0.5f);

        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_PriAddAgree));
        Assert.False(App.WantsToQuit);
        Restart();
        StartToHome();
        Assert.True(Settings.PrivateAddAgree);
    }

    [Fact]
    public void TheBackKeyAtHomeAsksWhetherToQuit()
    {
        Start();

        Host.Tap(Key.Escape);
        Host.Run(0.5f);
        ClickText("Stay");
        Host.Run(0.5f);
        Assert.False(UIManager.Ins.HasBox);

        // Asks a second time, since staying must not use the question up.
        Host.Tap(Key.Escape);
        Host.Run(0.5f);
        ClickText("Quit");
        Assert.True(App.WantsToQuit);
    }

    [Fact]
    public void AStoreThatDoesNotAnswerIsGivenUp()
    {
        Start();
        UIManager.Ins.Show(UIKey.UI_Loading_Common);
        Host.Step(2);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Reinit_Pay_Sdk_Complete);
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_Loading_Common));
        // WasShown searches the log since the start of the test, so this has to be checked before
        // the second half brings the failure box.
        Assert.False(WasShown(UIKey.UI_ShopFail));

        UIManager.Ins.Show(UIKey.UI_Loading_Common);
        // Without the event the waiting ends within five seconds, and the player is told.
        Host.Run(5);
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_Loading_Common));
        Assert.True(WasShown(UIKey.UI_ShopFail));
    }

    public override void Dispose()
    {
        Links.Opener = opener;
        base.Dispose();
    }
}
