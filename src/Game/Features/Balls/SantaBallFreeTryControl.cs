namespace BrickVolley;

/// <summary>Each December Santa lends his ball for a level: once as a gift, then for a video, until the player sends him away.</summary>
[Controls(UIKey.UI_SantaBallFreeTry)]
public sealed class SantaBallFreeTryControl(string key) : IUIControl(key)
{
    /// <summary>After so many tries, or when the player has declined.</summary>
    internal const int LastTry = 4;

    const int december = 12, firstLevel = 10;

    /// <summary>Once in a run of the game is enough.</summary>
    static bool wasHere;

    /// <summary>His ball hasn't been shot yet.</summary>
    static bool isWaiting;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    public override void Init() { }

    public override void Release() { }

    internal static void Lend()
    {
        BattleBase.Running?.DoChangeBall(BallType.SantaBall);
        isWaiting = true;
    }

    /// <summary>The first volley has left.</summary>
    internal static void CountTry()
    {
        if (!isWaiting)
            return;
        isWaiting = false;
        Player.FreeTrySantaBall++;
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
    }

    /// <summary>When a level has just begun and nothing else is to be told. Who left before the first shot still has the ball.</summary>
    internal static void OfferWhenDue()
    {
        if (isWaiting && !LevelManager.IsTest)
        {
            Lend();
            return;
        }
        var today = GameHelper.GetNowLocalDateTime();
        if (Player.SantaYear != today.Year)
            (Player.SantaYear, Player.FreeTrySantaBall) = (today.Year, 0);
        if (wasHere || LevelManager.IsTest || today.Month != december || Player.FreeTrySantaBall >= LastTry || Player.CurrentLevelNum < firstLevel
            || UIManager.Ins.HasBox || PlayerInfoHelper.Instance.IsMyBallById(ResId.Ball(BallType.SantaBall)))
            return;
        wasHere = true;
        UIManager.Ins.Show(UIKey.UI_SantaBallFreeTry);
    }
}
