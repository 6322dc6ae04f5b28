namespace BrickVolley;

/// <summary>A ball chest: the ball that jumps out of it, or diamonds for a player who has all of its balls.</summary>
public sealed class BoxReward : BallView
{
    const string boxPictures = "Assets/Prefabs/Sprites/GiftBox/";
    const float opening = 3.5f;

    Button? mCloseBtn;

    public Label txt_num = null!;
    public Label txt_DiamondTip = null!;
    public Node txt_tip = null!;
    public Image img_case = null!;

    /// <summary>The chest tries one after the other, up to that of its ball's rarity.</summary>
    public Image[] img_lid = [];

    /// <summary>Knows "nopen", "dopen" and "lopen" for balls by rarity, and "diamond_d" and "diamond_l".</summary>
    public Animator ani = null!;

    /// <param name="list">The chest and what it yielded.</param>
    public void Refresh(List<int> list, Button closeButton)
    {
        mCloseBtn = closeButton;
        closeButton.Enabled = txt_tip.Active = false;
        GameSoundManager.instance.playSoundDelay("sound_star_fly", 1);
        CancelCalls();
        CallLater(nameof(LetClose), opening);
        if (DataHelper.GetBallGiftboxVO(list[0]) is not { } box || list.Count < 4)
            return;
        SpriteHelper.SetImageWithScale(img_case, boxPictures + box.body_resource, UIKey.UI_Reward, 1.3f);
        for (var i = 0; i < img_lid.Length; i++)
            SpriteHelper.SetImageWithScale(img_lid[i], boxPictures + box.cover_resource[i], UIKey.UI_Reward, 1.3f);
        if (list[2] == ConstantConfig.COIN_ID)
            ShowDiamonds(box, list[3]);
        else if (DataHelper.GetBallVO(list[2]) is { } ball)
        {
            ShowBall(ball);
            ani.SetTrigger(ball.rarity switch { 3 => "lopen", 2 => "dopen", _ => "nopen" });
        }
    }

    protected override void OnDisable() => CancelCalls();

    void ShowDiamonds(BallGiftboxVO box, int count)
    {
        txt_num.Text = count.ToString();
        txt_DiamondTip.Text = LanUtil.getValue("reward_ball_compensation", LanUtil.getValue(ConstantConfig.TEXT_BALL_RARITY[box.rarity - 1]), count);
        ani.SetTrigger(box.rarity < 3 ? "diamond_d" : "diamond_l");
    }

    void LetClose() => mCloseBtn!.Enabled = txt_tip.Active = true;
}
