/*
 * Decides what the back key does from the box on top or, without boxes, from the page in front.
 * Boxes go first, so a page never reacts while one is open or loading. BackFromBox also serves
 * CloseBoxes, which applies the same rules to each open box.
 */
namespace BrickVolley;

public sealed partial class UIManager
{
    /// <summary>The back key leads one step back: out of a box, to the home screen, or to the question whether to quit.</summary>
    public void OnClickBack()
    {
        if (curUI is null)
            return;
        if (HasBox)
        {
            // The list is empty while the first box is still loading; the key press is then
            // swallowed.
            if (mPopupUIList.Count > 0)
                BackFromBox(mPopupUIList[^1]);
            return;
        }
        // An empty curUI, left after the page was hidden, matches no case, and neither do pages
        // not named here.
        switch (curUI)
        {
            case UIKey.UI_Main:
                Show(UIKey.UI_Quit);
                break;
            case UIKey.UI_Shop or UIKey.UI_BallBag or UIKey.UI_Events:
                Show(UIKey.UI_Main);
                break;
            case UIKey.UI_BattleTop or UIKey.UI_OneShotBattle or UIKey.UI_ClaimRewardA or UIKey.UI_LevelReward
                or UIKey.UI_SurvivalMap or UIKey.UI_SurvivalMapPanelA or UIKey.UI_SURIVAL_BATTLEPAGE or UIKey.UI_SurivalBattlePageA:
                EventManager.Instance.DispatchEvent(OZKEvent.EventType.CLICKBACK);
                break;
        }
    }

    static void BackFromBox(UIBase box)
    {
        switch (box.mUIKey)
        {
            case UIKey.UI_LoseRetry or UIKey.UI_SurivalLoseRetryA or UIKey.UI_SURIVAL_LOSE_AND_RETRY:
                EventManager.Instance.DispatchEvent(OZKEvent.EventType.CloseLoseRetry);
                break;
            // They want to be answered, or tapped.
            case UIKey.UI_Reward or UIKey.UI_Guide or UIKey.UI_SurGuide or UIKey.UI_GuideSurvivalPanelA or UIKey.UI_QuitRetryBox
                or UIKey.UI_Loading or UIKey.UI_LossDataRecover or UIKey.UI_PriAddAgree:
                break;
            default:
                // Destroys the panel and takes it off mPopupUIList, which is why CloseBoxes loops
                // over a copy.
                box.Hide(true);
                break;
        }
    }
}
