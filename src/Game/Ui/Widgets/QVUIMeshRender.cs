namespace BrickVolley;

/// <summary>Draws the triangles of the mesh beside it as a part of the canvas, where they keep their place in the tree.</summary>
public sealed class QVUIMeshRender : MeshGraphic
{
    MeshView? m_meshFilter;

    protected override void OnCreate()
    {
        m_meshFilter = Get<MeshView>();
        if (m_meshFilter is null)
            return;
        m_meshFilter.Enabled = false;
        Sprite = m_meshFilter.Sprite;
    }

    protected override void Build(List<Vertex> vertices, List<ushort> triangles)
    {
        if (m_meshFilter is not { } mesh)
            return;
        vertices.AddRange(mesh.Vertices);
        foreach (var corners in mesh.Triangles.Chunk(3))
            if (Array.TrueForAll(corners, corner => corner < vertices.Count))
                triangles.AddRange(corners);
    }
}
