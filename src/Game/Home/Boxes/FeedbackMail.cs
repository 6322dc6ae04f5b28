/*
 * Builds the text of a support mail: the words for info_comment_email, then a labelled line each
 * for ids, versions, device and level, then a row of 35 '#'. The values are read afresh at each
 * call, which SettingPanel makes when its contact button is clicked.
 */
using System.Runtime.InteropServices;

namespace BrickVolley;

/// <summary>A mail to the support that already says what its first questions would be.</summary>
public static class FeedbackMail
{
    static readonly string end = new('#', 35);

    public static string Text()
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        return string.Join('\n',
            LanUtil.getValue("info_comment_email"),
            "UserId:" + SDKManager.Instance.AdsMgr.GetIdfa(),
            "Guid:" + player.GUID,
            "AppVersion:" + App.Version,
            "AppName:Brick Volley",
            "Platform:" + SDKManager.Instance.Platform,
            "OS Version:" + RuntimeInformation.OSDescription,
            "Region:" + SDKManager.Instance.NativeMgr.GetCountryCode(),
            "Device Model:" + RuntimeInformation.OSArchitecture,
            "Current Level:" + player.CurrentLevelNum,
            end);
    }
}
