/*
 * Writes the stamina pill's texts and heart once a second while enabled, and whenever its
 * RewardCounter reports a change. Everything is worked out anew from the player's data in
 * refreshSp; only the picture's name is remembered between calls.
 */
namespace BrickVolley;

/// <summary>The player's stamina and the time to the next point, or until it has a limit again.</summary>
public sealed class StaminaCounter : Component
{
    const string heart = "Assets/Prefabs/Sprites/MainMenu/main_13.png";

    const string endlessHeart = ConstValue.UIPropIconPath + "item_icon_ps_unlimited.png";

    /// <summary>
    /// Starts as the plain heart, so the picture the pill was built with stays until stamina first
    /// becomes unlimited.
    /// </summary>
    string spImgName = heart;

    public Label txt_Sp = null!;
    public Label txt_SpTime = null!;
    public Image img_sp = null!;
    public Node obj_iconAddSp = null!;

    /// <summary>Unlimited stamina, in minutes, lands here.</summary>
    public RewardCounter Rewards = null!;

    public void refreshSp()
    {
        if (PlayerInfoManager.instance?.CurPlayerInfo is not { } player)
            return;
        // Minutes still flying are held back: with 1800 seconds left and 10 minutes on the way,
        // 1200 are shown until they land.
        var endless = player.UnlimitSpTime - GameHelper.GetCurTimestamp() - Rewards.OnTheWay * ConstValue.SecondsOfMin;
        var isEndless = endless > 0;
        // After the last level none are offered.
        obj_iconAddSp.Active = player.Sp < player.SpMax && NextLevel.Exists;
        txt_Sp.Text = isEndless ? "" : player.Sp.ToString();
        txt_SpTime.Text =
            isEndless ? GameHelper.FormatTimeMS(endless)
            : player.Sp < player.SpMax ? GameHelper.FormatTimeMS(GameSetting.mSpReversionTime - PlayerInfoManager.instance.GetNextSpTime())
            : LanUtil.getValue("ui_home_heart_full");
        Show(isEndless ? endlessHeart : heart);
    }

    protected override void OnCreate() => Rewards.Changed = refreshSp;

    protected override void OnEnable()
    {
        // Drops earlier repeats so that enabling again never leaves two running.
        CancelCalls();
        CallEvery(nameof(refreshSp), 0, 1);
        refreshSp();
    }

    protected override void OnDisable() => CancelCalls();

    void Show(string picture)
    {
        // Called every second, so an unchanged picture isn't set again.
        if (picture == spImgName)
            return;
        spImgName = picture;
        SpriteHelper.SetImage(img_sp, picture, ConstValue.PublicUIKey, img_sp.RectNode.Height);
    }
}
