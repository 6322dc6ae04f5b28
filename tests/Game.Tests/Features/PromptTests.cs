/*
 * Goes through the rating box, the feedback form and the notice about the web view. Links.Opener
 * and the two addresses are static, so the constructor swaps them and Dispose puts them back; in
 * between, each link lands in a list instead of being opened.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

/// <summary>Questions that the home screen asks once in a while.</summary>
public sealed class PromptTests : HomeTest
{
    readonly List<Uri> opened = [];
    /// <summary>
    /// Field initializers run before the constructor's body, so this still holds the opener that
    /// was there before.
    /// </summary>
    readonly Action<Uri> opener = Links.Opener;

    public PromptTests()
    {
        Links.Opener = opened.Add;
        (ConstValue.StorePage, ConstValue.SupportMail) = ("https://store.example/game", "help@example.org");
    }

    public override void Dispose()
    {
        (ConstValue.StorePage, ConstValue.SupportMail) = ("", "");
        Links.Opener = opener;
        base.Dispose();
    }

    [Fact]
    public void ARatingLeadsToTheStoreWhateverItIs()
    {
        var box = Show<CommentStarBoxPanel>(UIKey.UI_CommentStar);
        // Five stars are chosen beforehand; a click on the first leaves one.
        Assert.Equal(5, GlobalValue.selectStarCount);
        Click(box.btn_stars[0]);
        Assert.Equal((1, 1), (GlobalValue.selectStarCount, box.selecteds.Count(static star => star.Node.Active)));
        Click(box.btn_close);
        Host.Run(0.5f);
        // Closing the box is no answer, so the question stays open.
        Assert.False(Player.Commented);

        Click(Show<CommentStarBoxPanel>(UIKey.UI_CommentStar).btn_submit);
        Assert.Equal("store.example", Assert.Single(opened).Host);
        Assert.True(Player.Commented);
        Assert.False(UIManager.Ins.HasBox);
    }

    [Fact]
    public void WithoutAMailNobodyIsAskedForMore()
    {
        // Cleared before the box is shown, which then hides its feedback button.
        ConstValue.SupportMail = "";
        Assert.False(Show<CommentStarBoxPanel>(UIKey.UI_CommentStar).btn_feedback.Node.Active);
    }

    [Theory]
    [InlineData(5, false, 0, 2)]
    [InlineData(16, true, 4)]
    public void OnlyTheLastReasonWritesAMail(int code, bool writes, params int[] reasons)
    {
        Click(Show<CommentStarBoxPanel>(UIKey.UI_CommentStar).btn_feedback);
        Host.Run(0.5f);
        var form = World.Find<CommentInfoPanel>()!;
        // Nothing is chosen yet.
        Click(form.btn_submit);
        Assert.True(form.Alive());

        foreach (var reason in reasons)
            Click(form.togs[reason]);
        // Every reason is one bit: 0 and 2 give 1 + 4 = 5, and 4 alone gives 16.
        Assert.Equal(code, form.GetSelectInt());
        Click(form.togs[reasons[0]]);
        // Taking back the only reason blocks the submit button again; with two, the other one
        // still counts. The next click restores the choice.
        Assert.Equal(reasons.Length == 1, form.obj_unsubmit.Active);
        Click(form.togs[reasons[0]]);
        Click(form.btn_submit);

        Assert.Equal(writes ? 1 : 0, opened.Count(static address => address.Scheme == "mailto"));
        // The form counts as an answer whether or not a mail was written.
        Assert.True(Player.Commented);
    }

    [Fact]
    public void TheWebViewIsAskedForOnce()
    {
        Click(Show<UpdateWebviewPanel>(UIKey.UI_Update_Webview).btn_update);
        Assert.True(Settings.ShowUpdateWebviewFlag);
        Assert.False(UIManager.Ins.HasBox);
    }
}
