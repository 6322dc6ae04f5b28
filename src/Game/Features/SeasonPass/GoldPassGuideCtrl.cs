namespace BrickVolley;

public enum GuideStep
{
    /// <summary>The way from the home screen to the star track.</summary>
    MenuEnter,

    /// <summary>The first reward there.</summary>
    ItemClick,

    End,
}

/// <summary>Leads a new player to the first reward of the season, once.</summary>
public sealed class GoldPassGuideCtrl : Singleton<GoldPassGuideCtrl>
{
    const int lastLevel = 4;

    Action? whenDone;

    GoldPassGuideCtrl() { }

    public bool KeepGuide { get; private set; }

    public GuideStep currentGuideIndex { get; private set; }

    /// <summary>What the player should touch.</summary>
    public RectNode? m_targetRect { get; private set; }

    /// <summary>Its click ends the step; without one, letting go over the target does.</summary>
    public Button? m_targetButton { get; private set; }

    /// <summary>Stands still meanwhile.</summary>
    public ScrollArea? m_sr { get; private set; }

    /// <summary>The player has followed to the star track.</summary>
    public bool WantsReward => KeepGuide && currentGuideIndex == GuideStep.ItemClick && Player.CurrentLevelNum <= lastLevel + 1;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    /// <summary>Who is past the first levels needs no guide.</summary>
    public void CheckIgnore() => Player.HaveGuideGoldPass |= Player.CurrentLevelNum > lastLevel;

    /// <summary>True when the tutorial begins with this call.</summary>
    public bool CheckStart()
    {
        if (Player.HaveGuideGoldPass || World.Find("btnGetReward") is not RectNode { IsActive: true } button)
            return false;
        Player.HaveGuideGoldPass = KeepGuide = true;
        currentGuideIndex = GuideStep.MenuEnter;
        (m_targetRect, m_targetButton, m_sr) = (button, null, null);
        return true;
    }

    /// <summary>Shows the step that is due.</summary>
    public void GOGuide()
    {
        if (KeepGuide && m_targetRect.Alive() && currentGuideIndex != GuideStep.End)
            UIManager.Ins.Show(UIKey.UI_Gold_Guide);
    }

    /// <param name="then">Called when the player has taken the reward.</param>
    public void ShowReward(RewardCloud reward, ScrollArea list, Action then)
    {
        (m_targetRect, m_targetButton, m_sr, whenDone) = (reward.place, reward.btn, list, then);
        GOGuide();
    }

    public void StepDone()
    {
        (m_targetRect, m_targetButton, m_sr) = (null, null, null);
        if (currentGuideIndex++ != GuideStep.ItemClick)
            return;
        KeepGuide = false;
        whenDone?.Invoke();
        whenDone = null;
    }
}
