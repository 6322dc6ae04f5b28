namespace BrickVolley;

public sealed partial class PlayerInfoManager
{
    /// <summary>Seconds that have gone into the next point.</summary>
    double mSptime;

    bool mSpCheckLock = true;

    /// <summary>Holds stamina and the first logins of the day back until the clock can be trusted.</summary>
    public bool SpCheckLock
    {
        get => mSpCheckLock;
        set
        {
            mSpCheckLock = value;
            if (!value)
                amendSp();
        }
    }

    public double GetNextSpTime() => mSptime;

    public void AddSp(int v) => SetSp(CurPlayerInfo.Sp + v);

    public void SetSp(int v, Action? func = null)
    {
        // New players start above the cap; paying one life must not cost them the rest.
        CurPlayerInfo.Sp = Math.Min(v, Math.Max(CurPlayerInfo.SpMax, CurPlayerInfo.Sp));
        if (mSptime == 0)
            CurPlayerInfo.LastChangeSpTime = GameHelper.GetCurTimestamp();
        func?.Invoke();
        BaseDataChanged();
        SaveData();
    }

    public void SetUnlimitSpTime(double seconds)
    {
        CurPlayerInfo.UnlimitSpTime = Math.Max(GameHelper.GetCurTimestamp(), CurPlayerInfo.UnlimitSpTime) + seconds;
        CurPlayerInfo.Sp = CurPlayerInfo.SpMax;
        BaseDataChanged();
        SaveData();
    }

    public void AddSpMax(int v)
    {
        CurPlayerInfo.ChangeSpMax(v);
        SaveData();
    }

    public void ChangeSpMaxLimit(int v)
    {
        CurPlayerInfo.ChangeSpMaxLimit(v);
        SaveData();
    }

    void RegenerateSp()
    {
        mSptime = CurPlayerInfo.Sp < CurPlayerInfo.SpMax ? mSptime + Clock.Delta : 0;
        if (mSptime < GameSetting.mSpReversionTime)
            return;
        mSptime = 0;
        SetSp(CurPlayerInfo.Sp + 1);
    }

    /// <summary>Gives what the time away would have given.</summary>
    void amendSp()
    {
        if (CurPlayerInfo is not { } player)
            return;
        var now = GameHelper.GetCurTimestamp();
        var elapsed = (long)(now - player.LastChangeSpTime);
        var gain = Math.Min(player.Sp + elapsed / GameSetting.mSpReversionTime, player.SpMax) - player.Sp;
        if (player.Sp < 0)
        {
            player.Sp = 0;
            SaveDataToDisk(0.1f);
        }
        // Above the cap, or the clock was set back: the count starts over from now.
        if (gain < 0 || elapsed < 0)
        {
            player.LastChangeSpTime = now - mSptime;
            SaveDataToDisk(0.1f);
            return;
        }
        mSptime = elapsed % GameSetting.mSpReversionTime;
        if (gain >= 1 && mSptime >= 1)
            player.LastChangeSpTime += gain * GameSetting.mSpReversionTime;
        player.Sp += (int)gain;
        BaseDataChanged();
    }
}
