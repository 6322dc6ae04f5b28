/*
 * Fills the labels of the pass's benefits, wherever a box or shop section has placed them. The
 * owner creates the labels, hands them over through the fields and lays them out. While enabled,
 * the component listens for the removal of ads and writes everything anew, with amounts from the
 * star track's control.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>What the season pass brings, as things with their amounts.</summary>
public sealed class PassBenefits : Component
{
    public Label txt_gold = null!;
    public Label txt_unlimitsp = null!;
    public Label txt_revive = null!;
    public Label txt_harm = null!;
    public Label txt_clearline = null!;
    public Label txt_doubleball = null!;
    public Label txt_rock = null!;

    /// <summary>Shown while there are ads.</summary>
    public Node obj_removeAllAds = null!;

    /// <summary>Shown in its place afterwards.</summary>
    public Node? obj_unlimit;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    /// <summary>A thing with its amount below it.</summary>
    internal static Node Thing(string icon, float size, Label amount)
    {
        var image = Blank(size, size, keepsAspect: true);
        image.Sprite = Assets.Get<Sprite>($"{ConstValue.UIPropIconPath}{icon}.png");
        // For a size of 88, the frame is 132 wide and about 123 high, and the amount hangs about 5
        // below its lower edge.
        return Frame(size * 1.5f, size * 1.4f, image.At(Align.Upper), amount.At(Align.Lower, 0, -size * 0.06f));
    }

    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Data_RemoveAds, Refresh);
        // Amounts or ads may have changed while nothing was listening, so everything is written on
        // each enabling.
        Refresh();
    }

    protected override void OnDisable() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.Data_RemoveAds, Refresh);

    void Refresh(EventArgsBase? args = null)
    {
        var season = UIManager.Ins.Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA);
        // Init comes before the amounts are read from the control.
        season.Init();
        txt_gold.Text = $"x{season.goldNum}";
        // The stored number is divided by 60 to give hours: 120 shows as 2.
        txt_unlimitsp.Text = LanUtil.getValue("countdown_hours", season.unlimitSpNum / 60);
        txt_revive.Text = $"x{season.reviveNum}";
        txt_harm.Text = $"x{season.harmNum}";
        txt_clearline.Text = $"x{season.clearlineNum}";
        txt_doubleball.Text = $"x{season.doubleBallNum}";
        txt_rock.Text = $"x{season.rockNum}";
        obj_removeAllAds.Active = !Player.CloseAds;
        // Null where the owner has no replacement for the ads icon, as in the shop section.
        if (obj_unlimit is not null)
            obj_unlimit.Active = Player.CloseAds;
    }
}
