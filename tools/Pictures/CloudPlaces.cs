/*
 * Shows the boxes that deal with a cloud save over a home screen whose local save is at level 17.
 * Box prepares both saves and opens the box with the given key, and the places differ in that key
 * or in what they do afterwards. SaveConfirmWrong and SaveLoads go on by typing a word and
 * clicking.
 */
namespace BrickVolley.Pictures;

/// <summary>The boxes around the cloud's save, over the home screen of a device that is behind.</summary>
static class CloudPlaces
{
    [Place]
    static IEnumerator<Wait> SaveWarning(Hand hand) => Box(hand, UIKey.UI_FileWarning);

    [Place]
    static IEnumerator<Wait> SaveConfirm(Hand hand) => Box(hand, UIKey.UI_FileConfirm);

    /// <summary>Another word than the one that was asked for.</summary>
    [Place]
    static IEnumerator<Wait> SaveConfirmWrong(Hand hand)
    {
        yield return hand.Run(SaveConfirm(hand));
        var box = World.Find<FileConfirmPanel>()!;
        // Differs from the word "confirm" that SaveLoads types, so the click shows the refusal.
        box.ipt_Confirm.Text = "okay";
        yield return hand.Click(box.btn_Ok);
        yield return Wait.Seconds(0.4f);
    }

    [Place]
    static IEnumerator<Wait> SaveRecover(Hand hand) => Box(hand, UIKey.UI_LossDataRecover);

    [Place]
    static IEnumerator<Wait> ChooseAccount(Hand hand) => Box(hand, UIKey.UI_ChooseAccount);

    [Place]
    static IEnumerator<Wait> SignedIn(Hand hand) => Box(hand, UIKey.UI_FaceBookLoginOk);

    [Place]
    static IEnumerator<Wait> SignInFailed(Hand hand) => Box(hand, UIKey.UI_FaceBookLoginFail);

    /// <summary>From the warning over the typed word to the cloud's home screen.</summary>
    [Place]
    static IEnumerator<Wait> SaveLoads(Hand hand)
    {
        yield return hand.Run(SaveWarning(hand));
        yield return hand.Click(World.Find<FileWarningPanel>()!.btn_LoadGame);
        // Gives the click time to bring up the next box; without it the lookup below could find
        // none and the typing would throw.
        yield return Wait.Seconds(0.5f);
        var box = World.Find<FileConfirmPanel>()!;
        box.ipt_Confirm.Text = "confirm";
        yield return hand.Click(box.btn_Ok);
        yield return hand.Film("loads", 12, 0.3f);
    }

    static IEnumerator<Wait> Box(Hand hand, string key)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 17));
        // The local 340 diamonds stand against 12650 in the cloud's save, and level 17 against 42.
        // Both saves must be in place before the box is shown.
        PlayerInfoManager.instance.CurPlayerInfo.Diamond = 340;
        LocalDataCenter<PlayerInfo7>.LoadSingleFromRemoteJson("tablet", """{ "CurrentLevelNum": 42, "Diamond": 12650 }""");
        UIManager.Ins.Show(key);
        yield return Wait.Seconds(0.8f);
    }
}
