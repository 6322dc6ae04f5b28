/*
 * Works out a node's place in the world from its local position, angle and scale and its parent's
 * matrix. Changing a local value only marks the place old, here and below; the matrix is worked
 * out when somebody next reads it, the parents' first. Code that writes the local fields directly
 * must therefore call PlaceChanged afterwards. World values are set by turning them into local
 * ones.
 */
using System.Numerics;

namespace BrickVolley.Engine;

public partial class Node
{
    Vector2 localPosition;
    Vector2 localScale = Vector2.One;
    float localAngle;
    Matrix3x2 world = Matrix3x2.Identity;
    bool placeIsOld;

    /// <summary>Told once when the place gets old; asking for the place makes it new again.</summary>
    internal IPlaceListener? PlaceListener;

    public Vector2 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value)
                return;
            localPosition = value;
            LocalPositionSet();
            PlaceChanged();
        }
    }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float LocalAngle
    {
        get => localAngle;
        set
        {
            localAngle = value;
            PlaceChanged();
        }
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            PlaceChanged();
        }
    }

    /// <summary>Both axes of <see cref="LocalScale"/> at once.</summary>
    public float Zoom
    {
        get => localScale.X;
        set => LocalScale = new Vector2(value);
    }

    public Vector2 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = parent is null ? value : parent.ToLocal(value);
    }

    public float Angle
    {
        get
        {
            // Read from where the x axis points, so the result lies between -180 and 180: a
            // LocalAngle of 270 without a parent reads as about -90.
            var m = WorldMatrix;
            return MathF.Atan2(m.M12, m.M11) * (180 / MathF.PI);
        }
        set => LocalAngle = parent is null ? value : value - parent.Angle;
    }

    /// <summary>The scale on the screen, all parents' scales included.</summary>
    public Vector2 WorldScale
    {
        get
        {
            var m = WorldMatrix;
            // The length of the x axis is never negative, so mirroring shows in Y: a local scale
            // of (-2, 3) without a parent gives x = 2, determinant -6 and thus (2, -3).
            var x = MathF.Sqrt(m.M11 * m.M11 + m.M12 * m.M12);
            return new Vector2(x, x == 0 ? 0 : m.GetDeterminant() / x);
        }
    }

    public ref readonly Matrix3x2 WorldMatrix
    {
        get
        {
            if (placeIsOld)
            {
                placeIsOld = false;
                world = parent is null ? LocalMatrix() : LocalMatrix() * parent.WorldMatrix;
            }
            return ref world;
        }
    }

    public Vector2 ToWorld(Vector2 point) => Vector2.Transform(point, WorldMatrix);

    /// <summary>A world point in this node's own space; its origin when the node is scaled to nothing.</summary>
    public Vector2 ToLocal(Vector2 point) =>
        Matrix3x2.Invert(WorldMatrix, out var back) ? Vector2.Transform(point, back) : default;

    internal void PlaceChanged()
    {
        // Below an old node all are old already, since reading a child's matrix renews its
        // parents' too. Stopping here keeps repeated changes cheap and tells the listener only
        // once.
        if (placeIsOld)
            return;
        placeIsOld = true;
        PlaceListener?.PlaceChanged();
        if (children is not null)
            foreach (var child in children)
                child.PlaceChanged();
    }

    /// <summary>The position was set from outside; a rectangle works out its anchored position anew.</summary>
    private protected virtual void LocalPositionSet() { }

    private protected virtual void ParentChanged() => PlaceChanged();

    /// <summary>
    /// Leaves out LocalPositionSet, so a rectangle can place itself from its anchored position
    /// without that being worked out anew from the result.
    /// </summary>
    private protected void MoveQuietly(Vector2 to)
    {
        if (localPosition == to)
            return;
        localPosition = to;
        PlaceChanged();
    }

    Matrix3x2 LocalMatrix()
    {
        if (localAngle == 0)
            return new Matrix3x2(localScale.X, 0, 0, localScale.Y, localPosition.X, localPosition.Y);
        var (sin, cos) = MathF.SinCos(localAngle * (MathF.PI / 180));
        return new Matrix3x2(
            cos * localScale.X, sin * localScale.X,
            -sin * localScale.Y, cos * localScale.Y,
            localPosition.X, localPosition.Y);
    }

    void SetWorldMatrix(Matrix3x2 place)
    {
        // A parent scaled to nothing has no inverse; the node then keeps its local values.
        var local = parent is null ? place
            : Matrix3x2.Invert(parent.WorldMatrix, out var back) ? place * back
            : LocalMatrix();
        var x = MathF.Sqrt(local.M11 * local.M11 + local.M12 * local.M12);
        localAngle = MathF.Atan2(local.M12, local.M11) * (180 / MathF.PI);
        // Drops what rounding leaves of a zero angle, so that LocalMatrix can do without sine and
        // cosine.
        if (MathF.Abs(localAngle) < 1e-4f)
            localAngle = 0;
        localScale = new Vector2(x, x == 0 ? localScale.Y : local.GetDeterminant() / x);
        // Needed before the position is set, because that setter does nothing when the position is
        // the same, though angle or scale may have changed.
        PlaceChanged();
        LocalPosition = local.Translation;
    }
}

interface IPlaceListener
{
    void PlaceChanged();
}
