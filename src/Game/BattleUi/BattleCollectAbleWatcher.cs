/*
 * Keeps the target counters and the star bar in step with the battle, driven by two events.
 * BATTLE_COLLECT_REFRESH works out the numbers and the bar's value anew, and UI_ShowCollectFx
 * makes the slot of a collected thing flash. The field config remembers which level the slots are
 * dressed for, so that pictures are set when the level changes and not at every refresh.
 */
namespace BrickVolley;

/// <summary>What the level still asks for, and how far the score has filled the bar with its three stars.</summary>
public sealed partial class BattleCollectAbleWatcher : Component
{
    /// <summary>How much of the bar each star takes.</summary>
    static readonly float[] persents = [0.27f, 0.43f, 0.3f];

    /// <summary>The level whose targets are shown.</summary>
    LevelConfigStruct? config;

    /// <summary>Where the score is on the bar.</summary>
    float sldv;

    public Image[] img_targets = [];
    public Label[] txt = [];
    public Node[] targetComplete = [];

    /// <summary>On the slots; "active" when something has landed there.</summary>
    public Animator[] tarAnis = [];

    /// <summary>Not where there are no stars to win.</summary>
    public Slider? sld_starPercent;

    /// <summary>Pop up when they wake.</summary>
    public Node[] stars = [];

    static BattleManager Battle => BattleManager.Instance;

    protected override void OnCreate()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_ShowCollectFx, OnCollectFx);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.BATTLE_COLLECT_REFRESH, OnRefreshCollect);
    }

    /// <summary>
    /// Undoes what OnCreate registered. Otherwise the event manager would go on calling a destroyed
    /// component.
    /// </summary>
    protected override void OnDestroy()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_ShowCollectFx, OnCollectFx);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.BATTLE_COLLECT_REFRESH, OnRefreshCollect);
    }

    /// <summary>
    /// Makes the next refresh dress the slots anew, even for the same level. Until then OnCollectFx
    /// does nothing.
    /// </summary>
    protected override void OnDisable() => config = null;

    void OnRefreshCollect(EventArgsBase? args)
    {
        UpdateTheCotent();
        if (sld_starPercent is null)
            return;
        sld_starPercent.Value = sldv;
        // The marks add up to 0.27 and 0.7. The last star is compared with 1 itself, which
        // getsldPer sets exactly, because a sum of floats may just miss it.
        var mark = 0f;
        for (var i = 0; i < stars.Length; i++)
            stars[i].Active = sldv >= (i == 2 ? 1 : mark += persents[i]);
    }

    void UpdateTheCotent()
    {
        if (!LevelManager.Instance.Alive() || LevelManager.Instance.GetLevelConfig() is not { } level)
            return;
        for (var i = 0; i < img_targets.Length; i++)
        {
            // A level may have fewer targets than there are slots. The rest count as None and are
            // hidden.
            var type = i < level.TargetTypes.Length ? level.TargetTypes[i] : WinConditonType.None;
            if (config != level)
                ShowSlot(i, type);
            if (type != WinConditonType.None)
                ShowLeft(i, Battle.Missing(type, level.TargetNumbers[i]));
        }
        // Set after the loop, so that every slot is still compared with the level shown before.
        config = level;
        getsldPer();
    }

    void ShowSlot(int slot, WinConditonType type)
    {
        // The picture's parent is the whole slot, so number and check disappear along with it.
        img_targets[slot].Node.Parent!.Active = type != WinConditonType.None;
        img_targets[slot].Node.Tag = CollectTrail.CounterOf(type);
        if (type != WinConditonType.None)
            SpriteHelper.SetTargetImage(img_targets[slot], GameHelper.GetBrickImgPathByWinConditionType(type), 90);
    }

    void ShowLeft(int slot, int left)
    {
        var text = left > 0 ? left.ToString() : "";
        targetComplete[slot].Active = left <= 0;
        // An unchanged number stops here, so the bounce below marks a real change and not each
        // refresh.
        if (txt[slot].Text == text)
            return;
        txt[slot].Text = text;
        txt[slot].Node.Zoom = 1;
        txt[slot].Node.ScaleTo(1.25f, 0.07f).Loop(2, thereAndBack: true);
    }

    /// <summary>
    /// Fills the bar star by star, each stretch in proportion to its own score range. With
    /// thresholds 999, 1999 and 2999 and a score of 1500, the first star gives 0.27 and the second
    /// (1500 - 1000) / 1000 * 0.43 = 0.215, so sldv is 0.485. Past the last threshold it is 1.
    /// </summary>
    void getsldPer()
    {
        sldv = 0;
        var (score, before) = (Battle.score, 0);
        for (var i = 0; i < persents.Length; i++)
        {
            // A star takes more than its threshold.
            var next = Battle.ScoreStarList[i] + 1;
            if (score < next)
            {
                sldv += (score - before) / (float)(next - before) * persents[i];
                return;
            }
            sldv += persents[i];
            before = next;
        }
        sldv = 1;
    }

    void OnCollectFx(EventArgsBase? args)
    {
        if (config is null || args is not TEventArgs<WinConditonType> { Data: var type })
            return;
        // Goes on after a match, so two slots that ask for the same type both flash.
        for (var i = 0; i < tarAnis.Length && i < config.TargetTypes.Length; i++)
            if (config.TargetTypes[i] == type)
                tarAnis[i].SetTrigger("active");
    }
}
