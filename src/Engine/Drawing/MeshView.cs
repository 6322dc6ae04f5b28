using System.Runtime.InteropServices;

namespace BrickVolley.Engine;

/// <summary>Triangles with a picture or plain colours, made and changed by code.</summary>
public sealed class MeshView : Drawable
{
    public Sprite? Sprite { get; set; }

    /// <summary>In the node's space.</summary>
    public List<Vertex> Vertices { get; } = [];

    /// <summary>Three numbers of vertices each.</summary>
    public List<ushort> Triangles { get; } = [];

    protected override void Draw(Painter painter, Color tint) =>
        painter.Mesh(Sprite, Node.WorldMatrix, CollectionsMarshal.AsSpan(Vertices),
            CollectionsMarshal.AsSpan(Triangles), tint, Glow);
}
