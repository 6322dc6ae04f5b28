/*
 * Builds a scene whose start component sets up the player, effects, fonts, language and interface
 * step by step, then shows the main page. Pages supplies a template for each name in the page
 * list, under the same address that Steps hands to the UIManager, so both must keep using one
 * prefix. When a player is alive already, the set-up is skipped and the scene only shows the main
 * page.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley.Demo;

/// <summary>The shell bar over plain pages, with a player who owns a few things.</summary>
static class ShellScene
{
    /// <summary>Starts what the bar needs of the game, once, and opens the first page.</summary>
    sealed class Start : Component
    {
        protected override void OnStart() => Run(Steps());

        static IEnumerator<Wait> Steps()
        {
            if (!PlayerInfoManager.instance.Alive())
            {
                GlobalValue.gameLoading = true;
                ConfigManager.Instance.InitConfig();
                var manager = new PlayerInfoManager();
                World.Root.Add(new Node("Player", manager));
                // Each yielded run has to end before the next step begins. The level number and
                // diamonds are set after the save is loaded, so loading can't replace them.
                yield return manager.Run(manager.InitOrLoadSaveingFile());
                DataCenter.Ins.InitDatas();
                (manager.CurPlayerInfo.CurrentLevelNum, manager.CurPlayerInfo.Diamond) = (12, 1240);
                manager.SpCheckLock = false;
                yield return manager.Run(EffectDataBase.LoadEffect());
                yield return manager.Run(FontData.LoadFontDataList());
                yield return manager.Run(LanUtil.loadMuteLanFont());
                yield return manager.Run(LanUtil.setLanData());
                yield return manager.Run(UIManager.Ins.Init());
                foreach (var page in pages)
                    UIManager.Ins.Add(new UIData(page, address + page, UIType.Normal, showPublicUI: true, showMask: false));
            }
            UIManager.Ins.Show(UIKey.UI_Main);
        }
    }

    sealed class StandInPage : UIBase
    {
        protected override void OnCreate() => CanvasAdapter();

        public override void Refresh() { }
    }

    const string address = "Demo/";

    /// <summary>
    /// The place in this list chooses the pictures: Pages adds one to the index, so UI_Main takes
    /// scene1 and UI_SurvivalMapPanelA scene5. A page put in between shifts those behind it.
    /// </summary>
    static readonly string[] pages =
        [UIKey.UI_Main, UIKey.UI_Shop, UIKey.UI_BallBag, UIKey.UI_Events, UIKey.UI_SurvivalMapPanelA];

    [Template("Scenes/Shell")]
    static Node Build() => new("Shell", new Start(), new Camera());

    [TemplateList]
    static IEnumerable<Template> Pages() => pages.Select((page, index) => new Template(address + page, () => PageOf(page, index + 1)));

    static Node PageOf(string page, int scene)
    {
        var far = Picture($"Scenes/scene{scene}_far").At(Align.Upper, 0, -900);
        var near = Picture($"Scenes/scene{scene}_near").At(Align.Upper, 0, -1300);
        var content = Page(new StandInPage(), Plate($"Scenes/scene{scene}_sky", 100, 100).Filling(), far, near);
        if (page == UIKey.UI_Main)
            content[0].With(WideButton(Tone.Green, Text(70, 400, Tone.Green.Letters, "PLAY 12"), 500, 170).Named("btn_enterGame").At(Align.Lower, 0, 260));
        return content;
    }
}
