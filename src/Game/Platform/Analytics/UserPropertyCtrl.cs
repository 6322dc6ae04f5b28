/*
 * Sends one user property at a time as a JSON object with a single key. A public method gets its
 * value from UserPropertyHelper and passes it to the Send overload of its type, which takes the
 * key from the calling method's name. The last Send hands the text to the platform's service, if
 * there is one.
 */
using System.Runtime.CompilerServices;

namespace BrickVolley;

/// <summary>
/// What the analytics service keeps about the player. A property bears the end of its method's name; its value comes
/// from <see cref="UserPropertyHelper"/>.
/// </summary>
public sealed class UserPropertyCtrl : Singleton<UserPropertyCtrl>
{
    /// <summary>
    /// One buffer for all properties, so they must be sent one after another and not from several
    /// threads.
    /// </summary>
    static readonly FlatJson _jsonData = new();

    UserPropertyCtrl()
    {
    }

    static UserPropertyHelper Values => UserPropertyHelper.Instance;

    /// <summary>
    /// These three take the value from the caller, as the helper is given it.
    /// </summary>
    public void Property_g_user_is_debug(bool value) => Send(Values.G_user_is_debug_helper(value));
    public void Property_g_user_test_group(string value) => Send(Values.G_user_test_group_helper(value));
    public void Property_g_webversion(int value) => Send(Values.G_webversion_helper(value));

    /// <summary>
    /// From here on the argument is ignored: the helper works out the current value, so callers may
    /// leave it out.
    /// </summary>
    public void Property_g_user_is_remove_ad(bool _ = false) => Send(Values.G_user_is_remove_ad_helper());
    public void Property_g_ball_collection(int _ = 0) => Send(Values.G_ball_collection_helper());
    public void Property_g_piggy_lv(int _ = 0) => Send(Values.G_piggy_lv_helper());
    public void Property_g_user_max_level(int _ = 0) => Send(Values.G_user_max_level_helper());

    public void Property_g_user_current_1003(int _ = 0) => Send(Values.G_user_current_1003_helper());
    public void Property_g_user_current_1003_total(int _ = 0) => Send(Values.G_user_current_1003_total_helper());

    /// <summary>
    /// The number in the name is part of the key, so each item needs its own method.
    /// </summary>
    public void Property_g_user_current_item_0(int _ = 0) => Send(Values.G_user_current_item_0_helper());
    public void Property_g_user_current_item_1(int _ = 0) => Send(Values.G_user_current_item_1_helper());
    public void Property_g_user_current_item_2(int _ = 0) => Send(Values.G_user_current_item_2_helper());
    public void Property_g_user_current_item_3(int _ = 0) => Send(Values.G_user_current_item_3_helper());
    public void Property_g_user_current_item_4(int _ = 0) => Send(Values.G_user_current_item_4_helper());

    public void Property_g_user_current_item_0_total(int _ = 0) => Send(Values.G_user_current_item_0_total_helper());
    public void Property_g_user_current_item_1_total(int _ = 0) => Send(Values.G_user_current_item_1_total_helper());
    public void Property_g_user_current_item_2_total(int _ = 0) => Send(Values.G_user_current_item_2_total_helper());
    public void Property_g_user_current_item_3_total(int _ = 0) => Send(Values.G_user_current_item_3_total_helper());
    public void Property_g_user_current_item_4_total(int _ = 0) => Send(Values.G_user_current_item_4_total_helper());

    /// <summary>
    /// The compiler fills in the caller's name: Property_g_piggy_lv with 3 sends {"g_piggy_lv":3}.
    /// Call it straight from a Property_ method, because a helper in between would put its own name
    /// into the key. Renaming such a method renames the property.
    /// </summary>
    static void Send(int value, [CallerMemberName] string method = "") => Send(Empty().Add(PropertyOf(method), value));

    static void Send(bool value, [CallerMemberName] string method = "") => Send(Empty().Add(PropertyOf(method), value));

    static void Send(string value, [CallerMemberName] string method = "") => Send(Empty().Add(PropertyOf(method), value));

    /// <summary>
    /// The JSON is already built when this runs, so the helpers are asked even without a service.
    /// </summary>
    static void Send(FlatJson property) => SDKManager.Analytics?.SendUserProperty(property.ToString());

    /// <summary>
    /// Cuts the first 9 characters without checking them; a shorter name would throw.
    /// </summary>
    static string PropertyOf(string method) => method["Property_".Length..];

    /// <summary>
    /// Clears before handing out, otherwise the previous property would be sent along with the new
    /// one.
    /// </summary>
    static FlatJson Empty()
    {
        _jsonData.Clear();
        return _jsonData;
    }
}
