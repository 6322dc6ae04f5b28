namespace BrickVolley;

public sealed partial class PlayerInfoManager
{
    /// <summary>Seconds that have gone into the next point.</summary>
    double mSptime;

    /// <summary>How many lives there were when the last one was paid.</summary>
    int spBeforePaying;

    bool mSpCheckLock = true;

    /// <summary>Holds stamina and the first logins of the day back until the clock can be trusted.</summary>
    public bool SpCheckLock
    {
        get => mSpCheckLock;
        set
        {
            mSpCheckLock = value;
            if (value)
                return;
            FollowClock();
            amendSp();
        }
    }

    public double GetNextSpTime() => mSptime;

    public void AddSp(int v) => SetSp(CurPlayerInfo.Sp + v);

    public void SetSp(int v, Action? func = null)
    {
        if (v < CurPlayerInfo.Sp)
            spBeforePaying = CurPlayerInfo.Sp;
        // New players start above the cap; paying one life must not cost them the rest.
        ChangeSp(Math.Min(v, Math.Max(CurPlayerInfo.SpMax, CurPlayerInfo.Sp)), func);
    }

    /// <summary>A won level costs nothing, above the cap neither, also where no life was paid.</summary>
    public void GiveSpBack()
    {
        var lives = CurPlayerInfo.Sp;
        ChangeSp(lives < Math.Max(CurPlayerInfo.SpMax, spBeforePaying) ? lives + 1 : lives);
    }

    void ChangeSp(int v, Action? func = null)
    {
        CurPlayerInfo.Sp = v;
        if (mSptime == 0)
            CurPlayerInfo.LastChangeSpTime = GameHelper.GetCurTimestamp();
        func?.Invoke();
        BaseDataChanged();
        SaveData();
    }

    public void SetUnlimitSpTime(double seconds)
    {
        CurPlayerInfo.UnlimitSpTime = Math.Max(GameHelper.GetCurTimestamp(), CurPlayerInfo.UnlimitSpTime) + seconds;
        CurPlayerInfo.UnlimitSpNumber = CurPlayerInfo.CountGift(ResId.EndlessPower, seconds);
        CurPlayerInfo.Sp = Math.Max(CurPlayerInfo.Sp, CurPlayerInfo.SpMax);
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

    /// <summary>By the calendar and not by frames: there are none while the machine sleeps.</summary>
    void RegenerateSp()
    {
        var now = GameHelper.GetCurTimestamp();
        var elapsed = now - CurPlayerInfo.LastChangeSpTime;
        // The count begins with the first life that is missing, also when the cap rises.
        if (CurPlayerInfo.Sp >= CurPlayerInfo.SpMax)
            (mSptime, CurPlayerInfo.LastChangeSpTime) = (0, now);
        else if (elapsed < 0 || elapsed >= GameSetting.mSpReversionTime)
            amendSp();
        else
            mSptime = elapsed;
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
        if (gain >= 1)
        {
            player.LastChangeSpTime += gain * GameSetting.mSpReversionTime;
            player.Sp += (int)gain;
            SaveDataToDisk(0.1f);
        }
        BaseDataChanged();
    }
}
