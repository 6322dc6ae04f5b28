/*
 * Fills in the steps of a battle that depend on the level's mode: scenery, counting of tries, the
 * page to open, the price of a retry and the celebration. The overrides choose by
 * LevelManager.LevelTag or IsSurvival and leave it to the base class when they run. Normal levels
 * are the default branch in some switches and a case of their own in others, so a new tag would
 * count and open like a normal level, but retry without a life and celebrate nothing.
 */
namespace BrickVolley;

/// <summary>How a level begins and ends, by its mode.</summary>
public sealed partial class BattleManager
{
    const int loadingStepBattle = 100;

    protected override void SetUpScene()
    {
        // Without a survival row the sprites stay as they are, but the nodes below still switch to
        // the survival set.
        if (IsSurvival && SurvivalRow is { chapter_id: var chapter })
        {
            SpriteHelper.SetSpriteRender(sr_BottomBg, string.Format(ConstValue.SurvivalBottomThemePath, chapter));
            SpriteHelper.SetSpriteRender(sr_TopBg, string.Format(ConstValue.SurvivalTopThemePath, chapter));
            SpriteHelper.SetSpriteRender(sr_CenterBg_Survival, string.Format(ConstValue.SurvivalCenterThemePath, chapter));
        }
        // So that it is painted while the level loads.
        if (!IsSurvival)
            ShowTheme();
        foreach (var node in SurvivalVisibles)
            node.Active = IsSurvival;
        foreach (var node in SurvivalInvisibles)
            node.Active = !IsSurvival;
    }

    protected override void CountTry()
    {
        switch (LevelManager.LevelTag)
        {
            case LevelMetrix.ONE_BALL_LEVEVEL:
                OneShot?.TakeTicket();
                break;
            case LevelMetrix.SURVIVAL:
                PlayerInfoManager.instance.AddSurivalLevelPlayTimes(LevelManager.LevelNumberToLoad);
                break;
            default:
                BrickVolley.NextLevel.CountTry();
                break;
        }
    }

    protected override void CountLentBall()
    {
        if (LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL)
            SantaBallFreeTryControl.CountTry();
    }

    protected override void EnterLevel()
    {
        if (!IsSurvival)
        {
            // Reads the player's and the level's number again, so a change since SetUpScene shows.
            ShowTheme();
            World.Find<PictureWink>()?.Remember();
        }
        switch (LevelManager.LevelTag)
        {
            case LevelMetrix.ONE_BALL_LEVEVEL:
                UIManager.Ins.Show(UIKey.UI_OneShotBattle);
                break;
            case LevelMetrix.SURVIVAL:
                refreshKeynum();
                UIManager.Ins.Show(UIKey.UI_SURIVAL_BATTLEPAGE);
                break;
            default:
                UIManager.Ins.Show(UIKey.UI_BattleTop);
                Player.AdReviveData.num = 0;
                // The flag is cleared right after the check, so later levels send no loading event
                // unless something sets it again.
                if (GlobalValue.isnew)
                    AnalyticsCtrl.Instance.G_loading_event(loadingStepBattle);
                GlobalValue.isnew = false;
                break;
        }
    }

    /// <summary>A retry of a normal level takes a life, as entering it does.</summary>
    protected override bool PayForRetry()
    {
        if (LevelManager.LevelTag != LevelMetrix.NORMAL_LEVEL)
        {
            LevelManager.Entry = LevelManager.Entry with { Way = G_level_way._replay };
            return true;
        }
        if (!BrickVolley.NextLevel.HasLife)
        {
            // The place of purchase and the type of box are set before the box is shown; false
            // then reports that the retry was not granted.
            GlobalValue.Purchase_scene = PurchasePlace.Retry;
            if (UIManager.Ins.GetUIControl(UIKey.UI_SpBox) is SpBoxControl box)
                box.BoxType = ESpBoxType.Normal;
            GlobalValue.isMainMenuOpenSpBox = false;
            UIManager.Ins.Show(UIKey.UI_SpBox);
            return false;
        }
        LevelManager.Entry = LevelManager.Entry with { Way = G_level_way._retry, IsFree = Player.IsUnlimitSp };
        return true;
    }

    protected override bool GivesStaminaBack => LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL;

    protected override string LevelType => LevelManager.LevelTag switch
    {
        LevelMetrix.NORMAL_LEVEL => G_level_type._continuous,
        LevelMetrix.ONE_BALL_LEVEVEL => G_level_type._g_one_shot,
        LevelMetrix.SURVIVAL => G_level_type._g_challenge_level,
        _ => "",
    };

    protected override IEnumerable<Wait> Celebrate() => LevelManager.LevelTag switch
    {
        LevelMetrix.NORMAL_LEVEL => base.Celebrate(),
        LevelMetrix.SURVIVAL => CelebrateSurvival(),
        _ => [],
    };

    /// <summary>
    /// An iterator: the event goes out when the sequence is first advanced, not when Celebrate
    /// returns it.
    /// </summary>
    IEnumerable<Wait> CelebrateSurvival()
    {
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SURVIVAL_WIN);
        yield return Wait.Seconds(1);
        ShowWinLogo();
    }

    /// <summary>The scenery of the player's part of the road.</summary>
    void ShowTheme()
    {
        // The first row whose zone lies above the player's level wins, so a zone is an exclusive
        // upper end and the rows must ascend: with zones 20 and 50, level 19 gets the first row
        // and level 20 the second. A missing config, or a level at or past the last zone, gives
        // theme 1.
        var theme = ConfigManager.Instance.Get<ThemeConfigConfig>()?.list.Find(row => row.themeLevelZone > Player.CurrentLevelNum)?.id ?? 1;
        SpriteHelper.SetSpriteRender(sr_BottomBg, string.Format(ConstValue.BattleBottomThemePath, theme));
        SpriteHelper.SetSpriteRender(sr_TopBg, string.Format(ConstValue.BattleTopThemePath, theme));
        sr_CenterBg.Node.GetAbove<FieldScenery>()?.Show(theme, LevelManager.LevelNumberToLoad);
    }
}
