/*
 * Turns a resource and a count into the text, scale and sprite that reward displays use. The ByID
 * methods look the ResVO up through DataHelper and pass it to their ByVO twins, which hold the
 * rules. They accept null, for which text and scale have a fallback and the image stays as it was.
 */
namespace BrickVolley;

/// <summary>How a thing that the player gets is shown: its amount and its icon.</summary>
public sealed class UIHelper : Singleton<UIHelper>
{
    UIHelper()
    {
    }

    public string GetResShowTextByCount(int resID, int count) => GetResShowTextByVO(DataHelper.GetResVO(resID), count);

    /// <summary>
    /// The null arm must stay first, because the next one reads vo.resType. A single ball gives
    /// "x1", but a ball with count 2 or more is read as minutes, like the timed goods. Gift boxes
    /// show no amount.
    /// </summary>
    public string GetResShowTextByVO(ResVO? vo, int count) => vo switch
    {
        null => $"x{count}",
        _ when IsTimeLimitItem(vo) || vo.resType == ResType.Ball && count >= 2 => GameHelper.FormatMinutes(count),
        { resType: ResType.GiftBox or ResType.BallGiftBox } => "",
        { resType: ResType.Power, resSubType: (int)PowerType.UpperLimit } => $"+{count}",
        _ => $"x{count}",
    };

    /// <summary>What is given for some minutes.</summary>
    public bool IsTimeLimitItem(ResVO vo) => vo is
        { resType: ResType.Aim }
        or { resType: ResType.Item, resSubType: (int)ItemType.AddBallTimeLimit }
        or { resType: ResType.Power, resSubType: (int)PowerType.Infinite };

    /// <summary>What has a counter in the bar above the home screen, so that it flies there.</summary>
    public bool IsAssetsColumnRes(ResVO vo) => vo is
        { resType: ResType.Coin or ResType.ReviveCard }
        or { resType: ResType.Power, resSubType: (int)PowerType.Infinite };

    public float GetImageScaleByID(int resID) => GetImageScaleByVO(DataHelper.GetResVO(resID));

    /// <summary>
    /// The scale hangs on the subtype as well: infinite Power gets 0.9, while other Power falls
    /// through to 0.6.
    /// </summary>
    public float GetImageScaleByVO(ResVO? vo) => vo switch
    {
        null => 1,
        { resType: ResType.Power, resSubType: (int)PowerType.Infinite } => 0.9f,
        { resType: ResType.Item, resSubType: (int)ItemType.AddBallTimeLimit } => 0.7f,
        { resType: ResType.ReviveCard } => 0.96f,
        { resType: ResType.Aim } => 0.9f,
        _ => 0.6f,
    };

    public void SetResImgByID(Image imgReward, int resID, string dicKey, float scale) =>
        SetResImgByVO(imgReward, DataHelper.GetResVO(resID), dicKey, scale);

    public void SetResImgByVO(Image imgReward, ResVO? vo, string dickey, float scale)
    {
        // Without a resource the picture set earlier stays; nothing is cleared.
        if (vo is not null)
            SpriteHelper.SetImageWithScaleNew(imgReward, ConstValue.UIPropIconPath + vo.icon, dickey, scale);
    }

    /// <summary>The image keeps its size.</summary>
    public void SetResImgByIDWithOriSize(Image imgReward, int resID, string uiKey) =>
        SetResImgByVOWithOriSize(imgReward, DataHelper.GetResVO(resID), uiKey);

    public void SetResImgByVOWithOriSize(Image imgReward, ResVO? vo, string uiKey)
    {
        if (vo is not null)
            SpriteHelper.SetImage(imgReward, ConstValue.UIPropIconPath + vo.icon, uiKey, false);
    }
}
