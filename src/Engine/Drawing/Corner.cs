/*
 * Describes a vertex whose fields lie in memory in the order that VertexPositionColorTexture
 * declares, and blends two of them.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace BrickVolley.Engine;

/// <summary>A vertex as the graphics card gets it; the place is in the view's pixels, y downwards.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct Corner(Vector2 place, uint color, Vector2 texture) : IVertexType
{
    internal readonly Vector2 Place = place;
    /// <summary>
    /// Never set, so it stays 0; it fills the third number of the declared position, without which
    /// colour and texture would be read four bytes off.
    /// </summary>
    readonly float depth;
    readonly uint color = color;
    readonly Vector2 texture = texture;

    VertexDeclaration IVertexType.VertexDeclaration => VertexPositionColorTexture.VertexDeclaration;

    internal static Corner Mix(in Corner a, in Corner b, float share)
    {
        uint mixed = 0;
        for (var shift = 0; shift < 32; shift += 8)
        {
            // Each byte is blended alone and rounded towards its start: 200 to 100 at 0.25 gives
            // 175.
            int from = (int)(a.color >> shift & 255), to = (int)(b.color >> shift & 255);
            mixed |= (uint)(from + (int)((to - from) * share)) << shift;
        }
        return new Corner(Vector2.Lerp(a.Place, b.Place, share), mixed, Vector2.Lerp(a.texture, b.texture, share));
    }
}
