using BrickVolley.Engine;

namespace BrickVolley.Pictures;

/// <summary>How battles end.</summary>
static class ResultPlaces
{
    [Place]
    static IEnumerator<Wait> Win1(Hand hand) => Win(hand, 1);

    [Place]
    static IEnumerator<Wait> Win2(Hand hand) => Win(hand, 2);

    [Place]
    static IEnumerator<Wait> Win3(Hand hand) => Win(hand, 3);

    [Place]
    static IEnumerator<Wait> WinHard(Hand hand) => Win(hand, 3, isHard: true);

    /// <summary>From the first star to the counters.</summary>
    [Place]
    static IEnumerator<Wait> WinFilm(Hand hand)
    {
        yield return hand.Run(Win(hand, 3, wait: 0.1f));
        yield return hand.Film("win", 22, 0.12f);
        World.Find<GameWinPanel>()!.OnClickOk();
        yield return hand.Film("claim", 20, 0.12f);
    }

    static IEnumerator<Wait> Win(Hand hand, int stars, bool isHard = false, float wait = 2.5f)
    {
        yield return hand.Run(Fight(isHard));
        BattleManager.Instance.ScoreStarList = [1000, 3000, 5000];
        BattleManager.Instance.score = stars * 2000 + 380;
        Show(GameWinPanel.Build()).Refresh();
        yield return Wait.Seconds(wait);
    }

    static IEnumerator<Wait> Fight(bool isHard)
    {
        var level = new LevelData
        {
            levelConfig = new()
            {
                Number = 12, Col = 10, Row = 13, InitBallCount = 50, IsHard = isHard,
                TargetTypes = [WinConditonType.AllBrick, WinConditonType.Balloon], TargetNumbers = [0, 8],
            },
            list = [.. Enumerable.Range(40, 50).Select(static cell => new CellUnitData { CellIndex = cell, HpValue = cell })],
        };
        yield return hand(BattlePlaces.Play(level));
        (PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum, PlayerInfoManager.instance.CurPlayerInfo.Diamond) = (13, 1240);

        static Routine hand(IEnumerator<Wait> steps) => TaskletController.DoTasklet(steps)!;
    }

    static T Show<T>(T panel) where T : Component
    {
        var screen = new RectNode("Results", new Canvas { Camera = UIManager.Ins.UICamera, SortingLayer = "UINormal" }).With(panel);
        return screen.Copy(UIManager.Ins.UIRoot).GetBelow<T>()!;
    }
}
