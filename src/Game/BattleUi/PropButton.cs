using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A prop below the field: its picture, and how many there are or that it can be bought.</summary>
public sealed class PropButton : Button
{
    const float width = 216, height = 190;

    public EPropType Slot;

    /// <summary>Asleep while the prop is locked.</summary>
    public Node Content = null!;

    public Node Lock = null!;

    /// <summary>Says from which level on it can be used; only the next one does.</summary>
    public Node NextMark = null!;

    public Label UnlockLevel = null!;

    /// <summary>In its lesson the prop costs nothing, and no number shows.</summary>
    public Node LessonMark = null!;

    public Node BuyMark = null!;
    public Label Count = null!;

    /// <summary>Shines while the prop is aimed.</summary>
    public Node SelectMark = null!;

    public Fader Fader = null!;

    public bool IsLocked => Lock.Active;

    public bool IsAimed => SelectMark.Active;

    /// <summary>The row of goods that it stands for.</summary>
    public ResVO? Goods => DataHelper.GetItemByType((ItemType)Slot);

    public bool CanUse => LessonMark.Active || Owned > 0;

    public int Owned => PlayerInfoManager.instance.CurPlayerInfo.PropNums[(int)Slot];

    /// <param name="name">Lessons find it by this.</param>
    public static PropButton Build(EPropType slot, string name, string icon)
    {
        var button = new PropButton { Slot = slot };
        button.Count = Text(44, 60, Tone.Green.Letters);
        button.LessonMark = Plate("Ui/button_small_green", 140, 66).With(Words("ui_battle_free", 38, 116, Tone.Green.Letters).At(Align.Center, 0, 4));
        button.BuyMark = Picture("Ui/icon_plus", 74);
        var rays = Picture("Sparks/rays", 330);
        rays.Color = Tone.Yellow.Light;
        rays.Node.Add(new Animator(new Animation("turn", 6).Turn("", Ease.Linear, (0, 0), (6, 360)).Loop()));
        button.SelectMark = rays.Hidden();
        var picture = new Image(Assets.Get<Sprite>(ConstValue.UIPropIconPath + icon)) { TakesPointer = false, KeepsAspect = true };
        button.Content = new RectNode("Content", width, height).With(
            Plate("Ui/button_purple", width, height),
            picture.Framed(136, 128).At(Align.Center, 0, 12),
            Badge(Picture("Ui/icon_badge_green", 74).With(button.Count.At(Align.Center, 0, 2))),
            Badge(button.LessonMark),
            Badge(button.BuyMark));
        // An empty place in the bar, where one can see what will stand there.
        var shape = new Image(picture.Sprite) { TakesPointer = false, KeepsAspect = true, IsGrey = true, Color = Color.White.WithAlpha(0.4f) };
        button.UnlockLevel = Text(40, 150);
        button.Lock = new RectNode("Lock", width, height).With(
            Plate("Ui/panel_dark", width - 12, height - 16), shape.Framed(124, 116).At(Align.Center, 0, 4),
            button.NextMark = Plate("Ui/counter_pill", 150, 58).With(button.UnlockLevel.At(Align.Center, 0, 2)).At(Align.Lower, 0, -4)).Hidden();
        return button.Framed(width, height, new TouchArea(), button.Fader = new Fader()).Named(name).With(button.SelectMark, button.Content, button.Lock);
    }

    static Node Badge(Node badge) => badge.At(Align.LowerRight, 12, -8);

    /// <param name="next">The level that unlocks the next prop.</param>
    public void ShowLock(int level, int next)
    {
        Lock.Active = level < Goods?.unlockValue;
        NextMark.Active = Goods?.unlockValue == next;
        UnlockLevel.Text = LanUtil.getValue("ui_level_short", next);
        Content.Active = !Lock.Active;
    }

    public void ShowCount(bool isLesson)
    {
        var count = isLesson || Owned <= 0 ? "" : Owned.ToString();
        if (Count.Text != count && Count.IsActive)
            Jump(Count.Node.Parent!);
        Count.Text = count;
        Count.Node.Parent!.Active = count != "";
        LessonMark.Active = isLesson;
        BuyMark.Active = !isLesson && Owned <= 0;
    }

    /// <param name="aimed">The prop that the player aims; none when they aim the balls.</param>
    public void ShowAim(PropButton? aimed)
    {
        SelectMark.Active = aimed == this;
        Fader.IsInteractable = aimed is null || aimed == this;
        Fader.Alpha = Fader.IsInteractable ? 1 : 0.5f;
    }

    static void Jump(Node badge)
    {
        badge.Zoom = 1;
        badge.ScaleTo(1.35f, 0.09f).Loop(2, thereAndBack: true);
    }
}
