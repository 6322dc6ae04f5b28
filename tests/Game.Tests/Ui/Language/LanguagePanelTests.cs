/*
 * Opens the language panel, picks two languages in quick succession and checks that the last one
 * wins everywhere: in the title, the stored number, the marked tag and the texts.
 */
namespace BrickVolley.Tests.Ui;

public sealed class LanguagePanelTests : ScreenTest
{
    [Fact]
    public void AChoiceIsShownEverywhereAndKept()
    {
        var panel = Show<LanguagePanel>(UIKey.UI_LANGUAGE);
        var tags = panel.Node.GetAllBelow<LanguageTag>();
        var title = panel.Node.GetBelow<CLabel>()!.Get<Label>()!;
        Assert.Equal(GameLanguage.All.Count, tags.Count);
        Assert.Equal("LANGUAGE", title.PlainText);

        Click(tags[1]);
        // The next choice comes before the first one's texts are there.
        Click(tags[2]);
        // Lets the texts arrive, as they aren't there right after the click.
        Host.Step(5);

        Assert.Equal("SPRACHE", title.PlainText);
        Assert.Equal("15", File.ReadAllText(Path.Combine(Folder, "language.txt")));
        // Exactly one tag may carry the dark green name, so the first choice must have lost its
        // mark.
        Assert.Equal(tags[2], Assert.Single(tags, tag => tag.Node.GetAllBelow<Label>().Exists(name => name.Color == Tone.Green.Dark)));
        Assert.Equal("Sterne sammeln: 3", LanUtil.getValue("daily_challenge_text_monday", 3));

        Click(panel.Node.GetAllBelow<Button>()[^1]);
        Host.Run(0.5f);
        Assert.Null(World.Find<LanguagePanel>());
        SaveFile.Finish();
        Assert.True(File.Exists(Path.Combine(Folder, "playerInfo.dat")));
    }
}
