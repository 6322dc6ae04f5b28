/*
 * Sends a truck to and fro along its row, one drive for each BrickTurn. The field direction holds
 * the side of the next drive, while Ride holds the side that is shown; the two differ from the
 * start of a drive until Glide reports its end. OnEnable brings both into line, and RecyleInPool
 * lets the next use read its side from the status again.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Drives in each turn as far as it can the way it looks, and then looks back.</summary>
public sealed class Truck : Component
{
    const float driveTime = 1;

    /// <summary>Of its next drive: -1 left, 1 right.</summary>
    public int direction = -1;

    bool isInit;

    CellUnit cellUnit => field ??= Node.Need<CellUnit>();

    Ride ride => field ??= Node.Need<Ride>();

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        Row(BrickType.Truck2x1, 77, 2, "ice_cream"), Row(BrickType.Truck3x1, 78, 3, "oranges"),
        Row(BrickType.Truck4x1, 79, 4, "milk"), Row(BrickType.Truck5x1, 80, 5, "presents"),
    ];

    /// <summary>
    /// Strength grows with length, from 0.6 for two cells to 1.5 for five. The letter '}' brings
    /// status 1, which OnEnable turns into a start to the right.
    /// </summary>
    static BrickKind Row(BrickType type, int scoreId, int columns, string load) => new(type, $"truck_{columns}x1", Numbered | Moves)
    {
        Size = (columns, 1), Points = new(scoreId, 500), Burst = load, Collects = WinConditonType.Truck,
        Letters = [new('{', Strength: 0.3f * columns), new('}', Strength: 0.3f * columns, Status: 1)],
        Template = $"48_Truck/Truck{columns}x1/TruckInBattle{columns}x1", Parts = Build,
    };

    static void Build(BrickTemplate brick)
    {
        // On the load, beside the driver.
        var number = brick.Number!.Node;
        number.LocalPosition = brick.Center + new Vector2(0, brick.Kind.Columns == 3 ? -0.01f : 0.07f);
        var dust = WheelDust.Add(brick, brick.Kind.Columns);
        // Must come before Ride, which multiplies the scale and adds to the angle of the same
        // body. Longer trucks sway less: Tilt is 2.5 for two cells and 1 for five.
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.008f, Softness = 0.16f / brick.Kind.Columns, Tilt = 5f / brick.Kind.Columns });
        // A negative lead puts the number behind the middle: 0.19 to the right of it when the
        // truck looks left, and to the left when it looks right.
        brick.Add(new Ride { Body = brick.Picture, Sides = [(number, -0.19f)], Dust = dust });
        brick.Add(new Glide());
        brick.Add(new Truck());
    }

    protected override void OnEnable()
    {
        // Only the first enabling reads the status; later ones keep the side that the drives have
        // reached.
        if (!isInit)
            direction = cellUnit.mStatus == 0 ? -1 : 1;
        isInit = true;
        ride.Face(direction, atOnce: true);
    }

    /// <summary>Message: it is the bricks' turn.</summary>
    void BrickTurn()
    {
        if (cellUnit.GetMainCell() is not { } start)
            return;
        var goal = start;
        while (goal.Neighbour(direction, 0) is { } next && LevelManager.Instance.HasRoom(cellUnit, next))
            goal = next;
        // Turned before the glide starts, so that its callback already finds the new side.
        direction = -direction;
        if (goal == start)
        {
            ride.Face(direction);
            return;
        }
        GameSoundManager.instance.playSoundByLock("sound_brick_truck", 0.2f);
        Node.Need<Glide>().To(goal, driveTime, then: () => ride.Face(direction));
    }

    /// <summary>Message: the cab tips over. On its way it still looks ahead.</summary>
    void die() => Wreck.Play(Node.Need<BrickBase>(), ride.Looks);

    void RecyleInPool() => isInit = false;
}
