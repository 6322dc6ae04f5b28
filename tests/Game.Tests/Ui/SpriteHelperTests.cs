/*
 * Checks how SpriteHelper puts pictures on an Image: which size each call leaves, what happens
 * once the image is destroyed, which localised paths are rewritten, and how a picture from the web
 * is fetched. The tests use one image of 10 by 20, which the constructor places in the scene. A
 * sprite may come only after the call that asks for it has returned, so the tests step the host
 * until it is there or an error is logged.
 */
using Vector2 = System.Numerics.Vector2;

namespace BrickVolley.Tests.Ui;

public sealed class SpriteHelperTests : GameTest
{
    const string hammer = "Assets/Prefabs/Sprites/Prop/item_icon_hammer.png";

    readonly Image image = new() { Color = Color.Clear };
    /// <summary>
    /// Field initialisers run before the constructor of the base class, so this sprite must be
    /// readable without anything that one sets up.
    /// </summary>
    readonly Vector2 natural = Assets.Get<Sprite>(hammer).Size;

    public SpriteHelperTests() => World.Scene.Add(new RectNode("Image", 10, 20, image));

    [Fact]
    public void APictureTakesTheSizeThatIsAskedFor()
    {
        AssertSize(new(10, 20), () => SpriteHelper.SetImage(image, hammer, "shop", false));
        AssertSize(natural, () => SpriteHelper.SetImage(image, hammer, "shop", true));
        // A float is the wanted height, and the width follows in proportion: 50 by 100 would
        // become 100 by 200.
        AssertSize(natural * (200 / natural.Y), () => SpriteHelper.SetImage(image, hammer, "shop", 200f));
        AssertSize(natural * 2, () => SpriteHelper.SetImageWithScale(image, hammer, "shop", 2));
        // The same argument 2 doesn't double the picture here, but leaves it at 0.82 of its
        // natural size.
        AssertSize(natural * 0.82f, () => SpriteHelper.SetImageWithScaleNew(image, hammer, "shop", 2));
        AssertSize(natural * (100 / natural.Y), () => SpriteHelper.SetTargetImage(image, hammer, 100f));
        AssertSize(natural, () => SpriteHelper.SetTargetImage(image, hammer, true));
        Assert.Equal(Color.White, image.Color);
    }

    [Fact]
    public void AnImageThatIsGoneIsLeftAlone()
    {
        // The image is destroyed right after it asked for a picture, and the steps let whatever is
        // still under way come to its end.
        SpriteHelper.SetTargetImage(image, "Assets/Prefabs/Sprites/Prop/ads_icon.png", true);
        image.Node.DestroyNow();
        Host.Step(3);

        SpriteHelper.SetImage(null, hammer, "shop", true);
        SpriteHelper.ClearTargetImage();
        Assert.Empty(Errors);
    }

    /// <summary>
    /// The language folder gives way to en only behind exactly "Assets/localization/". Without
    /// "Assets/", or with a capital L, the path comes back as it was.
    /// </summary>
    [Theory]
    [InlineData("Assets/localization/fr/title.png", "Assets/localization/en/title.png")]
    [InlineData("Assets/localization/en/title.png", "Assets/localization/en/title.png")]
    [InlineData("localization/fr/title.png", "localization/fr/title.png")]
    [InlineData("Assets/Localization/fr/title.png", "Assets/Localization/fr/title.png")]
    public void LocalisedPicturesFollowTheGame(string path, string found) => Assert.Equal(found, SpriteHelper.formatSpritePath(path));

    [Fact]
    public void APictureFromTheWebIsLoadedOnce()
    {
        using var server = WebServer.Start(out var address);
        // Three answers serve four passes. A failure must not be remembered, or the third pass
        // would never get its picture, and the fourth finds no answer left.
        var answers = new Queue<(int Status, byte[] Body)>(
            [(404, "no such picture"u8.ToArray()), (200, "no picture"u8.ToArray()), (200, Assets.Get<Sprite>(hammer).ToPng())]);
        // GetContext blocks until a request comes, so it needs a thread of its own while the test
        // steps the host.
        Task.Run(() =>
        {
            while (answers.TryDequeue(out var answer))
            {
                var response = server.GetContext().Response;
                response.StatusCode = answer.Status;
                response.Close(answer.Body, true);
            }
        });

        foreach (var isThere in new[] { false, false, true, true })
        {
            var (before, errors) = (answers.Count, Errors.Count);
            SpriteHelper.SetImageByUrl(image, address + "a.png", true);
            var end = DateTime.UtcNow.AddSeconds(10);
            // The sign to wait for differs: a sprite where one should come, otherwise one more
            // error. Ten seconds bound the wait.
            while (DateTime.UtcNow < end && (isThere ? image.Sprite is null : Errors.Count == errors))
            {
                Host.Step();
                Thread.Sleep(5);
            }
            Assert.Equal(isThere, image.Sprite is not null);
        }
        Assert.Equal(natural, image.RectNode.Size);
    }

    /// <summary>
    /// Sprite and size are reset first, or what the previous call left would end the wait at once
    /// and could pass for the new size.
    /// </summary>
    void AssertSize(Vector2 size, Action set)
    {
        (image.Sprite, image.RectNode.Size) = (null, new(10, 20));
        set();
        Assert.True(Host.RunUntil(() => image.Sprite is not null, 1));
        Assert.InRange(Vector2.Distance(size, image.RectNode.Size), 0, 0.01f);
    }
}
