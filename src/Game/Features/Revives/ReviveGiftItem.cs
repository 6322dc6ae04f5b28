/*
 * Shows one reward of a revive pack as a picture with its amount beside it; Build makes the empty
 * item and SetRewardData fills it.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>One of the things in a revive pack.</summary>
public sealed class ReviveGiftItem : Component
{
    public Image img_reward = null!;
    public Label txt_number = null!;

    internal static ReviveGiftItem Build()
    {
        var item = new ReviveGiftItem { img_reward = Blank(90, 90), txt_number = Text(44, 130) };
        return item.Framed(230, 104).With(Frame(100, 100, item.img_reward).At(Align.Left), item.txt_number.At(Align.Right));
    }

    /// <param name="pair">A resource id and a count.</param>
    public void SetRewardData(IReadOnlyList<int> pair)
    {
        // A list of any length but two leaves the picture and the number as they were.
        if (pair is not [var id, var count])
            return;
        UIHelper.Instance.SetResImgByID(img_reward, id, UIKey.UI_BattleTop, 0.8f);
        txt_number.Text = UIHelper.Instance.GetResShowTextByCount(id, count);
    }
}
