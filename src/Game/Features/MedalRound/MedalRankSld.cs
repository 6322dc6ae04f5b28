namespace BrickVolley;

/// <summary>How far gold medals have brought the player towards the three gifts of the medal rank.</summary>
public sealed class MedalRankSld : Component
{
    const float showTime = 1, showDelay = 1.1f;

    static readonly float[] _sldv = [0.3f, 0.3f, 0.4f];

    int _index;
    float _tarf;
    List<int> _score = [];

    public Slider sld_score = null!;
    public OneShotBoxOfGift[] rewards = [];

    /// <summary>Marks of the gifts that were taken.</summary>
    public Node[] Gotted = [];

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    /// <param name="reward">The gift that can be taken now, and its index.</param>
    /// <param name="showani">The bar still stands where it was, and then fills.</param>
    public void Refresh(MedalRankControl control, int[]? reward, int index, bool showani)
    {
        (_index, _score) = (index, control.medalScore);
        for (var i = 0; i < _score.Count; i++)
        {
            rewards[i].RefreshUI(DataHelper.GetResVO(control.medalReward[2 * i]), 1);
            Gotted[i].Active = Settings.MedalGotRewardScore >= _score[i];
            rewards[i].Node.Active = !Gotted[i].Active;
        }
        _tarf = Fill(Settings.GoldMedalScore);
        if (showani)
        {
            CallLater(nameof(ShowScore), showDelay);
            return;
        }
        sld_score.Value = _tarf;
        CallGift();
    }

    protected override void OnDisable() => CancelCalls();

    void ShowScore()
    {
        Tween.Run(sld_score.Value, _tarf, showTime, value => sld_score.Value = value, sld_score);
        CallGift();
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
        if (_index < Gotted.Length && !Gotted[_index].Active)
            rewards[_index].Get<Animator>()?.SetTrigger("active");
    }
}
