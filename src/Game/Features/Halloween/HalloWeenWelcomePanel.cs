/*
 * Greets the player when the collection begins, with a pumpkin that rises before the moon and the
 * time that is left. The countdown, the closing and the return to the home screen come from
 * HalloweenBox. Its one button is the close button, drawn as a wide confirmation, so its click is
 * reported as an OK before the base closes the box.
 */
using static BrickVolley.G_halloween_welcome_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Tells that pumpkins can be collected from now on.</summary>
[Box(UIKey.UI_HalloWeenWelcomePanel, address)]
public sealed class HalloWeenWelcomePanel : HalloweenBox
{
    const string address = "Assets/Prefabs/UI/HalloWeen/HalloWeenWelcomePanel.prefab";
    const float pumpkinSize = 400;

    [Template(address)]
    static Node Build()
    {
        var panel = new HalloWeenWelcomePanel { m_closeBtn = WideButton(Tone.Green, "event_race_ok", 556, 176), m_leftTimeTxt = Countdown.Text() };
        // The sky's clip reaches 200 above the window and stops 8 short of its bottom, so its
        // middle lies (200 + 8) / 2 = 104 higher than the window's. The 104 taken off the
        // pumpkin's height makes up for that.
        return Box(panel, BoxOrder.Main, 972, 1390, Tone.Purple, Words("event_halloween_title", 96, 700, Tone.Purple.Letters, upper: true),
            HalloweenLook.Night(panel.m_leftTimeTxt,
                new RectNode("Sky", new Clip()).Filling(left: 8, right: 8, top: -200, bottom: 8).With(Pumpkin().At(Align.Center, 0, HalloweenLook.MoonHeight - 50 - 104)),
                HalloweenLook.Hopping(190, 0.9f).At(Align.Lower, -250, 40),
                HalloweenLook.Hopping(150, 1.5f).At(Align.Lower, 240, 34)).At(Align.Upper, 0, -109),
            Words("event_halloween_welcome", 54, 800).Dark().Sized(800, 190).At(Align.Lower, 0, 258),
            panel.m_closeBtn.At(Align.Lower, 0, 52));
    }

    /// <summary>It rises before the moon and hangs there.</summary>
    static Node Pumpkin()
    {
        var pumpkin = HalloweenLook.Pumpkin(pumpkinSize);
        // It waits 560 below its place at 0.4 of its size for a quarter of a second, arrives at
        // 1.1 seconds, and then sways without end.
        pumpkin.Add(new Animator(
            new Animation("rise", 1.1f).Shift("", Ease.OutBack, (0, new(0, -560)), (0.25f, new(0, -560)), (1.1f, default))
                .Zoom("", Ease.OutBack, (0, 0.4f), (0.25f, 0.4f), (1.1f, 1)).Then("sway"),
            new Animation("sway", 3.6f).Shift("", Ease.InOutSine, (0, default), (1.8f, new(0, 22)), (3.6f, default))
                .Turn("", Ease.InOutSine, (0, 0), (0.9f, 3), (2.7f, -3), (3.6f, 0)).Loop()));
        // The outer node keeps the place in the layout, as the animation moves the pumpkin itself.
        return new RectNode("Pumpkin", pumpkinSize, pumpkinSize).With(pumpkin);
    }

    protected override void OnClickClose()
    {
        Report(_click_ok);
        base.OnClickClose();
    }

    protected override void Report(string act) => AnalyticsCtrl.Instance.G_halloween_welcome_scene(act);
}
