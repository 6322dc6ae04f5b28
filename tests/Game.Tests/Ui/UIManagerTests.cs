/*
 * Checks how UIManager swaps pages, stacks boxes and moves the mask that lies below the top box.
 * The constructor starts the manager and registers pages, boxes with and without a mask, and two
 * boxes that can't be made; the tests then open and close them by key. Each key has a TestControl
 * that counts its calls, while the panels write their keys into one static list. Opening takes
 * some frames, so the host is stepped before most results are read.
 */
namespace BrickVolley.Tests;

public class UIManagerTests : GameTest
{
    sealed class TestControl(string key) : IUIControl(key)
    {
        public int Inits, Releases;

        public override void Init() => Inits++;

        public override void Release() => Releases++;
    }

    sealed class TestPanel : UIBase
    {
        /// <summary>
        /// Static, because templates build the panels and the tests don't hold them. It outlives a
        /// test, so the constructor clears it.
        /// </summary>
        public static readonly List<string> Refreshed = [];

        protected override void OnCreate() => CanvasAdapter();

        public override void Refresh() => Refreshed.Add(mUIKey);
    }

    /// <summary>
    /// The order matters to the mask tests: the mask goes one below its box, here to 9.
    /// </summary>
    [Template("Test/Panel.prefab")]
    static Node BuildPanel() => new RectNode("panel", new TestPanel(), new Canvas { Order = 10 });

    /// <summary>
    /// Lies above the other panel, so its mask is expected at 20 - 1 = 19.
    /// </summary>
    [Template("Test/HighPanel.prefab")]
    static Node BuildHighPanel() => new RectNode("panel", new TestPanel(), new Canvas { Order = 20 });

    /// <summary>
    /// It has a canvas but no UIBase, which gives the error "broken uibase".
    /// </summary>
    [Template("Test/NoPanel.prefab")]
    static Node BuildNoPanel() => new RectNode("empty", new Canvas());

    static UIManager Screens => UIManager.Ins;

    readonly Canvas mask;

    public UIManagerTests()
    {
        Assets.AddTemplates(typeof(UIManagerTests).Assembly);
        TestPanel.Refreshed.Clear();
        TaskletController.DoTasklet(Screens.Init());
        // Init runs as a tasklet over several frames. Without these steps mUIRoot might not be
        // there when MaskRoot is looked up below.
        Host.Step(5);
        foreach (var page in new[] { "pageA", "pageB" })
            Add(page, UIType.Normal, false);
        Add("boxA", UIType.Popup, true);
        Add("boxB", UIType.Popup, true, "Test/HighPanel.prefab");
        Add("bare", UIType.Popup, false);
        // No template here has this path, so there is no node to open, and "missing uiobj" is
        // logged.
        Add("missing", UIType.Popup, true, "Test/None.prefab");
        Add("broken", UIType.Popup, true, "Test/NoPanel.prefab");
        mask = Screens.mUIRoot!.Child("MaskRoot")!.Need<Canvas>();
        // The tests start from an empty log, as some of them expect exactly one error or none.
        Assert.Empty(Errors);
    }

    static void Add(string key, UIType type, bool mask, string path = "Test/Panel.prefab") =>
        Screens.Add(new UIData(key, path, type, false, mask), new TestControl(key));

    static TestControl Control(string key) => (TestControl)Screens.GetUIControl(key)!;

    void Show(string key, bool useStack = false)
    {
        Screens.Show(key, true, useStack);
        Host.Step(2);
    }

    /// <summary>
    /// The mask is put away by moving it, so what counts is whether its first child lies at the
    /// origin.
    /// </summary>
    bool MaskShows => mask.Node[0].LocalPosition == default;

    [Fact]
    public void EveryScreenHasAController()
    {
        Assert.All(UIKey.All, key => Assert.NotNull(Screens.GetUIControl(key)));
    }

    /// <summary>
    /// One key was never added, the other is removed below. Both must end alike: Show returns
    /// false, the page stays and one error names the key.
    /// </summary>
    [Theory]
    [InlineData("nowhere")]
    [InlineData(UIKey.UI_Shop)]
    public void WithoutAScreenThePageStaysAndTheLogTells(string key)
    {
        Screens.Remove(UIKey.UI_Shop);
        Show("pageA");
        Assert.False(Screens.Show(key));
        Assert.Equal("pageA", Screens.curUI);
        Assert.Contains(key, Assert.Single(Errors));
    }

