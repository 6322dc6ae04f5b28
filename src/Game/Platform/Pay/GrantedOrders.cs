using System.Security.Cryptography;
using System.Text;

namespace BrickVolley;

/// <summary>
/// The store repeats an order until it knows that the goods were delivered, if need be in the next run. So the latest
/// ones are remembered with the goods that they brought, as hashes, since an order may have nothing but its token to know it by.
/// </summary>
static class GrantedOrders
{
    const int most = 50;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    static string[] Known => Player.GrantedOrders.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static bool Contains(Order order) => KeyOf(order) is { } key && Known.Contains(key);

    public static void Add(Order order)
    {
        if (KeyOf(order) is { } key)
            Player.GrantedOrders = string.Join(' ', Known.Append(key).TakeLast(most));
    }

    static string? KeyOf(Order order) =>
        (order.orderId is { Length: > 0 } id ? id : order.purchaseToken) is { Length: > 0 } name
            ? Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(name)), 0, 16)
            : null;
}
