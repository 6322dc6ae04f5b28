/*
 * Shows what surrounds the play: the start, the home screen, the change into a battle, and single
 * boxes and warnings. Splash and FirstPicture open the game itself, while the others begin at
 * Home. From there Box shows a box by its key, and Warning and Ask bring up messages about
 * storage. Each ends with a short wait, so that the screen has settled or, in a change of scene,
 * is caught halfway.
 */
namespace BrickVolley.Pictures;

static class ShellPlaces
{
    [Place]
    static IEnumerator<Wait> Splash(Hand hand)
    {
        GameStart.Open(new ProgramSettings());
        yield return Wait.Seconds(0.9f);
    }

    /// <summary>For `assets/Art/Scenes/first_picture.jpg`: as the loading screen begins, without the words that each language has its own of.</summary>
    [Place]
    static IEnumerator<Wait> FirstPicture(Hand hand)
    {
        GameStart.Open(new ProgramSettings());
        // The nodes that are changed next don't exist before the loading screen does.
        yield return Wait.Until(static () => World.Find<GameLoading>() is not null);
        var loading = World.Find<GameLoading>()!.Node;
        // Only the direct children are searched, and the last one with a Label is switched off. A
        // label added behind it would be hidden in its place.
        loading.Children.Last(static part => part.Get<Label>() is not null).Active = false;
        loading.StandsStill = true;
        // Pictures take a few frames.
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> Home(Hand hand) => HomePlaces.Visit(hand, 12);

    [Place]
    static IEnumerator<Wait> ChangeOfScene(Hand hand)
    {
        yield return hand.Run(Home(hand));
        yield return hand.Click(World.Find("btn_enterGame")!);
        yield return Wait.Until(() => World.Find<BattleReadyPanel>() is not null);
        yield return Wait.Seconds(0.8f);
        yield return hand.Click(World.Find<BattleReadyPanel>()!.btn_EnterGame);
        yield return Wait.Until(() => World.Find<LoadingPanel>() is not null);
        // Kept short, so that the picture falls into the change and not after it.
        yield return Wait.Seconds(0.3f);
    }

    [Place]
    static IEnumerator<Wait> Settings(Hand hand) => Box(hand, UIKey.UI_Setting);

    [Place]
    static IEnumerator<Wait> Silence(Hand hand)
    {
        yield return hand.Run(Settings(hand));
        // Relies on the order of the buttons in the settings box: the first two found are pressed,
        // and a new one ahead of them would change the picture.
        foreach (var button in World.Find<SettingPanel>()!.Node.GetAllBelow<Button>().Take(2))
            yield return hand.Click(button);
        yield return Wait.Seconds(0.3f);
    }

    [Place]
    static IEnumerator<Wait> Consent(Hand hand) => Box(hand, UIKey.UI_PriAddAgree);

    [Place]
    static IEnumerator<Wait> DiskFull(Hand hand) => Warning(hand, "ui_disk_full");

    [Place]
    static IEnumerator<Wait> SaveLost(Hand hand) => Warning(hand, "ui_save_lost");

    [Place]
    static IEnumerator<Wait> SaveNewer(Hand hand) => Warning(hand, "ui_save_newer");

    [Place]
    static IEnumerator<Wait> SavePartly(Hand hand) => Warning(hand, "ui_save_partly");

    [Place]
    static IEnumerator<Wait> SaveShut(Hand hand) => Ask(hand, canGoWithout: false);

    [Place]
    static IEnumerator<Wait> SaveStillShut(Hand hand) => Ask(hand, canGoWithout: true);

    /// <summary>
    /// Both places ask with the same text, and only canGoWithout tells them apart.
    /// </summary>
    static IEnumerator<Wait> Ask(Hand hand, bool canGoWithout)
    {
        yield return hand.Run(Home(hand));
        StorageWarning.Ask("ui_save_shut", canGoWithout);
        yield return Wait.Seconds(0.5f);
    }

    static IEnumerator<Wait> Warning(Hand hand, string text)
    {
        yield return hand.Run(Home(hand));
        StorageWarning.Tell(text);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> Quit(Hand hand) => Box(hand, UIKey.UI_Quit);

    [Place]
    static IEnumerator<Wait> StoreIsLoading(Hand hand) => Box(hand, UIKey.UI_Loading_Common);

    static IEnumerator<Wait> Box(Hand hand, string key)
    {
        yield return hand.Run(Home(hand));
        PlayerInfoManager.instance.CurSettingInfo.PrivateAddAgree = true;
        // Home may have opened boxes by itself. They are hidden first, so that the wanted one
        // stands alone. Consent works although the agreement is set just before, because Show is
        // given the box's key directly.
        foreach (var box in UIManager.Ins.UIRoot!.GetAllBelow<UIBase>())
            if (UIManager.Ins.BoxIsOpened(box.mUIKey))
                box.Hide(true);
        UIManager.Ins.Show(key);
        yield return Wait.Seconds(0.7f);
    }
}