    [Fact]
    public void APageTakesTheOldOnesPlace()
    {
        Show("pageA");
        Assert.Equal("pageA", Screens.curUI);
        // The page is open already, so it is only refreshed, and that before the next step; its
        // controller isn't initialised again.
        Screens.Show("pageA");
        Assert.Equal(["pageA", "pageA"], TestPanel.Refreshed);
        Assert.Equal(1, Control("pageA").Inits);

        Show("pageB");
        Assert.Equal("pageB", Screens.curUI);
        Assert.Equal(1, Control("pageA").Releases);
        Assert.Equal(2, Screens.mUIRoot!.ChildCount - 1);

        // A page that was destroyed by itself is made anew.
        World.Find<TestPanel>()!.Hide(true);
        Host.Step();
        Show("pageB");
        Assert.Equal("pageB", TestPanel.Refreshed[^1]);
        Assert.True(World.Find<TestPanel>().Alive());
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheMaskLiesBelowTheTopBox()
    {
        Show("boxA");
        Assert.True(MaskShows);
        Assert.Equal(9, mask.Order);
        // Asked for twice before a step, the box still opens once: the controller counts two
        // Inits, but a single Hide below closes it.
        Screens.Show("boxB");
        Screens.Show("boxB");
        Host.Step(2);
        Assert.Equal(19, mask.Order);
        // With boxB on top, the last box is the one beneath it.
        Assert.Equal("boxA", Screens.GetLastBox());
        Assert.Equal(2, Control("boxB").Inits);

        // This box was added without a mask, so the mask stays at 19 under boxB although another
        // box has opened.
        Show("bare");
        Assert.Equal(19, mask.Order);
        // Boxes close from the top down. The mask falls back to 9 for boxA, and is moved away only
        // when no box that wants it is left.
        Screens.Hide("bare", true);
        Screens.Hide("boxB", true);
        Assert.Equal(9, mask.Order);
        Assert.True(MaskShows);
        Screens.Hide("boxA", true);
        Assert.False(MaskShows);
        Assert.False(Screens.HasBox);
    }

    [Theory]
    [InlineData("missing", "missing uiobj")]
    [InlineData("broken", "broken uibase")]
    public void ABoxThatCantBeMadeDoesNotLeaveTheMask(string key, string error)
    {
        Show("boxA");
        Show(key);
        Assert.Contains(Errors, line => line == $"get key:{error} failed");
        // The failed box must give the mask back to boxA, which has order 10.
        Assert.Equal(9, mask.Order);
        Screens.Hide("boxA", true);
        // Now no box is open, so after the failure there must be no mask at all, or it would stay
        // over the page with nothing to close.
        Show(key);
        Assert.False(MaskShows);
        Show("unknown");
        Assert.Contains("unknown", Errors[^1]);
    }

    [Fact]
    public void ClosingAStackedBoxOpensTheOneBefore()
    {
        Show("boxA", useStack: true);
        Show("boxB", useStack: true);
        // boxA is closed while boxB is above it, yet it keeps its place on the stack, so closing
        // boxB opens it anew.
        Screens.Hide("boxA", true);
        Host.Step();
        Assert.False(Screens.BoxIsOpened("boxA"));
        Screens.Hide("boxB", true);
        Host.Step(2);
        Assert.True(Screens.BoxIsOpened("boxA"));
        // Nothing is left on the stack this time, so no box comes back.
        Screens.Hide("boxA", true);
        Host.Step(2);
        Assert.False(Screens.HasBox);
    }

    [Fact]
    public void TheBackKeyClosesTheTopBoxOnly()
    {
        // With neither page nor box open, the key must do nothing, not even log an error.
        Screens.OnClickBack();
        Show("pageA");
        Show("boxA");
        Show("boxB");
        Screens.OnClickBack();
        Assert.False(Screens.BoxIsOpened("boxB"));
        Assert.True(Screens.BoxIsOpened("boxA"));
        // The first press closes boxA. The second finds only the page, which the back key leaves
        // open.
        Screens.OnClickBack();
        Screens.OnClickBack();
        Assert.Equal("pageA", Screens.curUI);
        Assert.Empty(Errors);
    }
}
