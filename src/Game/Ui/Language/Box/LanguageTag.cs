/*
 * Shows one language as a button with two faces, chosen and not chosen, and switches the game to
 * it on a click. Refresh picks the face by comparing the tag's number with the stored choice. A
 * click doesn't repaint anything itself: ChangeLanguage loads the texts, then dispatches
 * Language_Change, and the enabled tags refresh on that.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The button of one language. It shows the name that its speakers give it, in their own letters.</summary>
public sealed class LanguageTag : Component
{
    const string chosen = "Assets/Prefabs/Sprites/RaceRank/race_car_bg01.png";
    const string other = "Assets/Prefabs/Sprites/RaceRank/race_car_bg03.png";

    int Language;
    Node select = null!;
    Node unSelect = null!;
    Image img_bg = null!;
    Button btn_lang = null!;

    internal static Node Build(GameLanguage language)
    {
        var tag = new LanguageTag { Language = language.Number };
        tag.img_bg = new Image(Assets.Get<Sprite>(other));
        tag.btn_lang = new Button().Framed(392, 132, tag.img_bg, tag);
        return tag.btn_lang.With(
            tag.unSelect = Name(language, Tone.Brown).At(Align.Center, 0, 6),
            tag.select = Frame(392, 132,
                Name(language, Tone.Green.Dark).At(Align.Center, 0, 6),
                Picture("Ui/icon_badge_check", 56).At(Align.UpperRight, 10, 14)));
    }

    protected override void OnCreate() => btn_lang.Clicked += Choose;

    protected override void OnEnable()
    {
        // A disabled tag isn't registered and may have missed a change, so it catches up here.
        Refresh();
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Language_Change, Follow);
    }

    protected override void OnDisable() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.Language_Change, Follow);

    static Label Name(GameLanguage language, Color color)
    {
        // The font comes from the tag's own language, as the default one follows the chosen
        // language.
        var name = Text(50, 340, TextStyle.Plain, language.OwnName);
        (name.Font, name.Color) = (GameFonts.Of(language), color);
        return name;
    }

    void Follow(EventArgsBase? args) => Refresh();

    void Refresh()
    {
        var isChosen = IsChosen;
        select.Active = isChosen;
        unSelect.Active = !isChosen;
        SpriteHelper.SetImage(img_bg, isChosen ? chosen : other, UIKey.UI_LANGUAGE, false);
    }

    /// <summary>
    /// FormatLanguage turns an unknown number into English, so a stored 0 marks the tag with number
    /// 10.
    /// </summary>
    bool IsChosen => LanUtil.FormatLanguage(GameStart.Language) == Language;

    void Choose()
    {
        GameSoundManager.instance.playSound("button");
        // Choosing the current language again would only reload its texts.
        if (!IsChosen)
            TaskletController.DoTasklet(LanUtil.ChangeLanguage(Language));
    }
}
