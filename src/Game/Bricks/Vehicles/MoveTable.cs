/*
 * Turns the unit's status into a sliding direction and, on each BrickTurn, walks cell by cell to
 * the farthest one that has room. BrickTurn claims that goal on the grid first and then starts
 * Depart, which blinks the chevrons and only afterwards sets the Glide and the passenger going.
 * The grid is thus ahead of the picture for a while, which is why Depart is handed both cells
 * instead of asking the unit where it stands.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Slides in each turn as far as it can, with the rabbit or the gold box that stands on it.</summary>
public sealed class MoveTable : BrickBehaviour
{
    const float blink = 0.1f, slideTime = 0.5f;

    /// <summary>Of the pictures of its chevrons, by <see cref="Direction"/>.</summary>
    static readonly string[] ways = ["up", "down", "left", "right"];

    public SpriteView Chevrons = null!;

    /// <summary>
    /// Clamping keeps an odd status inside the table: 7 becomes 3, the index of "right".
    /// </summary>
    Direction way => (Direction)Math.Clamp(unit.mStatus, 0, ways.Length - 1);

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.MoveTable, "move_table", Numbered | Optional)
        {
            Burst = "tram", Template = "64_MoveTable/MoveTableInBattle", Parts = Build,
            Letters = [Letter('>', Direction.Right), Letter('<', Direction.Left), Letter('v', Direction.Down)],
        },
    ];

    static BrickLetter Letter(char letter, Direction way) => new(letter, Hits: 300, Status: (int)way);

    static void Build(BrickTemplate brick)
    {
        (brick.Unit.StopRabbit, brick.Unit.UnSulfuricAcidUp) = (true, true);
        var chevrons = brick.AddDetail("slide_right", "Chevrons");
        chevrons.Node.LocalPosition = new(0, 0.1f);
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.1f, Tilt = 3 });
        brick.Add(new Glide());
        brick.Add(new MoveTable { Chevrons = chevrons });
    }

    protected override void OnEnable()
    {
        Chevrons.Sprite = BrickTemplate.Art("slide_" + ways[(int)way]);
        Chevrons.Node.Active = true;
    }

    /// <summary>Message: it is the bricks' turn.</summary>
    void BrickTurn()
    {
        if (way == Direction.Up || unit.GetMainCell() is not { } start)
            return;
        var goal = start;
        while (goal.Neighbour(way) is { } next && LevelManager.Instance.HasRoom(unit, next))
            goal = next;
        if (goal == start)
            return;
        // The cells are taken at once, so that nothing else goes there.
        unit.MyGrid.PlaceUnit(unit, goal, false);
        // Three blinks of 0.1 and 0.05 more make 0.35 seconds, just past the moment when Depart
        // starts the glide.
        BattleBase.Running?.WaitCounterPlusThenMinus(3 * blink + 0.05f);
        Run(Depart(start, goal));
    }

    IEnumerator<Wait> Depart(GridCell start, GridCell goal)
    {
        for (var i = 0; i < 3; i++)
        {
            // Dark, lit, dark: the line after the loop lights them for good.
            Chevrons.Node.Active = i == 1;
            yield return Wait.Seconds(blink);
        }
        Chevrons.Node.Active = true;
        GameSoundManager.instance.playSoundByLock("sound_brick_tram", 0.2f);
        Node.Need<Glide>().To(goal, slideTime);
        // Searched above the old cell, because the table itself is already registered at the goal
        // while its passenger is not.
        start.GetUpCell()?.Unit?.Get<Passenger>()?.FollowMove(goal.GetUpCell(), way);
    }
}
