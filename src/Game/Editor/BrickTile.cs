/*
 * Shows one unit of the field as a still picture with its hit points written over it. Show copies
 * the unit's kind and state into the picture and lays out the labels at the places its BrickLook
 * gives. These are worked out from the picture's width at that moment, so Show has to run again
 * when the unit or the tile's size changes.
 */
namespace BrickVolley;

/// <summary>A unit on the field, with its hit points.</summary>
sealed class BrickTile : Component
{
    readonly CellUnitData unit;
    readonly BrickPicture picture;
    readonly List<Label> numbers = [];

    public BrickTile(CellUnitData unit)
    {
        this.unit = unit;
        picture = new BrickPicture(unit.Kind.Type, unit.Status);
        new RectNode(unit.Kind.Type.ToString(), 10, 10, this).With(picture.Framed(10, 10).Filling());
    }

    public BrickType Type => picture.Type;

    public Color Color
    {
        set => picture.Color = value;
    }

    public void Show(int colour)
    {
        (picture.Type, picture.Status, picture.Colour) = (unit.Kind.Type, unit.Kind.Type == BrickType.LockBox ? unit.HpValue : unit.Status, colour);
        var look = picture.Look;
        while (numbers.Count < look.Numbers.Length)
        {
            var label = Kit.Text(30, 100);
            numbers.Add(label);
            Node.With(label.At(Align.LowerLeft));
        }
        foreach (var (i, (place, size)) in look.Numbers.Index())
        {
            var scale = picture.Scale;
            // There is room for three digits, and on a cake for two; more are written smaller.
            var width = size * (look.Numbers.Length > 1 ? 1.3f : 1.75f);
            (numbers[i].Size, numbers[i].SmallestSize, numbers[i].Text) = (size * scale, size * scale * 0.4f, HitsOf(i).ToString());
            // The place is the number's middle, but the label is set by its lower left corner, so
            // half the width and half the height (0.675 of 1.35) are taken off.
            numbers[i].Sized(width * scale, size * scale * 1.35f).At(Align.LowerLeft, (place.X - width / 2) * scale, (place.Y - size * 0.675f) * scale);
        }
    }

    /// <summary>
    /// A cake has a number for each piece; where that is negative, HpValue is written instead.
    /// </summary>
    int HitsOf(int number) =>
        unit.Kind.Type == BrickType.Cake && unit.GetCellUnitValue(CellUnitDataType.CAKE_HP1 + number) is >= 0 and var hits ? hits : unit.HpValue;
}
