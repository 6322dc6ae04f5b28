/*
 * Offers the web view notice past level 20 and after more than one login, until UpdateWebviewPanel
 * sets its flag.
 */
namespace BrickVolley;

public sealed class UpdateNoticeHome : HomePart
{
    public HomeStep Offer() => GlobalValue.needShowUpdateWebview && !Settings.ShowUpdateWebviewFlag
        && Player.CurrentLevelNum > 20 && Settings.LoginTimesCount > 1 ? Offer(UIKey.UI_Update_Webview) : HomeStep.Nothing;
}
