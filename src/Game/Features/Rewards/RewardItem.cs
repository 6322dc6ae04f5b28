/*
 * Makes and fills one cell of a reward list: an icon over a glow, sparks around it and the amount
 * below. Build returns a hidden template; NormalReward copies it, fills each copy through
 * SetRewardData and makes it active.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>One thing in a list of rewards: its icon and how much of it.</summary>
public sealed class RewardItem : Component
{
    /// <summary>The screen that its picture is loaded for.</summary>
    public string FromUI = "";

    public Image img_reward = null!;
    public Label txt_number = null!;
    public Node? fx;

    /// <summary>Hidden, to be copied.</summary>
    internal static RewardItem Build(string screen)
    {
        var glow = Picture("Sparks/glow", 330);
        glow.Color = Tone.Yellow.Light.WithAlpha(0.5f);
        var item = new RewardItem { FromUI = screen, img_reward = Blank(200, 200, keepsAspect: true), txt_number = Text(68, 280) };
        item.fx = new Particles
        {
            Sprites = [Art("Sparks/sparkle"), Art("Sparks/star")], Rate = 8, IsLooping = true, Radius = 110, Speed = (10, 40), Size = (18, 46), Sizes = [0, 1, 0],
            Life = (0.5f, 1), Colors = [Color.White], Palette = [Tone.Yellow.Light, Color.White],
        }.Framed(0, 0);
        // The glow and the icon's frame share the same offset of 30, so move them together.
        // Whoever copies the item has to activate the copy, since the template is hidden.
        return item.Framed(280, 300).With(glow.At(Align.Center, 0, 30),
            Frame(10, 10, item.img_reward).With(item.fx).At(Align.Center, 0, 30), item.txt_number.At(Align.Lower)).Hidden();
    }

    public void SetRewardData(int id, int count, bool showFx)
    {
        if (fx is not null)
            fx.Active = showFx;
        // The text depends on the id as well as the count, so don't write the bare count here.
        txt_number.Text = UIHelper.Instance.GetResShowTextByCount(id, count);
        ShopLook.ShowThing(img_reward, id, FromUI);
    }
}
