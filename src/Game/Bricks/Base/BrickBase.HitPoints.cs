namespace BrickVolley;

/// <summary>Hit points, the number that shows them, and the colour that follows them.</summary>
public sealed partial class BrickBase
{
    const int leastMaximum = 50;

    /// <summary>A level may multiply its hits for good players; with more than these, what surely kills would leave it standing.</summary>
    public void InitMaxHp(int v)
    {
        m_recordHp = MaxHp = hp = Math.Min(v, SureKill);
        ShowHp();
    }

    public void RecoverHp(int v)
    {
        hp += v;
        ShowHp();
    }

    public void RecoverHpTo(int v) => hp = v;

    /// <summary>Restored at once, shown after a while.</summary>
    public void RecoverHpToDelay(int v, float f)
    {
        if (Node.IsActive)
            Run(ShowLater());

        IEnumerator<Wait> ShowLater()
        {
            hp = v;
            yield return Wait.Seconds(f);
            ShowHp();
        }
    }

    public void SetWillReduceHp(int v) => willReduceHp = v;

    public void refreshTxt()
    {
        if (HPtxt is not null)
            HPtxt.Text = hp.ToString();
        if (PicNumber is not null)
            PicNumber.Number = hp;
    }

    /// <summary>All bricks of a group are measured by the strongest of them on the field.</summary>
    public void UpdateColor()
    {
        if (!ColorChange || isIce)
            return;
        if (BattleBase.Running?.GetMaxBloodTypeHp(BrickType) is { } most and not -1)
            MaxHp = Math.Max(most, leastMaximum);
        var share = MaxHp == 0 ? 1 : Math.Clamp((float)hp / MaxHp, 0, 1);
        var index = ColorSpriteList.FindIndex(entry => entry.ratio >= share);
        if (index < 0)
            return;
        curColorIndex = index;
        PicNumber?.ShowOn(index);
        if (Sp is not null)
            Sp.Sprite = ColorSpriteList[index].img;
    }

    void ShowHp()
    {
        refreshTxt();
        UpdateColor();
    }
}
