/*
 * Lays out one sentence per language, then text effects and numbered bricks, to check fonts and
 * styles by eye. Build walks down the screen with y, which grows by 130 for each sentence, and
 * puts every label through Place. The bricks are world nodes next to the canvas, not children of
 * it.
 */
using System.Numerics;

namespace BrickVolley.Pictures;

/// <summary>One sentence in each language of the game, and everything that letters can do.</summary>
public static class TextScene
{
    /// <summary>
    /// Shared by many labels; the bricks derive their own outline colour from it.
    /// </summary>
    static readonly TextStyle toy = new("Toy") { OutlineColor = Color.Hex("#2A1F4F"), OutlineWidth = 0.07f, Lip = 0.05f };

    static Font Read(string name) => Assets.Get<Font>($"Assets/Fonts/{name}.ttf");

    static Font Fredoka => Read("Fredoka-Bold");
    static Font Round => Read("MPLUSRounded1c-ExtraBold");

    /// <summary>
    /// Fonts are functions, so they are read when Build asks for them and not when the class is
    /// first touched. Languages whose letters need it name a second font after Fredoka, some with a
    /// line height of their own.
    /// </summary>
    static readonly (string Language, Func<Font> Font, string Text)[] sentences =
    [
        ("English", () => Fredoka, "Great shot! Only 12 bricks left — keep going."),
        ("German", () => Fredoka, "Schließe Türme über Brücken; Größe zählt für Äpfel, Öl & Übermut."),
        ("French", () => Fredoka, "Où est l’étoile ? Ça brille déjà : « Élan », œuf, Île, À bientôt !"),
        ("Spanish", () => Fredoka, "¡Qué tiro! ¿Añades más bolas? Tú decides, campeón."),
        ("Portuguese", () => Fredoka, "Não há mais vidas. Coleção grátis amanhã às 10h!"),
        ("Italian", () => Fredoka, "Perché no? È già finito: città più alta, così è."),
        ("Russian", () => new Font("ru", Fredoka, Round.Bolder(2.5f)), "Отличный удар! Осталось 12 блоков. Ёлка, Й, щука."),
        ("Thai", () => new Font("th", Fredoka, Read("Mitr-Bold")) { LineHeight = 145 }, "ยิงได้เยี่ยมมาก! เหลืออีก 12 ก้อน น้ำผึ้ง ที่นี่ ปั๊ม กตัญญู ผู้ใหญ่"),
        ("Korean", () => new Font("ko", Fredoka, Read("Jua-Regular").Bolder(2.5f)) { LineHeight = 125 }, "멋진 샷이에요! 벽돌이 12개 남았습니다. 계속하세요."),
        ("Japanese", () => new Font("ja", Fredoka, Round) { LineHeight = 130 }, "ナイスショット！ブロックはあと12個。このまま続けましょう、ゲームは楽しいですね。"),
        ("Chinese", () => new Font("tw", Fredoka, Read("NotoSansTC-Bold").Bolder(2)) { LineHeight = 130 }, "太棒了！還剩 12 塊磚頭，繼續加油，每天都能領取免費獎勵。"),
    ];

    [Template("Scenes/Texts")]
    static Node Build()
    {
        // Set before any label is made, since the title and the effect labels name no font.
        Font.Default = Fredoka;
        var screen = new RectNode("Screen", new Canvas());
        screen.Add(Fill("#5146B8"));
        screen.Add(Place(new Label { Text = "LEVEL 12", Size = 90, Style = toy }, 0, 10, 1080, 120));
        var y = 130f;
        foreach (var (language, font, text) in sentences)
        {
            // Each sentence appears twice: outlined at size 38 in a column from 30 to 670, and
            // plain at size 26 from 700 to 1050.
            screen.Add(Place(new Label { Text = text, Font = font(), Size = 38, Style = toy }, 30, y, 640, 125));
            screen.Add(Place(new Label { Text = text, Font = font(), Size = 26, Align = Align.Left }, 700, y, 350, 125));
            y += 130;
        }
        // After eleven sentences y is 130 + 11 * 130 = 1560, so this label starts below the last
        // of them.
        screen.Add(Place(new Label { Text = "VICTORY", Size = 100, Style = toy, Arc = 40, Gradient = CornerColors.Vertical(Color.White, Color.Hex("#FFD54A")) }, 540, y, 540, 170));
        y += 170;
        // Mixes colour, underline, link and size marks in one string and ends with a mark that has
        // no partner.
        screen.Add(Place(new Label { Text = "<color=#73FF00>+50</color> coins, see the <u><link=terms>terms</link></u>, <size=70%>small</size> <x>", Size = 34, Style = toy }, 540, y, 500, 90));
        var soft = new TextStyle("Soft") { ShadowOffset = new(0, -0.08f), ShadowSoftness = 0.1f, ShadowColor = Color.Black.WithAlpha(0.6f) };
        screen.Add(Place(new Label { Text = "Soft shadow", Size = 56, Style = soft }, 20, y, 500, 90));

        var scene = new Node("Texts", new Camera());
        scene.Add(screen);
        // One step left of the first brick, because the loop adds 0.98 before using it: the bricks
        // stand at -3.92, -2.94, -1.96, -0.98 and 0.
        var x = -4.9f;
        foreach (var (color, dark, number) in new[] { ("red", "#B51F3F", 90), ("purple", "#6427B5", 68), ("blue", "#1767B8", 44), ("green", "#1F8A38", 127), ("yellow", "#D98400", 9) })
        {
            var brick = new Node("Brick",
                new SpriteView(Assets.Get<Sprite>($"Assets/Art/Bricks/brick_{color}_1x1.png")) { SortingLayer = "brick" },
                new WorldText { Text = $"{number}", Size = 44, Style = toy with { OutlineColor = Color.Hex(dark) }, SortingLayer = "above_brick" });
            brick.LocalPosition = new Vector2(x += 0.98f, -6.7f);
            scene.Add(brick);
        }
        return scene;
    }

    static RectNode Fill(string color)
    {
        var fill = new RectNode("Ground", new PlainFill(Color.Hex(color)));
        fill.Fill();
        return fill;
    }

    /// <summary>
    /// Anchor and pivot are the upper left corner and y is negated, so callers count down from the
    /// top: y = 130 becomes -130.
    /// </summary>
    static RectNode Place(Label label, float x, float y, float width, float height)
    {
        var node = new RectNode(label.Text, label) { Pivot = new(0, 1) };
        node.Anchor(new(0, 1), new(0, 1));
        node.Size = new(width, height);
        node.AnchoredPosition = new(x, -y);
        return node;
    }
}
