namespace BrickVolley;

/// <summary>Each win puts something into the piggy bank, once there is one.</summary>
public sealed partial class GameWinPanel
{
    /// <summary>How long the stars that find no room take, by their number; first when all do.</summary>
    static readonly float[] onlyFullTimes = [3.967f, 2.283f, 3.4f, 3.967f];
    static readonly float[] thenFullTimes = [1.6f, 3.133f, 4.25f, 0];

    /// <summary>What the bank held before this win.</summary>
    int _pbDiamond;

    /// <summary>Stars that fit into the bank, and those that find it full.</summary>
    int _getIndex, _fullIndex;

    public Node obj_pig = null!;
    public Label txt_pbdiamond = null!;
    public Label txt_pbdiamondPercent = null!;
    public Node obj_pbFull = null!;
    public Node[] obj_pigs = [];

    /// <summary>Knows "get", "full" and "afull", each with a number of stars.</summary>
    public Animator pigBankAnimator = null!;

    static int PigBankSize => PlayerInfoHelper.Instance.GetPigbankMaxDiamondByLv();

    void AddPigBankDiamond()
    {
        if (Player.PigBankLv <= 0)
            return;
        var gain = DataHelper.GetPigBankGold(IsHard ? 2 : 1, Player.PigBankLv, _star, out var one, out var two, out _);
        GetPigAniData(gain, one, two);
        _pbDiamond = Player.PigBankDiamond;
        txt_pbdiamondPercent.Text = $"{_pbDiamond}/{PigBankSize}";
        Player.PigBankDiamond = Math.Min(PigBankSize, _pbDiamond + gain);
        obj_pbFull.Active = Player.PigBankDiamond >= PigBankSize;
        txt_pbdiamond.Node.Parent!.Active = !obj_pbFull.Active;
        txt_pbdiamond.Text = gain.ToString();
        for (var i = 0; i < obj_pigs.Length; i++)
            obj_pigs[i].Active = i == Player.PigBankLv - 1;
    }

    void GetPigAniData(int gain, int one, int two)
    {
        _getIndex = _star;
        var room = PigBankSize - Player.PigBankDiamond;
        if (gain > room)
            _getIndex = room <= 0 ? 0 : one >= room ? 1 : two >= room ? 2 : 3;
        _fullIndex = _star - _getIndex;
    }

    IEnumerator<Wait> ShowPig()
    {
        yield return Pause(1.3f);
        obj_normalwin.ScaleTo(1.1f, 0.07f).Then(() => obj_normalwin.ScaleTo(0, 0.15f).Then(() => obj_normalwin.Active = false));
        yield return Pause(0.15f);
        obj_pig.Active = true;
        Log.Debug($"_getIndex:{_getIndex} _fullIndex{_fullIndex}");
        if (_getIndex <= 0)
        {
            pigBankAnimator.SetTrigger("afull" + _fullIndex);
            yield return Pause(onlyFullTimes[_fullIndex]);
        }
        else
        {
            pigBankAnimator.SetTrigger("get" + _getIndex);
            if (_fullIndex > 0)
                pigBankAnimator.SetTrigger("full" + _fullIndex);
            yield return Pause(beforeDrops);
            for (var drop = 1; drop <= _getIndex; drop++)
            {
                yield return Pause(eachDrop);
                if (!isHurried)
                    GameSoundManager.instance.playSound("sound_star_appear");
                ShowSaved(_pbDiamond + (Player.PigBankDiamond - _pbDiamond) * drop / _getIndex);
            }
            yield return Pause(thenFullTimes[Math.Max(0, _fullIndex)]);
        }
        refreshPb();
        toMainMenu();
    }

    void ShowSaved(int diamonds) => txt_pbdiamondPercent.Text = $"{diamonds}/{PigBankSize}";

    /// <summary>Once a day a full bank may ask to be opened.</summary>
    void refreshPb()
    {
        ShowSaved(Player.PigBankDiamond);
        if (Player.PigBankDiamond != PigBankSize || Player.ShowFull.num != 0)
            return;
        GlobalValue.needOpenPbBox = true;
        Player.ShowFull.num = 1;
    }
}
