using System.Runtime.InteropServices;

namespace BrickVolley.Engine;

/// <summary>A graphic that makes its own triangles, and only makes them anew when they are old.</summary>
public abstract class MeshGraphic : Graphic
{
    readonly List<Vertex> vertices = [];
    readonly List<ushort> triangles = [];
    bool isOld = true;

    /// <summary>Without one, the triangles are filled plainly.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>They are made anew before they are next drawn.</summary>
    public void VerticesAreOld() => isOld = true;

    /// <summary>Adds the triangles; the lists are empty. The graphic's colour is laid over their own.</summary>
    protected abstract void Build(List<Vertex> vertices, List<ushort> triangles);

    protected override void OnResize() => VerticesAreOld();

    protected override void Draw(Painter painter, Color tint)
    {
        if (isOld)
        {
            isOld = false;
            vertices.Clear();
            triangles.Clear();
            Build(vertices, triangles);
        }
        if (triangles.Count > 0)
            painter.Mesh(Sprite, Node.WorldMatrix, CollectionsMarshal.AsSpan(vertices), CollectionsMarshal.AsSpan(triangles), tint, Glow);
    }

    /// <summary>Adds a rectangle that shows a part of the picture.</summary>
    protected static void AddQuad(List<Vertex> vertices, List<ushort> triangles, Rect area, Rect uv, Color color)
    {
        var first = (ushort)vertices.Count;
        vertices.Add(new(area.Min, uv.Min, color));
        vertices.Add(new(new(area.Min.X, area.Max.Y), new(uv.Min.X, uv.Max.Y), color));
        vertices.Add(new(area.Max, uv.Max, color));
        vertices.Add(new(new(area.Max.X, area.Min.Y), new(uv.Max.X, uv.Min.Y), color));
        triangles.AddRange([first, (ushort)(first + 1), (ushort)(first + 2), first, (ushort)(first + 2), (ushort)(first + 3)]);
    }
}
