namespace BrickVolley;

/// <summary>How to aim, on the first level.</summary>
public sealed partial class AimLineController
{
    public const string TutorialTipKey1 = "tutorial_text_operation_1";
    const string tutorialTipKey2 = "tutorial_text_operation_tips_1";

    /// <summary>Where the first shot of the first level should go.</summary>
    static readonly Rect goal = new(-0.62f, 0.784f, 0.058f, 0.043f);

    public WorldText TipText = null!;

    /// <summary>Stays until the first shot.</summary>
    public WorldText TipTextWithAlpha = null!;

    public OZKOsselPlayer m_osselAni = null!;

    /// <summary>Marks the way to aim, until the player does.</summary>
    public Node aimGuide = null!;

    int shortTimeTouchCount;

    public bool IsInToturail { get; private set; }

    public void ShowTutorail(int LevelNumber, Vector2 startPos)
    {
        if (LevelManager.LevelTag != LevelMetrix.NORMAL_LEVEL)
            return;
        IsInToturail = LevelNumber == 1;
        TipText.Node.Active = TipTextWithAlpha.Node.Active = m_osselAni.Node.Active = aimGuide.Active = IsInToturail;
        if (!IsInToturail)
            return;
        TipText.Text = LanUtil.getValue(TutorialTipKey1);
        TipTextWithAlpha.Text = LanUtil.getValue(tutorialTipKey2);
        PlaceGuide(startPos);
        m_osselAni.Node.Position = startPos;
        m_osselAni.Play("XH1", loop: true);
    }

    /// <summary>The player presses something; called in each frame of it.</summary>
    public void HideTutorial()
    {
        Run(Leave());

        IEnumerator<Wait> Leave()
        {
            yield return Wait.Seconds(0.1f);
            if (!IsInToturail)
                yield break;
            IsInToturail = TipText.Node.Active = m_osselAni.Node.Active = false;
            shortTimeTouchCount++;
        }
    }

    /// <summary>The player has shot, so knows how.</summary>
    public void HideGuideHand() => aimGuide.Active = TipTextWithAlpha.Node.Active = false;

    void ShowGuide()
    {
        if (LevelManager.LevelTag != LevelMetrix.NORMAL_LEVEL || LevelManager.Instance.GetLevelNum() != 1)
            return;
        aimGuide.Active = BattleBase.Running is { mstep: 0 } && !goal.Contains(ShootDirection);
        PlaceGuide(startPos);
    }

    void PlaceGuide(Vector2 from) => aimGuide.Position = from + Vector2.Normalize(goal.Center) * 5.5f;
}
