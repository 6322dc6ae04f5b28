using static BrickVolley.G_medal_race_rank_scene_g_act;

namespace BrickVolley;

/// <summary>How far gold medals have brought the player towards the three gifts of the medal rank.</summary>
public sealed partial class MedalRankSld : Component
{
    const float showTime = 1, showDelay = 1.1f;

    /// <summary>How large a gift still stands there once it was taken.</summary>
    const float takenSize = 0.7f;

    static readonly float[] _sldv = [0.3f, 0.3f, 0.4f];

    MedalRankControl _control = null!;
    int _index;
    float _tarf;
    bool waitsForClaim;

    public Slider sld_score = null!;
    public List<Button> btn_rewards = [];
    public List<OneShotBoxOfGift> rewards = [];

    /// <summary>Where the gifts stand.</summary>
    public List<RectNode> Places = [];

    /// <summary>Marks of the gifts that were taken.</summary>
    public List<Node> Gotted = [];

    /// <summary>The points that the gifts take, and those that the player has.</summary>
    public List<Label> txt_scores = [];

    public Label txt_gold = null!;

    /// <summary>Behind the gift that can be taken.</summary>
    public Image Rays = null!;

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    List<int> _score => _control.medalScore;

    /// <param name="index">Of the gift that can be taken now.</param>
    /// <param name="showani">The bar still stands where it was, and then fills.</param>
    public void Refresh(MedalRankControl control, int index, bool showani)
    {
        (_control, _index) = (control, index);
        for (var i = 0; i < _score.Count; i++)
        {
            var isTaken = Settings.MedalGotRewardScore >= _score[i];
            rewards[i].RefreshUI(DataHelper.GetResVO(control.medalReward[2 * i]));
            Gotted[i].Active = isTaken;
            Places[i].Zoom = isTaken ? takenSize : 1;
            txt_scores[i].Text = _score[i].ToString();
        }
        Rays.Node.Active = false;
        txt_gold.Text = Settings.GoldMedalScore.ToString();
        _tarf = Fill(Settings.GoldMedalScore);
        if (showani)
        {
            CallLater(nameof(ShowScore), showDelay);
            return;
        }
        sld_score.Value = _tarf;
        CallGift();
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < btn_rewards.Count; i++)
        {
            var index = i;
            btn_rewards[i].Clicked = () => OnClickReward(index);
        }
    }

    protected override void OnDisable()
    {
        CancelCalls();
        WaitForClaim(false);
    }

    void ShowScore()
    {
        Tween.Run(sld_score.Value, _tarf, showTime, value => sld_score.Value = value, sld_score).Then(CallGift);
    }

    /// <summary>The bar's parts stand for different numbers of points.</summary>
    float Fill(int points)
    {
        var (fill, before) = (0f, 0);
        for (var i = 0; i < _score.Count; i++)
        {
            if (points < _score[i])
                return fill + _sldv[i] * (points - before) / (_score[i] - before);
            fill += _sldv[i];
            before = _score[i];
        }
        return _score.Count > 0 ? 1 : 0;
    }

    void CallGift()
    {
        for (var i = 0; i < rewards.Count; i++)
            rewards[i].Node.Need<Animator>().SetTrigger(i == _index ? "active" : "rest");
        Rays.Node.Active = _index < rewards.Count;
        if (Rays.Node.Active)
            Rays.Node.Position = rewards[_index].Node.Position;
    }

    /// <summary>What a gift holds, and how many first tries it still takes.</summary>
    void OnClickReward(int gift)
    {
        AnalyticsCtrl.Instance.G_medal_race_rank_scene(_click_reward_info, _control.MyRank, Settings.MedalScore);
        GameSoundManager.instance.playSound("button");
        if (UIManager.Ins.GetNowUI() == UIKey.UI_GiftBox || DataHelper.GetResVO(_control.medalReward[2 * gift]) is not { resType: ResType.GiftBox } box)
            return;
        // None missing would offer the gift once more.
        var missing = _score[gift] - Settings.GoldMedalScore;
        var wins = gift == _index ? 0 : missing > 0 ? (missing + GameSetting.mMedalGold - 1) / GameSetting.mMedalGold : -1;
        UIManager.Ins.Control<GiftBoxControl>(UIKey.UI_GiftBox).SetData(box, wins, showCanGetInfo: true);
        GlobalValue.giftBoxScene = G_get_scene._active_medals;
        WaitForClaim(gift == _index);
        UIManager.Ins.Show(UIKey.UI_GiftBox);
    }

    void WaitForClaim(bool waits)
    {
        if (waits == waitsForClaim)
            return;
        waitsForClaim = waits;
        if (waits)
            EventManager.Instance.RegistEvent(OZKEvent.EventType.Game_ClaimGiftBox, OnClaimed);
        else
            EventManager.Instance.RemoveEvent(OZKEvent.EventType.Game_ClaimGiftBox, OnClaimed);
    }

    void OnClaimed(EventArgsBase? args)
    {
        WaitForClaim(false);
        _control.MarkTaken(_index);
    }
}
