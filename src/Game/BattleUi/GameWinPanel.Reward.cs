/*
 * Handles the diamonds of a win, from the amount shown to the way out. A finished video reaches
 * OnAdCallBack, which pays WinReward once more and raises goldNum; ClosePanel then claims the
 * result once and for all. If any part has a scene, the diamonds fly and Leave plays the scenes in
 * turn before toMainMenu; otherwise toMainMenu follows at once.
 */
using static BrickVolley.G_battle_win_scene_g_act;

namespace BrickVolley;

public sealed partial class GameWinPanel
{
    const EAdType _eAdType = EAdType.EAdType_DoubleReward;

    /// <summary>In which the diamonds fly.</summary>
    const float beforeScenes = 1.3f;

    /// <summary>What the result brings, without the diamonds that bricks gave.</summary>
    int goldNum;

    /// <summary>The heading.</summary>
    public Label txt_reward = null!;

    /// <summary>The amount.</summary>
    public Label txt_Reward = null!;

    /// <summary>Makes the amount jump at the trigger "active".</summary>
    public Animator obj_doublefx = null!;

    /// <summary>
    /// A video raises only goldNum: with a reward of 20 and 5 from bricks, Total goes from 25 to
    /// 45, not to 50.
    /// </summary>
    int Total => goldNum + Battle.AddGoldWithBrick;

    void refreshReward() => txt_Reward.Text = Battle.AddGoldWithBrick == 0
        ? goldNum.ToString()
        : $"{goldNum}  <color=#73FF00>+{Battle.AddGoldWithBrick}</color>";

    void OfferDouble(bool isOffered)
    {
        btn_double.Node.Active = isOffered;
        btn_ok.Node.LocalPosition = btn_ok.Node.LocalPosition with { X = isOffered ? besideDouble : 0 };
    }

    void OnClickAdNormal()
    {
        Report(_click_rv);
        GameSoundManager.instance.playSound("button");
        SDKManager.Instance.ShowRewardVideo(VideoPlace.Win, _eAdType);
    }

    void OnAdCallBack(EventArgsBase? args)
    {
        if (args is not TEventArgs<EAdType> { Data: _eAdType } || isClaimed)
            return;
        // From its place of rest: the video may have come while the screen still opened.
        mAni.Play("rest");
        // Stops the pulse of the button that now goes. Refresh switches the animator on again for
        // the next win.
        mAni.Enabled = false;
        OfferDouble(false);
        goldNum += Battle.WinReward;
        PlayerInfoHelper.Instance.Reward([ConstantConfig.COIN_ID, Battle.WinReward], G_get_scene._pass_level, RewardUIType.None);
        refreshReward();
        obj_doublefx.SetTrigger("active");
    }

    void ClosePanel()
    {
        if (isClaimed)
            return;
        // Set before the flight starts, because Diamonds.Owned holds Total back until then.
        isClaimed = true;
        btn_ok.IsInteractable = btn_double.IsInteractable = btn_close.IsInteractable = false;
        GameSoundManager.instance.playSound("button");
        GameSoundManager.instance.playSound("sound_main_reward");
        // The list is built once on purpose: a lazy query would call PlayScene again each time it
        // is read. A part answers null if it has no scene.
        var scenes = Parts.Select(static part => (Part: part, Steps: part.PlayScene())).Where(static scene => scene.Steps is not null).ToList();
        if (scenes.Count == 0)
        {
            toMainMenu();
            return;
        }
        Buttons.ScaleTo(0, 0.15f).With(Ease.InBack);
        Fly([ConstantConfig.COIN_ID, Total]);
        Run(Leave(scenes));
    }

    /// <summary>Through the scenes of those parts that have one.</summary>
    IEnumerator<Wait> Leave(List<(WinPart Part, IEnumerator<Wait>? Steps)> scenes)
    {
        yield return Wait.Seconds(beforeScenes);
        obj_normalwin.ScaleTo(1.1f, 0.07f).Then(() => obj_normalwin.ScaleTo(0, 0.15f).Then(() => obj_normalwin.Active = false));
        // Shorter than the 0.22 seconds the box takes to swell and vanish, so the first scene
        // comes in while it still shrinks.
        yield return Wait.Seconds(0.15f);
        Node? last = null;
        foreach (var (part, steps) in scenes)
        {
            if (last is not null)
                last.Active = false;
            last = part.Scene!;
            last.Active = true;
            yield return part.Run(steps!);
        }
        toMainMenu();
    }

    /// <summary>
    /// The list has the form that ClosePanel also passes to Fly: an id, then its amount.
    /// </summary>
    void ShowGetSomething(EventArgsBase? args)
    {
        if (args is TEventArgs<List<int>> rewards)
            Fly(rewards.Data);
    }

    /// <summary>What the player owns already flies into the counters above.</summary>
    void Fly(List<int> rewards)
    {
        Strips.ScaleTo(0, 0.15f).With(Ease.InBack);
        Rewards.ShowGetSomething(rewards);
    }
}
