using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Holds the game for a few seconds while a rewarded video is still loading, and starts it when it is there.</summary>
[Box(UIKey.UI_RewardAdMaskPanel, address)]
public sealed class RewardAdMaskPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Ads/RewardAdMaskPanel.prefab";

    const float waitTime = 5;
    const float checkInterval = 0.2f;

    /// <summary>From then on the player may give up.</summary>
    const float closeTime = 4;

    Button m_closeBtn = null!;
    Image video = null!;
    bool m_run;
    float m_timer;
    float m_checkTimer;

    [Template(address)]
    static Node Build()
    {
        var panel = new RewardAdMaskPanel();
        return PlainBox(panel, BoxOrder.Waiting, Frame(400, 400,
            panel.video = Picture("Ui/icon_video", 220),
            (panel.m_closeBtn = CloseButton()).At(Align.Lower, 0, -150)));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        m_closeBtn.Clicked += Close;
        video.Node.ScaleTo(1.15f, 0.5f).Loop(thereAndBack: true);
    }

    public override void Refresh()
    {
        m_closeBtn.Node.Active = false;
        m_run = true;
        m_timer = waitTime;
        m_checkTimer = checkInterval;
    }

    /// <summary>Counts frames as if each took a fixed step, so that a slow phone gets longer.</summary>
    protected override void OnFrame()
    {
        if (!m_run)
            return;
        m_timer -= Clock.FixedStep;
        if (m_timer < closeTime)
            m_closeBtn.Node.Active = true;
        if (m_timer < 0)
        {
            Close();
            return;
        }
        m_checkTimer -= Clock.FixedStep;
        if (m_checkTimer >= 0)
            return;
        m_checkTimer = checkInterval;
        if (!SDKManager.Instance.AdsMgr.IsRewardVideoReady())
            return;
        SDKManager.Instance.ShowRewardVideo(GlobalValue.rewardScene, GlobalValue.rewardType);
        Close();
    }

    void Close()
    {
        m_run = false;
        Hide(true);
    }
}
