/*
 * Finds a prop's slot by its type name and calls the user property method of that slot, from
 * either the current or the total set.
 */
namespace BrickVolley;

/// <summary>Tells the counts of one kind of prop, given by its name in <see cref="G_item_type"/>.</summary>
public static class AnalyticHelper
{
    /// <summary>
    /// The position is the slot number: _DoubleBall at index 2 leads to the methods with _2 in
    /// their names. Reordering this list means reordering both argument lists below.
    /// </summary>
    static readonly string[] types =
    [
        G_item_type._Hammer, G_item_type._CleanLine, G_item_type._DoubleBall, G_item_type._CleanFive, G_item_type._Resurrection,
    ];

    static UserPropertyCtrl Properties => UserPropertyCtrl.Instance;

    public static void User_Current_Item(string type) => Send(type,
        Properties.Property_g_user_current_item_0,
        Properties.Property_g_user_current_item_1,
        Properties.Property_g_user_current_item_2,
        Properties.Property_g_user_current_item_3,
        Properties.Property_g_user_current_item_4);

    public static void User_Current_Item_Total(string type) => Send(type,
        Properties.Property_g_user_current_item_0_total,
        Properties.Property_g_user_current_item_1_total,
        Properties.Property_g_user_current_item_2_total,
        Properties.Property_g_user_current_item_3_total,
        Properties.Property_g_user_current_item_4_total);

    static void Send(string type, params ReadOnlySpan<Action<int>> properties)
    {
        // IndexOf gives -1 for a type that isn't listed, and then nothing is told.
        if (Array.IndexOf(types, type) is >= 0 and var slot)
            properties[slot](0);
    }
}
