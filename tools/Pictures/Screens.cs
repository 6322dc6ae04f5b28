namespace BrickVolley.Pictures;

/// <summary>The game without its start: everything that screens stand on, ready at once.</summary>
static class Screens
{
    static bool isReady;

    /// <summary>Yield what this gives before the first screen is shown.</summary>
    internal static Routine Prepare() => TaskletController.DoTasklet(Steps())!;

    /// <summary>Changes the language as the player would, while screens are open.</summary>
    /// <param name="folder">Of the language's texts, as "th".</param>
    internal static Routine Speak(string folder) => TaskletController.DoTasklet(
        LanUtil.ChangeLanguage(GameLanguage.All.First(language => language.Folder == folder).Number))!;

    static IEnumerator<Wait> Steps()
    {
        if (isReady)
            yield break;
        isReady = true;
        ConfigManager.Instance.InitConfig();
        var player = new PlayerInfoManager();
        World.Root.Add(new Node("Player", player));
        foreach (var start in new[]
        {
            GameSetting.LoadGameSetting(), FontData.LoadFontDataList(), UIManager.Ins.Init(),
            player.InitOrLoadSaveingFile(), LanUtil.loadMuteLanFont(), LanUtil.setLanData(),
        })
            foreach (var step in start)
                yield return step;
    }
}
