namespace BrickVolley;

/// <summary>
/// The values that <see cref="UserPropertyCtrl"/> sends. Most are read from the player record at that moment, and the
/// argument is ignored.
/// </summary>
public sealed class UserPropertyHelper : Singleton<UserPropertyHelper>
{
    UserPropertyHelper()
    {
    }

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    public bool G_user_is_debug_helper(bool value) => value;
    public string G_user_test_group_helper(string value) => value;
    public int G_webversion_helper(int value) => value;

    public bool G_user_is_remove_ad_helper(bool _ = false) => Player.CloseAds;
    public int G_ball_collection_helper(int _ = 0) => Player.MyBalls.Count;
    public int G_piggy_lv_helper(int _ = 0) => Player.PigBankLv;
    public int G_user_max_level_helper(int _ = 0) => Player.CurrentLevelNum;

    // 1003 are the diamonds
    public int G_user_current_1003_helper(int _ = 0) => Player.Diamond;
    public int G_user_current_1003_total_helper(int _ = 0) => Player.TotalDiamond;

    // Props held
    public int G_user_current_item_0_helper(int _ = 0) => Held(ItemType.Hammer);
    public int G_user_current_item_1_helper(int _ = 0) => Held(ItemType.BoxingGloves);
    public int G_user_current_item_2_helper(int _ = 0) => Held(ItemType.AddBall);
    public int G_user_current_item_3_helper(int _ = 0) => Held(ItemType.Rocket);
    public int G_user_current_item_4_helper(int _ = 0) => Held(4);

    // Props held and ever used
    public int G_user_current_item_0_total_helper(int _ = 0) => HeldAndUsed(0);
    public int G_user_current_item_1_total_helper(int _ = 0) => HeldAndUsed(1);
    public int G_user_current_item_2_total_helper(int _ = 0) => HeldAndUsed(2);
    public int G_user_current_item_3_total_helper(int _ = 0) => HeldAndUsed(3);
    public int G_user_current_item_4_total_helper(int _ = 0) => HeldAndUsed(4);

    /// <summary>-1 for a prop that the table lacks.</summary>
    static int Held(ItemType type) => DataHelper.GetItemByType(type) is { } item ? Held(item.resSubType) : -1;

    /// <summary>A prop that was never owned counts -1 in the record.</summary>
    static int Held(int prop) => Math.Max(0, Player.PropNums.ElementAtOrDefault(prop));

    static int HeldAndUsed(int prop) => Held(prop) + Player.PropUseCounts.ElementAtOrDefault(prop);
}
