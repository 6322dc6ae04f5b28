namespace BrickVolley;

/// <summary>Small facts that screens, scenes and the platform hand to each other. Never saved.</summary>
public static class GlobalValue
{
    // Start-up
    public static bool isnew;

    /// <summary>Loading is over.</summary>
    public static bool gameLoading;

    public static bool isRecievedRemote;
    public static bool commentOpen;
    /// <summary>No rule reads it.</summary>
    public static bool IsTodayFirstLogin;
    public static bool haveCalcCanvasV2;
    public static Vector2 canvasV2;
    public static DailyEventsVO? todayData;

    // How the battle was entered
    public static string levelway => LevelManager.Entry.Way;
    public static bool isUnlimitSpEnter => LevelManager.Entry.IsFree;
    public static E_EventSign curEventSign => LevelManager.Entry.Event;
    public static bool isGuide;

    // What the battle leaves behind for the next screens to show
    /// <summary>On the road wins in a row count up from 1, losses in a row count down from -1. No rule reads it.</summary>
    public static int continueWinNum;
    public static bool oneshotShowUp;
    public static bool oneshotShowloss;
    public static bool cactusShowUp;
    public static bool showSurvivalUp;
    public static int SurvivalKeyAdd;
    public static int medalLv;
    public static int withdrawnCost;

    // Boxes and purchases
    public static BallType buyBalltype;
    public static string giftBoxScene = "";
    /// <summary>No rule reads it.</summary>
    public static string Purchase_scene = "";
    public static bool isMainMenuOpenSpBox;
    public static bool needOpenPbBox;
    public static bool needShowRemoveADBox;
    public static bool openedNoviceBox;
    public static bool requestSubInMain;
    public static bool specialOpenHalloweenReward;
    public static int selectStarCount;

    // A rewarded video that wasn't ready yet
    public static string rewardScene = "";
    public static EAdType rewardType;

    // Chances for an interstitial since the last one, by place
    public static int main_fail_exit;
    public static int main_fail_retry;
    public static int main_pause_exit;
    public static int main_pause_retry;
    public static int main_success_exit;
    public static int challenge_fail_exit;
    public static int challenge_success_exit;
    public static int challenge_fail_retry;
    public static int challenge_pause_retry;
    public static int challenge_pause_exit;
    public static int one_shoot_fail;
    public static int one_shoot_success;
    public static int one_shoot_pause_exit;

    // Saves and reports
    public static bool saveDataException;
    public static bool isPopFileWarningPanel;
    public static bool isFixFirebaseDataBug;
    public static readonly Dictionary<string, string> actBugDict = [];
    public static bool needShowUpdateWebview;
    public static int webviewVersion;
    public static string webviewInfo = "";
}
