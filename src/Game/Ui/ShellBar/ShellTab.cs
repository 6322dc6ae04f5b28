namespace BrickVolley;

/// <summary>
/// A tab of the shell bar, on its picture. While its page is shown it is wider, and its icon rises to make room for a
/// label.
/// </summary>
public sealed class ShellTab : Button
{
    const string pictures = "Assets/Prefabs/Sprites/MainMenu/";
    const float selectedWidth = 296, selectedHeight = 368;
    const float width = 196, height = 354;

    /// <summary>The tabs' lower part lies below the screen, so that they can swing up.</summary>
    public const float Hidden = 164;

    const float iconHeight = Hidden + 92;
    const float moveTime = 0.36f;
    const float pressed = 0.88f;

    float raised, unit = 1, squeeze = 1;
    Tween? moving, squeezing;

    public RectNode Icon = null!;
    public Label Label = null!;

    /// <summary>The text of the label.</summary>
    public string Words = "";

    /// <summary>The pages that it stands for.</summary>
    public string[] Pages = [];

    public float Rise = 50;

    /// <summary>The icon's size while the tab is selected, and while it isn't.</summary>
    public float Zoom = 1, RestingZoom = 0.8f;

    // What the resource bar shows on the tab's page
    public bool showAddRevive = true, showTopBg = true, showTop = true, showAddDiamond = true;

    Image Picture => Node.Need<Image>();

    public void Select(bool isSelected, bool atOnce = false)
    {
        SetPicture(isSelected ? "btn_main_02" : "btn_main_01");
        var words = isSelected ? Words : "";
        Label.Node.Need<CLabel>().SetKeyValue(words, "");
        Label.Text = isSelected ? LanUtil.getValue(words) : "";
        moving?.Stop();
        var to = isSelected ? 1 : 0;
        if (atOnce)
            Raise(to);
        else
            moving = Tween.Run(raised, to, moveTime, Raise, this).With(Ease.OutBack);
    }

    /// <summary>Calls for attention until the player leaves the home page.</summary>
    public void Hint() => SetPicture("btn_main_hint");

    public void EndHint() => SetPicture("btn_main_01");

    /// <param name="unit">How much wider than the reference the view is.</param>
    public void Fit(float unit)
    {
        this.unit = unit;
        Raise(raised);
    }

    public override void OnPress(Pointer pointer) => Squeeze(pressed, 0.06f, Ease.OutQuad);

    public override void OnRelease(Pointer pointer) => Squeeze(1, 0.25f, Ease.OutBack);

    void Squeeze(float to, float time, Ease ease)
    {
        squeezing?.Stop();
        squeezing = Tween.Run(squeeze, to, time, value =>
        {
            squeeze = value;
            Raise(raised);
        }, this).With(ease);
    }

    void Raise(float to)
    {
        raised = to;
        RectNode.Size = new Vector2((width + (selectedWidth - width) * to) * unit, height + (selectedHeight - height) * to);
        Icon.AnchoredPosition = new Vector2(0, iconHeight + Rise * to);
        Icon.Zoom = (RestingZoom + (Zoom - RestingZoom) * to) * squeeze;
    }

    void SetPicture(string name) => SpriteHelper.SetImage(Picture, pictures + name + ".png", ConstValue.PublicUIKey, false);
}
