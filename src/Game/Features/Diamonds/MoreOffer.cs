namespace BrickVolley;

/// <summary>The last row of the diamond box: leads to everything that brings diamonds.</summary>
public sealed class MoreOffer : VerticalScrollRectItem
{
    public Button mbtn = null!;

    protected override void OnInit() => mbtn.Clicked = () =>
    {
        GameSoundManager.instance.playSound("button");
        Node.GetAbove<BuyDiamonBox>()!.ShowSubAll();
    };
}
