/*
 * Carries one offer of the daily shop as plain data, without rules of its own. Members passes the
 * fields through the save under fixed names, GetHashKey answers with dataKey, and FromJson leaves
 * the object as it is.
 */
namespace BrickVolley;

public sealed class DailyShopData : ISaved, ILocalDataInterface
{
    public string dataKey = "";
    public string szName = "";
    public string szImgPath = "";
    public string szNum = "";
    public float INumber;
    public ECostType CostType;
    public int ICost;
    public int Id;
    public string szType = "";
    public bool isSpecial;
    public string szDiscount = "";
    public int IAdTime;
    public int renewTime;
    public float IBallTime;
    public int ISale;
    public int IDay;

    public string GetHashKey() => dataKey;

    public void FromJson(string jsonStr) { }

    /// <summary>
    /// Each field takes what Of returns for its quoted name, so a field can be renamed as long as
    /// its string stays. A null text becomes an empty one, so the string fields never turn null
    /// here.
    /// </summary>
    public void Members(SaveMembers members)
    {
        dataKey = members.Of("dataKey", dataKey) ?? "";
        szName = members.Of("szName", szName) ?? "";
        szImgPath = members.Of("szImgPath", szImgPath) ?? "";
        szNum = members.Of("szNum", szNum) ?? "";
        INumber = members.Of("INumber", INumber);
        CostType = members.Of("CostType", CostType);
        ICost = members.Of("ICost", ICost);
        Id = members.Of("Id", Id);
        szType = members.Of("szType", szType) ?? "";
        isSpecial = members.Of("isSpecial", isSpecial);
        szDiscount = members.Of("szDiscount", szDiscount) ?? "";
        IAdTime = members.Of("IAdTime", IAdTime);
        renewTime = members.Of("renewTime", renewTime);
        IBallTime = members.Of("IBallTime", IBallTime);
        ISale = members.Of("ISale", ISale);
        IDay = members.Of("IDay", IDay);
    }
}
