/*
 * Shows the rewards of CommonRewardControl as a grid of items under its title. Build makes the
 * screen with one demo item; Refresh copies that item for each pair of id and count, lets the
 * copies pop up in turn and fits the board to the rows. The control must therefore hold its title
 * and rewards before Refresh runs.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

[Box(UIKey.UI_CommonReward, address)]
public sealed class CommonRewardPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Reward/CommonRewardPanel.prefab";
    const float width = 960, margin = 130, rowHeight = 300, cellWidth = 280;
    const int perRow = 3;

    public RewardItem demoItem = null!;
    public RectNode tran_parent = null!;
    public RectNode Board = null!;
    public Label title = null!;
    public Button btn_close = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new CommonRewardPanel
            { demoItem = RewardItem.Build(UIKey.UI_CommonReward), btn_close = CloseButton(), title = Text(80, 640, Tone.Green.Letters) };
        panel.title.Arc = 12;
        panel.tran_parent = new RectNode("Items", width - 100, rowHeight,
            new GridLayout { CellSize = new(cellWidth, rowHeight), Columns = perRow, Align = Align.Center });
        var screen = Box(panel, BoxOrder.Gift, width, 700, Tone.Green, panel.title,
            panel.tran_parent.With(panel.demoItem).At(Align.Center, 0, -20), panel.btn_close.At(Align.UpperRight, 14, 130));
        // Only Box gives the grid its parent, so this can't be read earlier.
        panel.Board = (RectNode)panel.tran_parent.Parent!;
        return screen;
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = OnClickClose;
    }

    public override void Refresh()
    {
        var control = Control<CommonRewardControl>();
        title.Text = control.title;
        // The demo item stays, as the copies below are made from it. ToList takes a snapshot,
        // because destroying changes the children that are being walked.
        foreach (var old in tran_parent.Children.Where(item => item != demoItem.Node).ToList())
            old.Destroy();
        // The list must have an even length: pair[1] fails on a lone last id.
        foreach (var (number, pair) in control.rewards.Chunk(2).Index())
        {
            var item = demoItem.Node.Copy(tran_parent).Need<RewardItem>();
            item.SetRewardData(pair[0], pair[1], false);
            item.Node.Active = true;
            // Invisible until its turn; the third item starts after 0.4 seconds.
            item.Node.Zoom = 0;
            item.Node.ScaleTo(1, 0.35f).With(Ease.OutBack).After(0.2f + number * 0.1f);
        }
        var count = control.rewards.Count / 2;
        // Four items stand two by two instead of three and a lone one.
        var columns = count == 4 ? 2 : perRow;
        tran_parent.Need<GridLayout>().Columns = columns;
        // Rounded up, and at least one row so that an empty list still leaves a board: 5 items in
        // 3 columns make 2 rows, and a board 860 high.
        var rows = Math.Max(1, (count + columns - 1) / columns);
        tran_parent.Height = rows * rowHeight;
        Board.Height = tran_parent.Height + 2 * margin;
    }

    public override void Hide(bool isDestroy = false)
    {
        // A second call after the panel is gone must not send the event again.
        if (Node.IsDestroyed)
            return;
        base.Hide(isDestroy);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
    }

    void OnClickClose()
    {
        GameSoundManager.instance.playSound("button");
        // Only starts the closing animation; the panel isn't hidden here.
        Node.Need<Animator>().SetTrigger("disappear");
    }
}
