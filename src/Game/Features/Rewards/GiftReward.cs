/*
 * Hands out the content of a gift box, one thing per tap. Refresh turns the given list into pairs
 * of id and count and resets the view. Each tap on btn_Continue then shows the pair at index,
 * starts an animation and locks the button until the delayed doaddnum unlocks it. When no pair is
 * left, the next tap dispatches UI_ToCloseRewardPanel with the pairs.
 */
namespace BrickVolley;

/// <summary>A gift box that the player opens thing by thing.</summary>
public sealed class GiftReward : Component
{
    const string boxPictures = "Assets/Prefabs/Sprites/GiftBox/";
    /// <summary>
    /// Seconds that the button stays locked. RewardPanel passes the same 2.4 and 1.6 to the "open"
    /// and "again" animations, so change them together.
    /// </summary>
    const float opening = 2.4f, next = 1.6f;

    List<int> mdataList = [];

    /// <summary>How many things are out already.</summary>
    int index;

    public Label txt_title = null!;
    public Label txt_name = null!;
    public Label txt_num = null!;
    public Label txt_goodCount = null!;
    public Label txt_tip = null!;
    public Image img_good = null!;
    public Image img_case = null!;
    public Image img_lid = null!;
    public RewardTotal Total = null!;
    public Button btn_Continue = null!;

    /// <summary>Knows "open" for the first thing and "again" for the others.</summary>
    public Animator giftani = null!;

    protected override void OnCreate() => btn_Continue.Clicked = OnClickContinue;

    protected override void OnDisable() => CancelCalls();

    /// <summary>
    /// Needs at least one entry, the box id. A gift of the day given as [box, 1, a, 50] leaves [a,
    /// 50] to hand out.
    /// </summary>
    public void Refresh(List<int> list)
    {
        // A doaddnum still pending from an earlier gift would unlock the button and swap the tip
        // of this one.
        CancelCalls();
        (index, mdataList) = (0, ContentOf(list));
        ShowItem(false);
        // The parent is the ribbon behind the title. The text is read here, so it has to be set
        // before Refresh.
        txt_title.Node.Parent!.Active = txt_title.Text != "";
        btn_Continue.IsInteractable = true;
        ShowLeft();
        ShowTip("reward_text_tap-to-open");
        if (DataHelper.GetGiftboxVO(list[0]) is not { } box)
            return;
        SpriteHelper.SetImageWithScale(img_case, boxPictures + box.body_resource, UIKey.UI_Reward, 1.3f);
        SpriteHelper.SetImageWithScale(img_lid, boxPictures + box.cover_resource, UIKey.UI_Reward, 1.3f);
    }

    /// <summary>A gift of the day comes with its content behind it, others have theirs in the table.</summary>
    internal static List<int> ContentOf(List<int> list) => ConstantConfig.DAILY_REWARD_GIFT_ID.Contains(list[0])
        ? list.GetRange(2, list.Count - 2)
        : [.. DataHelper.GetGiftboxVO(list[0])?.items ?? []];

    /// <summary>How much is still in the box.</summary>
    void ShowLeft()
    {
        var left = mdataList.Count / 2 - index;
        txt_goodCount.Text = left.ToString();
        txt_goodCount.Node.Parent!.Active = left > 0;
    }

    void ShowItem(bool isOut) =>
        txt_name.Node.Active = txt_num.Node.Active = img_good.Node.Active = Total.Node.Active = isOut;

    public void OnClickContinue()
    {
        // After the closing event the button stays locked until the next Refresh, so further taps
        // don't send it again.
        btn_Continue.IsInteractable = txt_tip.Node.Active = false;
        if (index >= mdataList.Count / 2)
        {
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToCloseRewardPanel, new TEventArgs<List<int>>(mdataList));
            return;
        }
        GameSoundManager.instance.playSound("sound_main_reward");
        giftani.SetTrigger(index == 0 ? "open" : "again");
        // Scheduled before the early return below, so the button unlocks even for an id that has
        // no resource.
        CallLater(nameof(doaddnum), index == 0 ? opening : next);
        // Thing 1, for example, is read from entries 2 and 3.
        var (id, count) = (mdataList[index * 2], mdataList[index * 2 + 1]);
        index++;
        ShowLeft();
        ShowItem(true);
        txt_num.Text = UIHelper.Instance.GetResShowTextByCount(id, count);
        if (DataHelper.GetResVO(id) is not { } resource)
            return;
        Total.ShowWithout(resource, count, "0");
        UIHelper.Instance.SetResImgByVO(img_good, resource, UIKey.UI_Reward, 1.8f);
        txt_name.Text = LanUtil.getValue(resource.name);
    }

    void doaddnum()
    {
        btn_Continue.IsInteractable = true;
        ShowTip("ui_item-received_text_tap-to-continue");
        Total.Add();
    }

    void ShowTip(string key)
    {
        txt_tip.Text = LanUtil.getValue(key);
        txt_tip.Node.Active = true;
    }
}
