using System.Runtime.CompilerServices;

namespace BrickVolley;

/// <summary>
/// What the analytics service keeps about the player. A property bears the end of its method's name. Most read their
/// value from the player record at that moment and ignore the argument.
/// </summary>
public sealed class UserPropertyCtrl : Singleton<UserPropertyCtrl>
{
    static readonly FlatJson _jsonData = new();

    UserPropertyCtrl()
    {
    }

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    public void Property_g_user_is_debug(bool value) => Send(value);
    public void Property_g_user_test_group(string value) => Send(value);
    public void Property_g_webversion(int value) => Send(value);

    public void Property_g_user_is_remove_ad(bool _ = false) => Send(Player.CloseAds);
    public void Property_g_ball_collection(int _ = 0) => Send(Player.MyBalls.Count);
    public void Property_g_piggy_lv(int _ = 0) => Send(Player.PigBankLv);
    public void Property_g_user_max_level(int _ = 0) => Send(Player.CurrentLevelNum);

    // 1003 are the diamonds
    public void Property_g_user_current_1003(int _ = 0) => Send(Player.Diamond);
    public void Property_g_user_current_1003_total(int _ = 0) => Send(Player.TotalDiamond);

    // Props held
    public void Property_g_user_current_item_0(int _ = 0) => Send(Held(ItemType.Hammer));
    public void Property_g_user_current_item_1(int _ = 0) => Send(Held(ItemType.BoxingGloves));
    public void Property_g_user_current_item_2(int _ = 0) => Send(Held(ItemType.AddBall));
    public void Property_g_user_current_item_3(int _ = 0) => Send(Held(ItemType.Rocket));
    public void Property_g_user_current_item_4(int _ = 0) => Send(Held(4));

    // Props held and ever used
    public void Property_g_user_current_item_0_total(int _ = 0) => Send(HeldAndUsed(0));
    public void Property_g_user_current_item_1_total(int _ = 0) => Send(HeldAndUsed(1));
    public void Property_g_user_current_item_2_total(int _ = 0) => Send(HeldAndUsed(2));
    public void Property_g_user_current_item_3_total(int _ = 0) => Send(HeldAndUsed(3));
    public void Property_g_user_current_item_4_total(int _ = 0) => Send(HeldAndUsed(4));

    /// <summary>-1 for a prop that the table lacks.</summary>
    static int Held(ItemType type) => DataHelper.GetItemByType(type) is { } item ? Held(item.resSubType) : -1;

    /// <summary>A prop that was never owned counts -1 in the record.</summary>
    static int Held(int prop) => Math.Max(0, Player.PropNums.ElementAtOrDefault(prop));

    static int HeldAndUsed(int prop) => Held(prop) + Player.PropUseCounts.ElementAtOrDefault(prop);

    static void Send(int value, [CallerMemberName] string method = "") => Send(Empty().Add(PropertyOf(method), value));

    static void Send(bool value, [CallerMemberName] string method = "") => Send(Empty().Add(PropertyOf(method), value));

    static void Send(string value, [CallerMemberName] string method = "") => Send(Empty().Add(PropertyOf(method), value));

    static void Send(FlatJson property) => SDKManager.Analytics?.SendUserProperty(property.ToString());

    static string PropertyOf(string method) => method["Property_".Length..];

    static FlatJson Empty()
    {
        _jsonData.Clear();
        return _jsonData;
    }
}
