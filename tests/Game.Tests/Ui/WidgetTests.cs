/*
 * Checks single widgets and helpers of the screens: bars, repeating pictures, delayed animators,
 * tips, the boxes that block clicks, links in texts and the wording of rewards. Most tests put
 * nodes into World.Scene, let the host run for a while and then read the result. Where something
 * is clicked, the canvas uses the camera of UIManager, through which places in the scene become
 * points on the screen.
 */
namespace BrickVolley.Tests.Ui;

public sealed class WidgetTests : ScreenTest
{
    static T Place<T>(T component, float width = 100, float height = 100) where T : Component
    {
        World.Scene.Add(new RectNode(typeof(T).Name, width, height, component));
        return component;
    }

    /// <summary>
    /// Zero stays zero, but any value above it fills at least a tenth: 0.00001 and 0.05 both show
    /// 0.1. From there on the bar shows the value itself, such as 0.5.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.00001f, 0.1f)]
    [InlineData(0.05f, 0.1f)]
    [InlineData(0.5f, 0.5f)]
    public void ABarIsNeverNearlyEmpty(float value, float shown)
    {
        var fill = new RectNode("Fill");
        var slider = Place(new SliceSlider { Fill = fill });
        slider.Node.Add(fill);

        slider.Value = value;

        Assert.Equal(shown, fill.AnchorMax.X, 4);
    }

    [Fact]
    public void APictureRepeatsDownwards()
    {
        var picture = Assets.Get<Sprite>("Assets/Art/Ui/icon_star.png");
        var raw = new RawImage { Sprite = picture };
        // The repeats are the height of the frame divided by that of the picture, so a frame of
        // four pictures gives 4.
        var frame = Place(new RepeatVImage { rawImage = raw }, 100, 4 * picture.Size.Y);
        Assert.Equal(4, raw.Uv.Height, 3);

        // A new size is taken up while the host steps, not when it is set.
        frame.RectNode.Size = new(100, 2 * picture.Size.Y);
        Host.Step();
        Assert.Equal(2, raw.Uv.Height, 3);
    }

    [Fact]
    public void AnAnimatorStartsLater()
    {
        var animator = new Animator { Enabled = false };
        var helper = new DelayAnimationHelper { m_delayTime = 0.5f };
        World.Scene.Add(new Node("Late", animator, helper));

        // 0.3 of the 0.5 seconds pass before the node is switched off. The 0.5 seconds spent
        // inactive must not count, or 0.8 would be enough to start the animator. The final 0.6
        // covers the whole delay, whether or not the first 0.3 counts.
        Host.Run(0.3f);
        helper.Node.Active = false;
        Host.Run(0.5f);
        Assert.False(animator.Enabled);
        helper.Node.Active = true;
        Host.Run(0.6f);
        Assert.True(animator.Enabled);
    }

    [Fact]
    public void ATipRisesAndGoes()
    {
        var parent = new RectNode("Screen", new Canvas());
        World.Scene.Add(parent);
        UIManager.Ins.ShowUpTip(parent, "Coming soon", new(0, 100));
        Host.Step(3);
        var tip = World.Find<UpTip>()!;
        Assert.InRange(tip.Node.LocalPosition.Y, 99, 105);

        // After 0.9 seconds the tip is some 50 to 60 above its start at 100, and 0.3 seconds later
        // it is destroyed, so its place must be read before that.
        Host.Run(0.9f);
        Assert.InRange(tip.Node.LocalPosition.Y, 150, 160);
        Host.Run(0.3f);
        Assert.False(tip.Alive());
    }

    [Fact]
    public void TheWaitingBoxKeepsThePlayerAwayUntilItIsClosed()
    {
        var button = new Button();
        var clicks = 0;
        button.Clicked += () => clicks++;
        var screen = new RectNode("Screen", new Canvas { Camera = UIManager.Ins.UICamera });
        screen.Add(new RectNode("Button", 300, 300, button, new TouchArea()));
        World.Scene.Add(screen);
        // Shows that the button can be hit at all; otherwise the clicks that are blocked below
        // would prove nothing.
        Click(button);

        foreach (var key in new[] { UIKey.UI_Waiting, UIKey.UI_MaskPlayerOperate })
        {
            Show<UIBase>(key);
            Click(button);
            Assert.Equal(1, clicks);
            // UI_Waiting is closed by this event, since the Hide below names only the other box.
            // Both run in each pass, whichever box is open.
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseWaiting);
            UIManager.Ins.Hide(UIKey.UI_MaskPlayerOperate, true);
            Host.Step(2);
        }

        Click(button);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void LinksAreToldApartByTheirOrder()
    {
        var opened = new List<string>();
        // Addresses are noted here instead of being opened.
        Links.Opener = address => opened.Add(address.AbsoluteUri);
        (ConstValue.androidPrivate, ConstValue.androidTerm) = ("https://a.example/privacy", "https://a.example/terms");
        var text = new Label { Text = "<link=x>WWWW</link> <link=y>WWWW</link>", Size = 100 };
        var screen = new RectNode("Screen", new Canvas { Camera = UIManager.Ins.UICamera });
        screen.Add(new RectNode("Text", 1000, 200, text, new ClickRichText { text = text }));
        World.Scene.Add(screen);

        var middle = UIManager.Ins.UICamera!.ToScreen(text.RectNode.WorldArea.Center);
        // The right link is clicked first and gives the terms, the left one the privacy page. So
        // the place in the text decides, not the names x and y.
        Host.Click(middle + new System.Numerics.Vector2(150, 0));
        Host.Click(middle - new System.Numerics.Vector2(150, 0));
        // Still inside the text's area, which reaches 500 to each side, but beside the links, so
        // nothing may open.
        Host.Click(middle + new System.Numerics.Vector2(480, 0));

        Assert.Equal(["https://a.example/terms", "https://a.example/privacy"], opened);
    }

    /// <summary>
    /// Times are counted in minutes: 90 is 1h30m. Past a day the hours appear only when more than
    /// 60 minutes are left over: 1500 - 1440 = 60 still reads 1d, while 1501 reads 1d1h and drops
    /// the odd minute. Resource 6002 reads as pieces at 1 but as time at 120. A chest has no text,
    /// and an unknown resource falls back to x and the count.
    /// </summary>
    [Theory]
    [InlineData(ResId.Diamond, 50, "x50")]
    [InlineData(ResId.PowerLimit, 2, "+2")]
    [InlineData(ResId.AimLine, 30, "30m")]
    [InlineData(ResId.AimLine, 60, "1h")]
    [InlineData(ResId.AimLine, 90, "1h30m")]
    [InlineData(ResId.EndlessPower, 1440, "1d")]
    [InlineData(ResId.EndlessPower, 1500, "1d")]
    [InlineData(ResId.EndlessPower, 1501, "1d1h")]
    [InlineData(6002, 1, "x1")]
    [InlineData(6002, 120, "2h")]
    [InlineData(ResId.CommonBallChest, 1, "")]
    [InlineData(99999, 3, "x3")]
    public void AmountsOfRewards(int resource, int count, string text) =>
        Assert.Equal(text, UIHelper.Instance.GetResShowTextByCount(resource, count));
}
