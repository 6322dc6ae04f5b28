/*
 * Tells for each kind of brick what its status number means: a title, the values to choose from,
 * and an action that shows a status on the kind's template node. Make builds the table once, and
 * Of looks a kind up in it. BrickLook runs Show on a template before it reads off the sprites,
 * while BrushCard offers the choices and writes the chosen one to the brush. The actions reach
 * into the template through Body, Part and Dress.
 */
using Type = BrickVolley.BrickType;

namespace BrickVolley;

/// <summary>What a unit's status means with its kind: what one can choose, and how that looks.</summary>
/// <param name="Title">What one chooses.</param>
/// <param name="Choice">None where it comes by itself.</param>
/// <param name="Show">Puts the kind's template into that state.</param>
sealed record BrickStates(string Title, int[] Choice, Action<Node, int> Show)
{
    /// <summary>A picture for each choice, where the brick itself would be too small to tell.</summary>
    public string[] Signs { get; init; } = [];

    /// <summary>Too many to be shown side by side: the maker types it.</summary>
    public bool IsNumber => Choice.Length > 5 && Choice[^1] - Choice[0] == Choice.Length - 1;

    static readonly int[] two = [0, 1], four = [0, 1, 2, 3];
    /// <summary>
    /// The index is the status. SpikedWall uses all four, MoveTable the statuses 1 to 3, so down,
    /// left and right.
    /// </summary>
    static readonly string[] sides = ["up", "down", "left", "right"];
    /// <summary>
    /// Clockwise from the top, unlike sides: status 1 is right here but down there, so the two
    /// arrays can't stand in for each other.
    /// </summary>
    static readonly string[] lamps = ["traffic_up_on", "traffic_right_on", "traffic_down_on", "traffic_left_on"];

    /// <summary>
    /// Has to stay below the arrays: static fields are set in the order in which they are written,
    /// and Make reads two, four and lamps, which would still be null.
    /// </summary>
    static readonly Dictionary<Type, BrickStates> kinds = Make();

    /// <summary>Null where the status says nothing.</summary>
    public static BrickStates? Of(Type type) => kinds.GetValueOrDefault(type);

    static Dictionary<Type, BrickStates> Make()
    {
        var made = new Dictionary<Type, BrickStates>
        {
            [Type.Normal] = new("Ice", four, static (brick, layers) =>
            {
                // Without layers the ice is hidden. The clamp below still names ice_1 then, so art
                // for 0 is never asked for, and a status of 5 shows ice_3.
                Part(brick, "Ice").Node.Active = layers > 0;
                Dress(brick, "Ice", $"ice_{Math.Clamp(layers, 1, 3)}");
            }),
            [Type.Switch] = new("Begins", two, static (brick, state) => Dress(brick, "Shutter", state == 1 ? "switch_on" : "switch_off")),
            [Type.InvsibleSwich] = new("Begins", two, static (brick, state) => Body(brick).Color = Color.White.WithAlpha(state == 1 ? 1 : 0.5f)),
            [Type.Campass] = new("Points", four,
                static (brick, side) => Dress(brick, "", "compass_" + ((string[])["north", "east", "south", "west"])[Math.Clamp(side, 0, 3)])),
            [Type.Portal] = new("", [], static (brick, end) => Dress(brick, "", end == 1 ? "portal_out_blue" : "portal_in_blue")),
            [Type.LockBox] = new("Keys", [.. Enumerable.Range(1, byte.MaxValue)], static (brick, keys) => Dress(brick, "", $"lock_box_{Math.Clamp(keys, 1, 4)}")),
            [Type.SpikedWall] = new("Steps", four, static (brick, side) => Dress(brick, "", "spiked_wall_" + sides[Math.Clamp(side, 0, 3)])),
            [Type.MoveTable] = new("Slides", [1, 2, 3], static (brick, side) => Dress(brick, "Chevrons", "slide_" + sides[Math.Clamp(side, 0, 3)])),
            [Type.HayStrack] = new("Fox", two, static (brick, fox) => Part(brick, "Fox").Node.Active = fox == 1),
            [Type.Lego] = new("Colour", [0, 1, 2, 3, 4], static (brick, colour) =>
                Body(brick).Sprite = brick.Need<BrickBase>().ColorSpriteList[Math.Clamp(colour, 0, 4)].img),
            [Type.RotationCan] = new("Points", four, static (brick, side) => Body(brick).Node.LocalAngle = -90 * side),
            [Type.InvisibleRotation] = new("Angle", [.. Enumerable.Range(0, byte.MaxValue + 1)], static (brick, angle) => Body(brick).Node.LocalAngle = angle),
            // Unharmed, and with the number that the maker has set.
            [Type.Washer] = new("", [], static (brick, _) =>
            {
                // Children without a PicNumberTxt are switched off, and BrickLook passes over
                // inactive children when it gathers its layers.
                foreach (var part in Body(brick).Node.Children)
                    part.Active = part.Get<PicNumberTxt>() is not null;
            }),
            [Type.Refrigerator] = new("Full cans", four, static (_, _) => { }),
            [Type.MissileLauncher2x2] = new("Rockets", [1, 2, 3, 4, 5, 6], static (_, _) => { }),
            // As high as the widest field.
            [Type.CandyHaw1] = new("Pieces", [.. Enumerable.Range(1, 21)], static (_, _) => { }),
            [Type.TrainHead] = new("Cells", [2, 3, 4, 5, 6, 7, 8, 9, 12, 13, 14, 15, 16, 17, 18, 19], Turn),
            [Type.TrainCabin] = new("Runs", [0, 10], Turn),
        };
        foreach (var truck in (Type[])[Type.Truck2x1, Type.Truck3x1, Type.Truck4x1, Type.Truck5x1])
            made[truck] = new("Drives", two, static (brick, side) => Body(brick).FlipX = side == 1);
        // Found by the beginning of their names, so a further kind named in this way gets its
        // states without an entry here.
        foreach (var light in BrickKind.All.Where(static kind => kind.Type.ToString().StartsWith("TrafficLight")))
            made[light.Type] = new("Drives", four, static (brick, side) =>
            {
                // All lamps get the same art: with status 2 each becomes traffic_down_on. Children
                // without a SpriteView give null, which OfType drops.
                foreach (var lamp in Body(brick).Node.Children.Select(static part => part.Get<SpriteView>()).OfType<SpriteView>())
                    lamp.Sprite = BrickTemplate.Art(lamps[Math.Clamp(side, 0, 3)]);
            }) { Signs = lamps };
        return made;
    }

    /// <summary>
    /// A train's status holds side and length in one number: from 10 on it is flipped, so 14 is a
    /// train of 4 cells to the other side, and 4 one of the same length unflipped.
    /// </summary>
    static void Turn(Node brick, int status) => Body(brick).FlipX = status >= 10;

    static SpriteView Body(Node brick) => brick.Need<BrickBase>().Sp!;

    /// <summary>
    /// An empty name means the body itself. Any other has to be the name of a child with a
    /// SpriteView, or this throws.
    /// </summary>
    static SpriteView Part(Node brick, string name) => name == "" ? Body(brick) : Body(brick).Node.Child(name)!.Need<SpriteView>();

    static void Dress(Node brick, string part, string art) => Part(brick, part).Sprite = BrickTemplate.Art(art);
}
