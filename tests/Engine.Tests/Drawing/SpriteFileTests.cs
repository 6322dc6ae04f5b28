/*
 * Tests how SVG files become sprites and pixels, and how the Packer finds places for rectangles.
 * The constructor makes a temporary folder the asset folder, the tests write their drawings there
 * and ask for them by address, and Dispose deletes it.
 */
using System.Numerics;
using System.Text;

namespace BrickVolley.Tests;

public sealed class SpriteFileTests : WorldTest
{
    readonly string folder = Directory.CreateTempSubdirectory("sprites").FullName;

    public SpriteFileTests() => App.AssetFolder = folder;

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void ADrawingIsFoundUnderItsAddressAsSpriteAndAsTemplate()
    {
        File.WriteAllText(Path.Combine(folder, "half.svg"), """
            <?xml version="1.0"?>
            <!-- left half red -->
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20" width="40px" data-border="1 2 3 4"><path d="M0 0h20v20h-20z" fill="#f00"/></svg>
            """);
        // The address ends in .png though the file is an .svg. With .prefab added, the same sprite
        // comes in a node that shows it.
        var sprite = Assets.Get<Sprite>("Assets/half.png");
        Assert.Equal(("half", new Vector2(40, 20), new Border(1, 2, 3, 4)), (sprite.Name, sprite.Size, sprite.Border));
        Assert.Same(sprite, Assets.Get<Node>("Assets/half.png.prefab").Get<SpriteView>()!.Sprite);
        Assert.Null(Assets.Find<Node>("Assets/none.png.prefab"));

        using var pixels = Pixels.Of(sprite, 0.5f);
        Assert.Equal((20, 10), (pixels.Width, pixels.Height));
        Assert.Equal([255, 0, 0, 255], pixels.Bytes[..4]);
        // At half size a row has 20 pixels. Number 19 is the last of the first row, in the half
        // that the path leaves empty.
        Assert.Equal([0, 0, 0, 0], pixels.Bytes[(19 * 4)..(20 * 4)]);
        using var grey = Pixels.Of(sprite.Grey, 0.5f);
        Assert.Equal([76, 76, 76, 255], grey.Bytes[..4]);
    }

    [Theory]
    [InlineData("<svg viewBox='0 0 40'/>")]
    [InlineData("<svg viewBox='0 0 40 40' data-border='1 2 x 4'/>")]
    [InlineData("no drawing")]
    public void ABrokenDrawingNamesItsAddress(string text)
    {
        File.WriteAllText(Path.Combine(folder, "bad.svg"), text);
        Assert.Contains("Assets/bad.png", Assert.Throws<AssetException>(() => Assets.Get<Sprite>("Assets/bad.png")).Message);
        // Decode answers the same text with null, while Get throws, since only Get knows the
        // address to name.
        Assert.Null(Sprite.Decode("bad", Encoding.UTF8.GetBytes(text)));
    }

    [Fact]
    public void PlacesOnATextureNeverOverlap()
    {
        var packer = new Packer(256);
        // A fixed seed, so that a failure can be repeated.
        var chance = new Random(5);
        var used = new bool[256, 256];
        var area = 0;
        // The sides average 20, so 400 rectangles ask for about 160000 of the 65536 cells. Some
        // must be refused, and those placed must fill at least 80 percent.
        for (var i = 0; i < 400; i++)
        {
            var (width, height) = (chance.Next(1, 40), chance.Next(1, 40));
            if (!packer.TryPlace(width, height, out var left, out var top))
                continue;
            area += width * height;
            for (var x = left; x < left + width; x++)
                for (var y = top; y < top + height; y++)
                {
                    Assert.False(used[x, y]);
                    used[x, y] = true;
                }
        }
        Assert.InRange(area / 65536f, 0.8f, 1);
    }
}
