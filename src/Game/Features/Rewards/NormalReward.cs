/*
 * Shows a copy of demoItem for each pair of id and count. Refresh removes the old copies first.
 * Several things may be closed at once, while a single known one runs doAddNum, which brings in
 * Total, adds to it and only then sets canClose and shows the tip.
 */
namespace BrickVolley;

/// <summary>A list of rewards. A single one is counted up to what the player has now.</summary>
public sealed class NormalReward : Component
{
    /// <summary>
    /// Both are counted from the start of doAddNum, so the second wait lasts only 0.6 s.
    /// </summary>
    const float beforeTotal = 1, beforeCount = 1.6f;

    readonly List<RewardItem> shown = [];

    /// <summary>Nothing is left to wait for.</summary>
    public bool canClose { get; private set; }

    public RewardItem demoItem = null!;
    public Node Items = null!;
    public Label txt_title = null!;
    public RewardTotal Total = null!;
    public Node txt_Tip = null!;

    public void Refresh(List<int> list)
    {
        Clear();
        // An odd last entry is skipped, which is why a list of 3 also counts as single below.
        for (var pair = 0; pair + 1 < list.Count; pair += 2)
        {
            var item = demoItem.Node.Copy(demoItem.Node.Parent).Need<RewardItem>();
            item.SetRewardData(list[pair], list[pair + 1], false);
            item.Node.Active = true;
            item.Node.Zoom = 0;
            // The items pop up one after another, at 0.1, 0.22 and 0.34 s, as shown grows.
            item.Node.ScaleTo(1, 0.35f).With(Ease.OutBack).After(0.1f + shown.Count * 0.12f);
            shown.Add(item);
        }
        txt_title.Node.Parent!.Active = txt_title.Text != "";
        var isSingle = list.Count is 2 or 3;
        // A single thing may show itself large.
        Items.Zoom = isSingle ? 1.7f : 1;
        canClose = txt_Tip.Active = !isSingle;
        Total.Node.Active = false;
        if (isSingle && DataHelper.GetResVO(list[0]) is { } resource)
            Run(doAddNum(resource, list[1]));
    }

    IEnumerator<Wait> doAddNum(ResVO resource, int count)
    {
        yield return Wait.Seconds(beforeTotal);
        Total.Node.Active = true;
        Total.ShowWithout(resource, count, GameHelper.FormatTimeHMS(0));
        yield return Wait.Seconds(beforeCount - beforeTotal);
        Total.Add();
        canClose = txt_Tip.Active = true;
    }

    protected override void OnDisable() => Clear();

    void Clear()
    {
        // Stops doAddNum as well, or it would go on to set canClose for a list that has been
        // replaced.
        StopRoutines();
        foreach (var item in shown)
            item.Node.Destroy();
        shown.Clear();
    }
}
