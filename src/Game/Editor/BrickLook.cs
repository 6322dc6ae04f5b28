using System.Numerics;

namespace BrickVolley;

/// <summary>A picture of a kind of brick for screens, with its state: what the battle shows, but standing still.</summary>
/// <param name="Numbers">Where hit points are written, and how large.</param>
sealed record BrickLook(BrickLook.Layer[] Layers, (Vector2 Place, float Size)[] Numbers)
{
    /// <param name="Place">From the picture into the brick's cells, each <see cref="CellUnit.CellWidth"/> wide.</param>
    public readonly record struct Layer(Sprite Sprite, Matrix3x2 Place, Vector2 Size, Color Color);

    static readonly Dictionary<(BrickType, int, int), BrickLook> looks = [];

    /// <param name="colour">Of the five that follow the hit points.</param>
    public static BrickLook Of(BrickType type, int status, int colour)
    {
        if (looks.TryGetValue((type, status, colour), out var known))
            return known;
        var brick = BrickDataBase.GetBrickInEditorGrid(type.ToString());
        if (brick.Need<BrickBase>() is { Sp: { } body, ColorSpriteList: { Count: > 0 } colours })
            body.Sprite = colours[Math.Min(colour, colours.Count - 1)].img;
        BrickStates.Of(type)?.Show(brick, status);
        return looks[(type, status, colour)] = Read(brick);
    }

    /// <summary>Light, open doors and the like show only at times, and shines lie behind all bricks.</summary>
    static bool IsAtRest(SpriteView view) => view.SortingLayer != "grid"
        && !(view.Sprite!.Name is var name
            && (name.EndsWith("_active") || name.EndsWith("_open") || name.StartsWith("glow") || name.StartsWith("bottle_juice")));

    static BrickLook Read(Node brick)
    {
        var (layers, numbers) = (new List<(Layer Layer, int Sorting, int Order)>(), new List<(Vector2, float)>());
        var glows = brick.Tree().Select(static node => node.Get<UseGlow>()?.Light).ToHashSet();
        Walk(brick);
        if (layers.Count == 0)
            layers.Add((Whole(brick.Need<CellUnit>()), 0, 0));
        // The battle shows it in another way, but makers want to see what they have set.
        if (numbers.Count == 0 && brick.Need<CellUnit>() is { Kind.OwnHits: not null } unit)
            numbers.Add((CellUnit.GetOffset(unit.ColCount, unit.RowCount), 0.36f * MathF.Sqrt(unit.ColCount)));
        return new([.. layers.OrderBy(static entry => entry.Sorting).ThenBy(static entry => entry.Order).Select(static entry => entry.Layer)],
            [.. numbers]);

        void Walk(Node node)
        {
            if (node.Get<SpriteView>() is { Sprite: { } sprite } view && !glows.Contains(view) && IsAtRest(view))
            {
                var place = Matrix3x2.CreateScale(view.FlipX ? -1 : 1, view.FlipY ? -1 : 1) * node.WorldMatrix;
                layers.Add((new(sprite, place, view.Size, view.Color), SortingLayers.Names.ToList().IndexOf(view.SortingLayer), view.Order));
            }
            if (node.Get<WorldText>() is { } text)
                numbers.Add((node.WorldMatrix.Translation, text.Size / 100));
            foreach (var child in node.Children)
                if (child.Active)
                    Walk(child);
        }
    }

    /// <summary>For those that are moved by bones in battle.</summary>
    static Layer Whole(CellUnit unit)
    {
        var sprite = BrickTemplate.Art(unit.Kind.Picture);
        var (middle, room) = (CellUnit.GetOffset(unit.ColCount, unit.RowCount), CellUnit.CellWidth * new Vector2(unit.ColCount, unit.RowCount));
        var scale = Math.Min(room.X / sprite.Size.X, room.Y / sprite.Size.Y);
        return new(sprite, Matrix3x2.CreateTranslation(middle), sprite.Size * scale, Color.White);
    }
}
