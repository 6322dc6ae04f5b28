/*
 * Opens the tip boxes, clicks through them and checks that each one closes, and that a brick or
 * booster box raises its closing event exactly once. Hear has to run before the click, since only
 * events raised after it are recorded in heard. xUnit builds a new instance for each case, so
 * heard starts empty.
 */
namespace BrickVolley.Tests.Home;

public sealed class TipTests : HomeTest
{
    readonly List<OZKEvent.EventType> heard = [];

    void Hear(OZKEvent.EventType type) => EventManager.Instance.RegistEvent(type, _ => heard.Add(type));

    [Theory]
    [InlineData(2, true, true)]
    [InlineData(3, false, false)]
    public void ANewBrickIsShownWithItsPlay(int level, bool hasFrame, bool hasWords)
    {
        Player.CurrentLevelNum = level;
        Hear(OZKEvent.EventType.UI_CloseNewBrick);
        var box = Show<NewBrickGuidePanel>(UIKey.UI_NewBrickGuide);

        Assert.Equal((hasFrame, hasWords), (box.obj_normal.Active, box.txt_info.Text != ""));
        Assert.Single(box.ItemParent.Children);
        Click(box.btn_Close);

        Assert.Single(heard);
        Assert.False(UIManager.Ins.HasBox);
    }

    [Fact]
    public void EveryNewBrickHasItsPlay()
    {
        foreach (var row in ConfigManager.Instance.Get<BrickGuideConfig>()!.list)
            Assets.Get<Node>("Assets/Prefabs/UI/NewBrickGuide/" + row.prefabName).Copy();
        // Errors that show only once the copies are running also count, so the host runs before
        // the check.
        Host.Run(4);
        Assert.Empty(Errors);
    }

    /// <summary>Its lesson follows also when the player presses Escape.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANewBoosterIsHandedOverOnce(bool isClicked)
    {
        Player.CurrentLevelNum = 9;
        Hear(OZKEvent.EventType.UI_CloseNewBooster);
        var box = Show<NewBoosterPanel>(UIKey.UI_NewBooster);
        Assert.Equal("Hammer", box.txt_name.Text);

        // Escape comes first here, so both clicks hit a box that has already been dismissed; heard
        // must still hold one entry.
        if (!isClicked)
            UIManager.Ins.OnClickBack();
        Click(box.btn_Claim);
        Click(box.btn_Claim);

        Assert.Single(heard);
        Assert.False(UIManager.Ins.HasBox);
    }

    [Fact]
    public void TheShootingTipHasTwoPages()
    {
        // The second round proves that a reopened box starts on its first page again.
        for (var times = 0; times < 2; times++)
        {
            var box = Show<HpUpBoxPanel>(UIKey.UI_HPUPBrickGuide);
            Assert.False(box.obj_right.Active);
            Click(box.btn_Close);
            Assert.True(box.obj_right.Active);
            Click(box.btn_Close);
            Assert.False(UIManager.Ins.HasBox);
        }
    }
}
