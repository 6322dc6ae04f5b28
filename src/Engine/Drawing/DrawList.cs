using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// Finds everything there is to see in the tree, puts it in order and lets it draw itself. Once its lists have
/// grown to the size of the scene, it allocates nothing.
/// </summary>
sealed class DrawList
{
    /// <summary>How a part of the tree is seen.</summary>
    readonly record struct Sight(Matrix3x2 ToPixels, Rect World, Rect Pixels);

    readonly record struct Item(Drawable Drawable, int Sight, float Alpha);

    /// <summary>What a node hands down to those below it.</summary>
    readonly record struct Setting(int Sight, float Alpha, bool IsOnCanvas, bool IsClipped, ulong Place);

    readonly List<Sight> sights = [];
    readonly HashSet<int> failed = [];
    ulong[] keys = new ulong[1024], lastKeys = new ulong[1024];
    int[] order = new int[1024];
    Item[] items = new Item[1024];
    int count, lastCount;
    int screenSight;

    internal int Count => count;

    /// <param name="onlyBroad">Sky, land and bars: pictures that are at least as broad as the view.</param>
    internal void Paint(Painter painter, bool onlyBroad = false)
    {
        Collect();
        var sight = -1;
        for (var i = 0; i < count; i++)
        {
            ref readonly var item = ref items[order[i]];
            if (onlyBroad && !IsBroad(item))
                continue;
            if (item.Sight != sight)
            {
                sight = item.Sight;
                painter.Look(sights[sight].ToPixels, sights[sight].Pixels);
            }
            try
            {
                item.Drawable.CallDraw(painter, item.Drawable.Color with { A = item.Drawable.Color.A * item.Alpha });
            }
            catch (Exception exception)
            {
                // It will fail again in each frame; one line is enough.
                if (failed.Add(item.Drawable.Id))
                    Life.Report(exception, item.Drawable, "Draw");
            }
            painter.AddsLight = false;
        }
        Array.Clear(items, 0, count);
    }

    bool IsBroad(in Item item)
    {
        // A window cut into a box shows broad things, too.
        var sight = sights[item.Sight];
        const float nearly = 0.99f;
        var rounding = sight.World.Width * (1 - nearly);
        return sight.Pixels.Width > View.Width * nearly && item.Drawable is not Label && item.Drawable.CallBounds() is { } bounds
            && bounds.Min.X < sight.World.Min.X + rounding && bounds.Max.X > sight.World.Max.X - rounding;
    }

    void Collect()
    {
        sights.Clear();
        count = 0;
        screenSight = -1;
        var main = See(Camera.Main);
        Walk(World.Root, new Setting(main, 1, false, false, 0));
        // Most frames show the same things as the one before, only elsewhere.
        if (!keys.AsSpan(0, count).SequenceEqual(lastKeys.AsSpan(0, lastCount)))
            Sort();
    }

    void Sort()
    {
        lastCount = count;
        keys.AsSpan(0, count).CopyTo(lastKeys);
        for (var i = 0; i < count; i++)
            order[i] = i;
        Array.Sort(keys, order, 0, count);
    }

    void Walk(Node node, in Setting above)
    {
        var setting = above;
        var components = node.ComponentList;
        // What a node's other components say counts for its own picture too, in whatever order they were added.
        for (var i = 0; i < components.Count; i++)
            if (components[i] is not Drawable && components[i].IsRunning)
                setting = Change(setting, node, components[i]);
        if (setting.Alpha <= 0)
            return;
        if (setting.IsClipped && node is RectNode rect && IsFarOutside(rect, sights[setting.Sight].World))
            return;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Drawable { IsRunning: true } drawable)
                Add(drawable, setting);
        var children = node.ChildList;
        for (var i = 0; i < children.Count; i++)
            if (children[i] is { IsActive: true, IsDestroyed: false })
                Walk(children[i], setting);
    }

    Setting Change(in Setting setting, Node node, Component by) => by switch
    {
        Fader fader => setting with { Alpha = setting.Alpha * fader.Alpha },
        Canvas canvas => setting with
        {
            Sight = setting.IsOnCanvas ? setting.Sight : See(canvas.Viewer),
            IsOnCanvas = true,
            Place = Place(canvas.Layer, canvas.FullOrder),
        },
        Clip => setting with { Sight = Narrow(setting.Sight, ((RectNode)node).WorldArea), IsClipped = true },
        _ => setting,
    };

    void Add(Drawable drawable, in Setting setting)
    {
        if (drawable.Color.A <= 0 || drawable is Graphic { IsCulled: true })
            return;
        var sight = setting.Sight;
        if (setting.IsClipped && drawable.CallBounds() is { } bounds && !bounds.Overlaps(sights[sight].World))
            return;
        var place = setting.Place;
        if (drawable.LayerIndex >= 0 || !setting.IsOnCanvas)
        {
            place = Place(Math.Max(drawable.LayerIndex, 0), drawable.Order);
            if (!setting.IsOnCanvas && drawable.LayerIndex >= SortingLayers.FirstOfScreens)
                sight = ScreenSight();
        }
        if (count == keys.Length)
        {
            Array.Resize(ref keys, count * 2);
            Array.Resize(ref lastKeys, count * 2);
            Array.Resize(ref order, count * 2);
            Array.Resize(ref items, count * 2);
        }
        keys[count] = place | (uint)count;
        items[count++] = new Item(drawable, sight, setting.Alpha);
    }

    /// <summary>Sorts by layer, then by order; the lower half is left for the place in the tree.</summary>
    static ulong Place(int layer, int order) =>
        (ulong)layer << 56 | (ulong)(uint)(Math.Clamp(order, -(1 << 23), (1 << 23) - 1) + (1 << 23)) << 32;

    /// <summary>
    /// Rows of a list beyond its window are left out with all they hold. Things may stick out of their row, hence
    /// the distance; a node without a size only groups others.
    /// </summary>
    static bool IsFarOutside(RectNode node, Rect window)
    {
        if (node.Size.X <= 0 || node.Size.Y <= 0)
            return false;
        var area = node.WorldArea;
        return !area.Grow(MathF.Max(area.Width, area.Height)).Overlaps(window);
    }

    int ScreenSight()
    {
        if (screenSight < 0)
            screenSight = See(Camera.ForCanvases ?? Camera.Main);
        return screenSight;
    }

    int See(Camera? camera)
    {
        var (middle, half) = camera is null ? (default, Camera.DefaultHalfSize) : (camera.Node.Position + camera.Offset, camera.HalfSize);
        var zoom = View.Size / 2 / half;
        var toPixels = new Matrix3x2(zoom.X, 0, 0, -zoom.Y, View.Width / 2 - middle.X * zoom.X, View.Height / 2 + middle.Y * zoom.Y);
        return Add(new Sight(toPixels, Rect.Around(middle, half * 2), new Rect(Vector2.Zero, View.Size)));
    }

    int Narrow(int sight, Rect to)
    {
        var whole = sights[sight];
        var world = whole.World.Cut(to);
        return Add(whole with { World = world, Pixels = world.Transform(whole.ToPixels) });
    }

    int Add(Sight sight)
    {
        sights.Add(sight);
        return sights.Count - 1;
    }
}
