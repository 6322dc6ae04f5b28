namespace BrickVolley.Pictures;

static class ShellPlaces
{
    [Place]
    static IEnumerator<Wait> Splash(Hand hand)
    {
        GameStart.Open(new ProgramSettings());
        yield return Wait.Seconds(0.9f);
    }

    [Place]
    static IEnumerator<Wait> Home(Hand hand)
    {
        if (GameStart.instance is null)
            GameStart.Open(new ProgramSettings());
        yield return Wait.Until(() => UIManager.Ins.curUI == UIKey.UI_Main && World.Find("GameLoading") is null);
        yield return Wait.Seconds(0.5f);
    }

    [Place]
    static IEnumerator<Wait> ChangeOfScene(Hand hand)
    {
        yield return hand.Run(Home(hand));
        yield return hand.Click(World.Find("btn_enterGame")!);
        yield return Wait.Until(() => World.Find<LoadingPanel>() is not null);
        yield return Wait.Seconds(0.3f);
    }
}
