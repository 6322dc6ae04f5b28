/*
 * Fills the labels, power lines and rarity backdrop of one ball at once, and its model later.
 * Subclasses call ShowBall, which drops the standing model and starts an asynchronous load; the
 * callback then centres the new model under tran_ballParent. The model field is what ties the two
 * together, as both destroy what it holds before going on.
 */
namespace BrickVolley;

/// <summary>A ball with its name, its rarity and what it adds to a battle.</summary>
public abstract class BallView : Component
{
    /// <summary>A little higher than the ground behind it.</summary>
    const float tall = 205;

    Node? model;

    public Image img_rarity = null!;
    public Node legendbg = null!;
    public Node tran_ballParent = null!;
    public Label txt_name = null!;
    public Label txt_rarity = null!;
    public Label txt_ballPower = null!;
    public Label txt_ballPower2 = null!;
    public Label txt_ballPowerTitle = null!;
    public Label txt_ballPowerTitle2 = null!;

    protected void ShowBall(BallVO ball)
    {
        txt_name.Text = LanUtil.getValue(ball.name);
        // Rarities count from 1 but the table from 0, so rarity 3 reads entry 2.
        txt_rarity.Text = LanUtil.getValue(ConstantConfig.TEXT_BALL_RARITY[ball.rarity - 1]);
        BallLook.SetInfoByRarity(ball.rarity, txt_rarity, txt_ballPower, txt_ballPower2);
        ShowPower(txt_ballPowerTitle, txt_ballPower, "ui_ball-bag_title_aim-line", ball.exAimNum);
        ShowPower(txt_ballPowerTitle2, txt_ballPower2, "ui_ball-bag_title_additional", ball.exBallNum);
        legendbg.Active = ball.rarity == 3;
        img_rarity.Node.Active = !legendbg.Active;
        if (img_rarity.Node.Active)
            SpriteHelper.SetImage(img_rarity, GameHelper.GetBoxBgPath(ball.rarity), UIKey.UI_Reward, false);
        model?.Destroy();
        model = null;
        ResourceLoadManager.Ins.LoadAssetAsync(BallLook.Model(ball), OnLoadBallCallBack);
    }

    void OnLoadBallCallBack(Node template)
    {
        // The load can end after the view is gone, and then there is no parent left to fill.
        if (!tran_ballParent.Alive())
            return;
        // Two calls of ShowBall in quick succession can bring two callbacks, so the model of the
        // first has to go here.
        model?.Destroy();
        model = BallFigure.Center(template, tran_ballParent, tall).Node;
        GameHelper.SetFxSortLayer(model, "above_ui");
    }

    /// <summary>The title lies in the line that both share.</summary>
    static void ShowPower(Label title, Label value, string key, int amount)
    {
        // Hides the whole line, title and value together, when the ball adds nothing.
        title.Node.Parent!.Active = amount > 0;
        title.Text = LanUtil.getValue(key);
        value.Text = "+" + amount;
    }
}
