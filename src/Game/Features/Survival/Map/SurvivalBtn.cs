/*
 * Draws one level as a stone with four prepared looks, of which one is active at a time. Build
 * makes the looks once; the strip calls the first SetData at each refresh, which lets the second
 * store the level's numbers and pick the look from the player's progress, then shifts the number
 * to make room for the rabbit. A press reads whatever SetData stored last, so the same stone can
 * serve another level without being rebuilt.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A level on the map of the new survival mode.</summary>
public sealed class SurvivalBtn : Component
{
    public int levelNumber, unlocklevel;
    public Action<int, int>? clickCallAct;

    public Button m_btn = null!;
    public Label m_levelTxt = null!;
    public Image Check = null!;

    /// <summary>Where it lies on the way.</summary>
    public RectNode Stand = null!;

    // What it is; one of them shows
    public Node m_haveFinishedRootObj = null!, m_currentLevelRootObj = null!, m_lockedLevelRootObj = null!, m_futureLevelRootObj = null!;

    /// <summary>
    /// The caller must place Stand, not the button's own node: OnTrail sits on Stand and moves,
    /// zooms and fades its first child, which is the button.
    /// </summary>
    internal static SurvivalBtn Build(TrailLandscape land)
    {
        var level = new SurvivalBtn { m_btn = new Button(), m_levelTxt = Text(62, 130), Check = Picture("Ui/icon_badge_check", 62) };
        level.m_haveFinishedRootObj = Frame(200, 120, Picture("Survival/trail_stone_done"), level.Check.At(Align.Center, 74, 30));
        var glow = Picture("Sparks/glow", 380);
        glow.Color = Tone.Yellow.Light.WithAlpha(0.7f);
        var stone = Picture("Survival/trail_stone_current");
        // The pulse ends at the 1.12 it began with, so the loop doesn't jump.
        stone.Node.Add(new Animator(new Animation("call", 1.6f).Zoom("", Ease.InOutSine, (0, 1.12f), (0.8f, 1.2f), (1.6f, 1.12f)).Loop()));
        level.m_currentLevelRootObj = Frame(200, 120, glow, stone);
        level.m_lockedLevelRootObj = Frame(200, 120, Picture("Survival/trail_stone_locked"), Picture("Ui/icon_lock", 92).At(Align.Center, 0, 16));
        level.m_futureLevelRootObj = Frame(200, 120, Picture("Survival/trail_stone_locked"));
        level.Stand = new RectNode("Stand", 0, 0, new OnTrail(land)).With(level.Framed(260, 190, level.m_btn, new TouchArea(), new Fader()).With(
            level.m_haveFinishedRootObj, level.m_currentLevelRootObj, level.m_lockedLevelRootObj, level.m_futureLevelRootObj, level.m_levelTxt.At(Align.Center, 0, 4)));
        return level;
    }

    internal void SetData(SurvivalSingleItemData entry, Action<int, int> action, bool hasRabbit)
    {
        SetData(entry.levelNumber, entry.unlockNumber, action);
        // On the rim, before its feet.
        m_levelTxt.RectNode.AnchoredPosition = new(0, hasRabbit ? -38 : 4);
        // The badge is a child of the finished look, so this matters for levels already won.
        Check.Node.Active = !hasRabbit;
        m_btn.Clicked = OnBtnClick;
    }

    internal void SetData(int level, int unlockLevel, Action<int, int> action)
    {
        (levelNumber, unlocklevel, clickCallAct) = (level, unlockLevel, action);
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        // The order of the tests decides: a level still closed by the main road looks locked
        // whatever the survival progress. Otherwise, with CurSurvivalLevelNum at 7, level 8 is a
        // future one, 7 the current one and 6 finished.
        var look = player.CurrentLevelNum < unlockLevel ? m_lockedLevelRootObj
            : level > player.CurSurvivalLevelNum ? m_futureLevelRootObj
            : level == player.CurSurvivalLevelNum ? m_currentLevelRootObj
            : m_haveFinishedRootObj;
        foreach (var root in new[] { m_haveFinishedRootObj, m_currentLevelRootObj, m_lockedLevelRootObj, m_futureLevelRootObj })
            root.Active = root == look;
        m_levelTxt.Text = look == m_lockedLevelRootObj ? "" : level.ToString();
    }

    /// <summary>
    /// Without a callback a press still makes its sound.
    /// </summary>
    void OnBtnClick()
    {
        GameSoundManager.instance.playSound("button");
        clickCallAct?.Invoke(levelNumber, unlocklevel);
    }
}
