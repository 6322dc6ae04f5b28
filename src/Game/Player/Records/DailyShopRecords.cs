/*
 * Keeps two small value records of the daily shop, each passing its fields through the save by
 * name.
 */
namespace BrickVolley;

public struct DailyShopRecordData : ISaved
{
    public DailyShopRecorType type;
    public int id;
    public int num;

    /// <summary>
    /// Changes only the copy it is called on: through ISaved a struct is boxed, and the result is
    /// in the box.
    /// </summary>
    public void Members(SaveMembers members)
    {
        type = members.Of("type", type);
        id = members.Of("id", id);
        num = members.Of("num", num);
    }
}

/// <summary>Today's purchases in one slot of the daily shop.</summary>
public struct DailyShopBuyRecord : ISaved
{
    public EDailyShopType dailyShopType;
    public int BuyTimes;

    public void Members(SaveMembers members)
    {
        dailyShopType = members.Of("dailyShopType", dailyShopType);
        BuyTimes = members.Of("BuyTimes", BuyTimes);
    }
}
