/*
 * Names each screen by a string key that ties together its row in UIDataBase, its controller in
 * UIManager and the mUIKey of its open panel. UIManager.InitUIControl walks the collected list
 * once and makes a controller for each key, an EmptyControl where no class carries a matching
 * ControlsAttribute. A new public constant therefore joins without further registration, but its
 * value must be unique, since a repeated one makes Dictionary.Add throw during Init. Keys are
 * compared with case, so the spelling of a value counts exactly.
 */
namespace BrickVolley;

/// <summary>The names of all screens and boxes.</summary>
public static class UIKey
{
    /// <summary>
    /// The back key leads here from the shop, the ball bag and the events page, and from here to
    /// UI_Quit.
    /// </summary>
    public const string UI_Main = "mainMenu";
    public const string UI_LevelEditor = "levelEditor";
    public const string UI_CactusBox = "cactusBoxPanel";
    public const string UI_DailyActive = "dailyActivePanel";
    public const string UI_CommentStar = "commentStarBoxPanel";
    public const string UI_RaceRankStart = "raceRankStartPanel";
    public const string UI_SurvivalOpenBox = "survivalOpenBox";
    /// <summary>
    /// Not the plain key with an A behind it: the first letter is a capital here and small in
    /// "survivalOpenBox", so a key put together from the other would not be found.
    /// </summary>
    public const string UI_SurvivalOpenBoxA = "SurvivalOpenBoxA";
    public const string UI_SurvivalPreviewPanel = "survivalPreviewPanel";
    public const string UI_Subscribe_A = "subscribePanelA";
    public const string UI_SpBox = "spBoxPanel";
    public const string UI_BallBag = "ballBagPanel";
    /// <summary>
    /// On this page the back key only raises CLICKBACK; UIManager itself changes no page.
    /// </summary>
    public const string UI_BattleTop = "battleTop";
    public const string UI_BallInfo = "ballInfoPanel";
    public const string UI_BattleReady = "battleReadyPanel";
    /// <summary>
    /// As the top box it swallows the back key. UI_Loading_Common is a separate key without that
    /// exception.
    /// </summary>
    public const string UI_Loading = "loadingPanel";
    /// <summary>
    /// For this box and the two survival retry boxes the back key raises CloseLoseRetry instead of
    /// hiding the panel.
    /// </summary>
    public const string UI_LoseRetry = "loseRetryPanel";
    public const string UI_BuyProp = "buyPropPanel";
    public const string UI_LevelReward = "levelRewardPanel";
    public const string UI_GoldPass = "BuyGoldPassPanel";
    /// <summary>
    /// Stays open when the back key is pressed, and so CloseBoxes leaves it open too, as both go
    /// through BackFromBox.
    /// </summary>
    public const string UI_Reward = "rewardPanel";
    public const string UI_NewBooster = "newBoosterPanel";
    public const string UI_NewBrickGuide = "newBrickGuidePanel";
    public const string UI_Guide = "guidePanel";
    public const string UI_SurGuide = "guideSurvivalPanel";
    public const string UI_Shop = "shopPanel";
    public const string UI_ShopFail = "shopFailPanel";
    public const string UI_FreePurchase = "freePurchasePanel";
    public const string UI_BuyDiamond = "buyDiamond";
    public const string UI_Setting = "settingPanel";
    public const string UI_ChooseAccount = "chooseAccountPanel";
    public const string UI_Waiting = "waitingPanel";
    public const string UI_Events = "eventsPanel";
    public const string UI_OneShotEventBox = "oneShotEventBox";
    public const string UI_OneShot = "oneShotPanel";
    public const string UI_OneShotBattle = "oneShotBattle";
    public const string UI_GiftBox = "giftBoxPanel";
    public const string UI_RepeatedWin = "repeatedWinPanel";
    public const string UI_NoviceBox = "noviceBoxPanel";
    public const string UI_HPUPBrickGuide = "hpUpBrickGuidePanel";
    public const string UI_PigBankOpen = "pigBankOpenBoxPanel";
    public const string UI_RaceRank = "raceRankPanel";
    public const string UI_EnterName = "enterNameBoxPanel";
    public const string UI_CommentInfo = "commentInfoPanel";
    public const string UI_NewGoldPass = "newGoldPassBox";
    public const string UI_SantaBallFreeTry = "santaBallFreeTry";
    public const string UI_FileWarning = "fileWarningPanel";
    public const string UI_FileConfirm = "fileConfirmPanel";
    public const string UI_LossDataRecover = "DataLossRecoverPanel";
    public const string UI_FaceBookLoginOk = "faceBookLoginOk";
    public const string UI_FaceBookLoginFail = "faceBookLoginFail";
    public const string UI_SurvivalMap = "survivalMapPanel";
    /// <summary>
    /// Spelled "surival" in name and value alike; other places that write the key as text have to
    /// match it letter by letter.
    /// </summary>
    public const string UI_SURIVAL_BATTLEPAGE = "surivalBattlePage";
    public const string UI_SURIVAL_LOSE_AND_RETRY = "loseSurivalRetryPanel";
    public const string UI_LANGUAGE = "languagePanel";
    public const string UI_Quit = "quitboxPanel";
    public const string UI_MedalRank = "medalRankPanel";
    public const string UI_MedalRankOpen = "medalRankOpenPanel";
    public const string UI_QuitRetryBox = "quitOrRetryBox";
    public const string UI_PriAddAgree = "PriAddAgreeBox";
    public const string UI_CommonReward = "commonRewardBox";
    public const string UI_PigBankA = "pigBankPanelA";
    public const string UI_RemoveAdsBoxA = "removeAdsBoxPanelA";
    public const string UI_ClaimRewardA = "ClaimRewardPanelA";
    /// <summary>
    /// Here the value really is that of UI_GoldPass plus an A, which does not hold for all such
    /// pairs.
    /// </summary>
    public const string UI_GoldPassA = "BuyGoldPassPanelA";
    public const string UI_DailyBonus = "dailyBonusPanel";
    public const string UI_WeekPack = "weekPackPanel";
    public const string UI_Loading_Common = "loadingCommonPanel";
    public const string UI_RewardAdMaskPanel = "RewardAdMaskPanel";
    public const string UI_Gold_Guide = "GoldGuidePanel";
    public const string UI_Update_Webview = "UpdateWebviewPanel";
    public const string UI_MaskPlayerOperate = "MaskPlayerOperatePanel";
    public const string UI_SurvivalMapGuidePanel = "SurvivalMapGuidePanel";
    public const string UI_SurivalBattlePageA = "SurivalBattlePageA";
    /// <summary>
    /// Differs from "loseSurivalRetryPanel" in the order of its words too, so neither key can be
    /// derived from the other.
    /// </summary>
    public const string UI_SurivalLoseRetryA = "SurivalLoseRetryPanelA";
    public const string UI_GuideSurvivalPanelA = "GuideSurvivalPanelA";
    public const string UI_SurvivalMapPanelA = "SurvivalMapPanelA";
    public const string UI_HalloWeenWelcomePanel = "HalloWeenWelcomePanel";
    public const string UI_HalloWeenRewardPanel = "HalloWeenRewardPanel";
    public const string UI_HalloWeenPackBox = "HalloWeenPackBox";

    // Named by tables, without a screen behind them.
    public const string UI_ChristmasBox = "christmasBoxPanel";
    public const string UI_DailyShopBallOutTime = "dailyShopBallOutTimePanel";

    /// <summary>Each constant above has a controller, also those that no panel stands behind.</summary>
    public static readonly string[] All =
        [.. typeof(UIKey).GetFields().Where(static field => field.IsLiteral).Select(static field => (string)field.GetRawConstantValue()!)];
}
