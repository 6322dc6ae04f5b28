using System.Diagnostics;
using Microsoft.Xna.Framework.Graphics;

namespace BrickVolley.Engine;

/// <summary>
/// Keeps the pixels of all sprites that are shown on few textures. When the window gets another size, or when much
/// on the pages has gone out of use, a new generation of pages begins; until its pixels are there, the old ones show.
/// </summary>
sealed class Atlas(GraphicsDevice device) : IDisposable
{
    const float MostStretch = 4;
    const int MostPages = 4, MostHugePictures = 12, FramesToForget = 120, FirstSide = 1024;

    /// <summary>How long a frame waits for pictures that have nothing to show yet, so that fewer pop in; with the rest of its work it stays a sixtieth of a second.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMilliseconds(10), firstPatience = TimeSpan.FromMilliseconds(400);

    readonly List<Page> pages = [], oldPages = [], hugePictures = [];
    long frame, lastRenewal;
    TimeSpan left;
    int generation;
    float scale;

    /// <summary>The running window's; null without one, when no picture is ever filled.</summary>
    internal static Atlas? Current { get; set; }

    /// <summary>All that the last frame showed had its pixels.</summary>
    internal bool IsComplete { get; private set; }

    bool IsStarting => generation == 1;

    internal Page FirstPage => pages.Count > 0 ? pages[0] : AddPage();

    /// <summary>Large windows need finer pictures, hence larger pages.</summary>
    int PageSide => scale > 1 ? 4096 : 2048;

    /// <param name="to">Pixels to a canvas unit.</param>
    internal void SetScale(float to)
    {
        if (scale == to)
            return;
        scale = to;
        Renew();
    }

    internal void BeginFrame()
    {
        IsComplete = true;
        left = frame++ == 0 ? firstPatience : patience;
        Forget(oldPages, FramesToForget);
        if (hugePictures.Count > MostHugePictures)
            Forget(hugePictures, FramesToForget);
    }

    /// <summary>Begins to fill a picture that will be shown soon.</summary>
    internal void Prepare(Sprite sprite)
    {
        if (sprite.Spot is null && !sprite.IsQuick)
            Order(sprite, sprite.Spot = new Spot());
    }

    /// <summary>Where to take the sprite's pixels from; null while there are none.</summary>
    /// <param name="width">How many pixels wide it is shown.</param>
    internal Spot? Find(Sprite sprite, float width)
    {
        var spot = sprite.Spot ??= new Spot();
        if (spot.IsBroken)
            return null;
        if (spot.Page is not { IsGone: false } || spot.Generation != generation || spot.Coming is not null
            || width > spot.PixelWidth * 1.25f && spot.Stretch < MostStretch && !sprite.IsQuick)
            Update(sprite, spot, width);
        if (spot.Page is not { IsGone: false } page)
        {
            IsComplete = spot.IsBroken && IsComplete;
            return null;
        }
        page.LastUse = frame;
        return spot;
    }

    public void Dispose()
    {
        foreach (var page in pages.Concat(oldPages).Concat(hugePictures))
            page.Dispose();
    }

    void Update(Sprite sprite, Spot spot, float width)
    {
        var isShown = spot.Page is { IsGone: false };
        if (spot.Coming is null)
        {
            if (isShown && width > spot.PixelWidth * 1.25f)
                spot.Stretch = Math.Min(spot.Stretch * width / spot.PixelWidth, MostStretch);
            Order(sprite, spot);
        }
        var coming = spot.Coming!;
        if (!coming.IsCompleted && !isShown && left > TimeSpan.Zero)
        {
            var since = Stopwatch.GetTimestamp();
            Task.WaitAny([coming], left);
            left -= Stopwatch.GetElapsedTime(since);
        }
        if (!coming.IsCompleted)
            return;
        spot.Coming = null;
        if (coming.IsCompletedSuccessfully)
            Settle(spot, coming.Result, sprite.IsQuick ? 1 : Page.Rim);
        else
        {
            Log.Exception(coming.Exception!.InnerException!, $"The picture \"{sprite.Name}\"");
            spot.IsBroken = true;
        }
    }

    void Order(Sprite sprite, Spot spot)
    {
        spot.Generation = generation;
        var fine = scale * spot.Stretch;
        spot.Coming = new Task<Pixels>(() => Pixels.Of(sprite, fine));
        if (sprite.IsQuick)
            spot.Coming.RunSynchronously(TaskScheduler.Default);
        else
            spot.Coming.Start(TaskScheduler.Default);
    }

    void Settle(Spot spot, Pixels pixels, int rim)
    {
        using (pixels)
        {
            spot.PixelWidth = pixels.Width;
            if (Math.Max(pixels.Width, pixels.Height) > PageSide / 3)
            {
                var (own, whole) = Page.For(device, pixels);
                hugePictures.Add(own);
                spot.Lie(own, whole);
                return;
            }
            foreach (var page in pages)
                if (page.Put(pixels, rim) is { } area)
                {
                    spot.Lie(page, area);
                    return;
                }
            var wasStarting = IsStarting;
            if (IsStarting || pages.Count >= MostPages && frame - lastRenewal > 10 * FramesToForget)
            {
                Renew();
                spot.Generation = generation;
            }
            var empty = AddPage();
            spot.Lie(empty, empty.Put(pixels, rim)!.Value);
            // The next one would hold up a frame of the game; now the player is still waiting for it.
            if (wasStarting)
                AddPage();
        }
    }

    Page AddPage()
    {
        // Without a graphics card, a large first page would hold up the first picture.
        var page = new Page(device, IsStarting ? FirstSide : PageSide);
        pages.Add(page);
        return page;
    }

    void Renew()
    {
        generation++;
        lastRenewal = frame;
        oldPages.AddRange(pages);
        oldPages.AddRange(hugePictures);
        pages.Clear();
        hugePictures.Clear();
    }

    void Forget(List<Page> list, int after)
    {
        for (var i = list.Count - 1; i >= 0; i--)
            if (frame - list[i].LastUse > after)
            {
                list[i].Dispose();
                list.RemoveAt(i);
            }
    }
}
