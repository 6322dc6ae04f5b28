/*
 * Shows the language box, the waiting box and a page of texts in several languages. Choose changes
 * the language as a player would, by a click in the open box, while Read sets it directly through
 * Screens.Speak and shows the result on the Texts page.
 */
namespace BrickVolley.Pictures;

static class LanguagePlaces
{
    [Place]
    static IEnumerator<Wait> Languages(Hand hand)
    {
        yield return Scenes.Load("World");
        yield return Screens.Prepare();
        UIManager.Ins.Show(UIKey.UI_LANGUAGE);
        yield return Wait.Seconds(1);
    }

    /// <summary>Chosen with the pointer, with the box still open.</summary>
    [Place]
    static IEnumerator<Wait> LanguagesInThai(Hand hand) => Choose(hand, "th");

    [Place]
    static IEnumerator<Wait> LanguagesInJapanese(Hand hand) => Choose(hand, "ja");

    [Place]
    static IEnumerator<Wait> LanguagesInRussian(Hand hand) => Choose(hand, "ru");

    [Place]
    static IEnumerator<Wait> Waiting(Hand hand)
    {
        yield return Screens.Prepare();
        UIManager.Ins.Show(UIKey.UI_Waiting);
        yield return Wait.Seconds(1.1f);
    }

    [Place]
    static IEnumerator<Wait> TextsInEnglish(Hand hand) => Read("en");

    /// <summary>The page stays and follows.</summary>
    [Place]
    static IEnumerator<Wait> TextsInThai(Hand hand) => Read("th");

    [Place]
    static IEnumerator<Wait> TextsInJapanese(Hand hand) => Read("ja");

    [Place]
    static IEnumerator<Wait> TextsInRussian(Hand hand) => Read("ru");

    [Place]
    static IEnumerator<Wait> TextsInGerman(Hand hand) => Read("de");

    [Place]
    static IEnumerator<Wait> Tip(Hand hand)
    {
        yield return hand.Run(Read("fr"));
        // Read has to come first, as both tips hang on the Texts node it puts into the scene.
        UIManager.Ins.ShowUpTip(World.Find("Texts")!, LanUtil.getValue("tutorial_text_item_select_hammer"), new(0, 500));
        UIManager.Ins.ShowUpTip(World.Find("Texts")!, LanUtil.getValue("tutorial_brick_compass"));
        yield return Wait.Seconds(0.4f);
    }

    static IEnumerator<Wait> Read(string folder)
    {
        yield return Screens.Prepare();
        // An existing page is kept, so a second Read changes the language under the same page
        // instead of stacking another on it.
        if (World.Find("Texts") is null)
            World.Scene.Add(TextPage.Build());
        yield return Screens.Speak(folder);
        yield return Wait.Seconds(0.3f);
    }

    static IEnumerator<Wait> Choose(Hand hand, string folder)
    {
        if (World.Find<LanguagePanel>() is null)
            yield return hand.Run(Languages(hand));
        // The index in GameLanguage.All is used to pick the tag, so the panel must list its tags
        // in that same order. An unknown folder gives -1, which matches no tag.
        var number = GameLanguage.All.ToList().FindIndex(language => language.Folder == folder);
        yield return hand.Click(World.Find<LanguagePanel>()!.Node.GetAllBelow<LanguageTag>()[number]);
        yield return Wait.Seconds(0.5f);
    }
}
