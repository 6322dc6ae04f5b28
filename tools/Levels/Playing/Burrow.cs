/*
 * Plays turns of the rabbit's field on a model, without moving the real units. The constructor
 * reads the units once. After that a scene comes in, Take unpacks it into places, grid and
 * isCareless, the private methods change these, and Keep packs them into a new scene. Turn lets
 * the rabbit walk, then moves the others; LookAhead adds the scenes a search can branch into.
 * Calls share this working state, so they must not overlap.
 */
namespace BrickVolley.Levels;

/// <summary>
/// The rabbit's field as a good player thinks of it: where everybody goes after a volley, and what bricks have to do with that.
/// A scene says for each thing where it stands, as a text, so that scenes are quickly compared.
/// </summary>
public sealed class Burrow
{
    public enum End { None, Won, Lost }

    /// <summary>
    /// Places are stored as cell index plus one, so that cell 0 isn't mistaken for this.
    /// </summary>
    const char gone = '\0';

    /// <summary>Added to the place of spikes that have stepped forward.</summary>
    const int isOut = 1000;

    /// <summary>
    /// The order must stay: an index here is also the position in a scene and the number in the
    /// grid.
    /// </summary>
    readonly CellUnit[] things;
    readonly int columns, rows;
    readonly int rabbit;

    // The scene in work
    readonly char[] places;
    /// <summary>
    /// Index of the thing that covers each cell, or -1; row 0 is the lowest.
    /// </summary>
    readonly int[] grid;
    /// <summary>
    /// What At has come across since the turn began; LookAhead takes its choices from it.
    /// </summary>
    readonly HashSet<int> seen = [];

    /// <summary>It steps into acid.</summary>
    bool isCareless;

    public string Now { get; }

    public Burrow()
    {
        var field = LevelManager.Instance.battleLevelController.levelGrid;
        (columns, rows) = (field.ColCount, field.RowCount);
        things = [.. field.unitList.Where(static unit => unit.GetMainCell() is not null)];
        // It is -1 without a rabbit; Turn needs one, since Walk looks up its place.
        rabbit = Array.FindIndex(things, static unit => unit.UnitPrefabKey == BrickType.Rabbit);
        // The extra last character holds isCareless, so scenes that differ only in that stay
        // distinct.
        places = new char[things.Length + 1];
        grid = new int[columns * rows];
        for (var i = 0; i < things.Length; i++)
            places[i] = (char)(things[i].GetMainCell()!.Index + 1 + (things[i].Get<SpikedWall>() is { IsOut: true } ? isOut : 0));
        isCareless = rabbit >= 0 && things[rabbit].Get<Rabbit>()!.IsCareless;
        Now = Keep();
    }

    /// <summary>Where a thing stands in a scene; nothing when it is gone.</summary>
    public int? PlaceIn(string scene, CellUnit thing) => scene[Array.IndexOf(things, thing)] is not gone and var place ? (place - 1) % isOut : null;

    string Keep()
    {
        places[^1] = isCareless ? '1' : '0';
        return new(places);
    }

    /// <summary>
    /// Has to run before anything reads the grid, which a scene doesn't contain.
    /// </summary>
    void Take(string scene)
    {
        scene.CopyTo(places);
        isCareless = places[^1] == '1';
        Array.Fill(grid, -1);
        for (var i = 0; i < things.Length; i++)
            if (places[i] != gone)
                Fill(i, i);
    }

    /// <summary>
    /// Spikes out at cell 42 are stored as 1043, and (1043 - 1) % 1000 gives 42 again.
    /// </summary>
    int PlaceOf(int thing) => (places[thing] - 1) % isOut;

    void Fill(int thing, int with)
    {
        for (var y = 0; y < things[thing].RowCount; y++)
            for (var x = 0; x < things[thing].ColCount; x++)
                grid[PlaceOf(thing) + y * columns + x] = with;
    }

    void Move(int thing, int to)
    {
        // Old cells are cleared first because a large thing's new cells may overlap them.
        Fill(thing, -1);
        places[thing] = (char)(to + 1 + (places[thing] > isOut ? isOut : 0));
        Fill(thing, thing);
    }

    /// <summary>A neighbouring cell, or -1 beyond the rim.</summary>
    int Beside(int cell, int right, int up)
    {
        // Column and row are checked apart, so that nothing wraps: with 10 columns, right of cell
        // 9 is -1, not cell 10.
        var (x, y) = (cell % columns + right, cell / columns + up);
        return cell >= 0 && x >= 0 && x < columns && y >= 0 && y < rows ? y * columns + x : -1;
    }

    int Beside(int cell, Direction way) => way switch
    {
        Direction.Up => Beside(cell, 0, 1),
        Direction.Down => Beside(cell, 0, -1),
        Direction.Left => Beside(cell, -1, 0),
        _ => Beside(cell, 1, 0),
    };

    /// <summary>What stands there; whoever looks depends on it.</summary>
    CellUnit? At(int cell)
    {
        if (cell < 0 || grid[cell] < 0)
            return null;
        // Immune things still block, but they can't be removed and so offer no choice.
        if (!things[grid[cell]].Kind.Is(BrickTraits.Immune))
            seen.Add(grid[cell]);
        return things[grid[cell]];
    }

    public string Without(string scene, IEnumerable<CellUnit> dead)
    {
        Take(scene);
        foreach (var unit in dead)
            Remove(Array.IndexOf(things, unit));
        return Keep();
    }

    void Remove(int thing)
    {
        // Units unknown to the model arrive as -1, and a bomb may already have taken others.
        if (thing < 0 || places[thing] == gone)
            return;
        var place = PlaceOf(thing);
        Fill(thing, -1);
        // Must precede the bomb's loop, or two bombs in one line would set each other off without
        // end.
        places[thing] = gone;
        var kind = things[thing].UnitPrefabKey;
        if (kind is BrickType.HorizontalBomb or BrickType.VerticalBomb)
            for (var cell = 0; cell < grid.Length; cell++)
                if (grid[cell] >= 0 && !things[grid[cell]].Kind.Is(BrickTraits.Immune)
                    && (kind == BrickType.HorizontalBomb ? cell / columns == place / columns : cell % columns == place % columns))
                    Remove(grid[cell]);
    }

    /// <summary>The rabbit walks, then trams and spikes go.</summary>
    public (End End, string Scene) Turn(string scene)
    {
        seen.Clear();
        Take(scene);
        var end = Walk();
        if (end == End.None)
            end = MoveOthers();
        return (end, Keep());
    }

    End Walk()
    {
        var start = PlaceOf(rabbit);
        // The rabbit walks to the right; this is the cell it would tread on, not the one it
        // enters.
        var floor = Beside(start, 1, -1);
        if (At(Beside(start, 0, -1)) is { UnitPrefabKey: BrickType.Vine } || !IsFloor(floor))
            return End.None;
        // An empty cell passes IsFloor only above acid, and ends the walk here because At gives
        // null.
        while (At(floor) is { StopRabbit: false, StandDie: false } && Beside(floor, 1, 0) is var next && IsFloor(next))
            floor = next;
        // From above the last floor it drops past whatever doesn't obstruct it, if need be to the
        // bottom row.
        var landing = Beside(floor, 0, 1);
        while (Beside(landing, 0, -1) is >= 0 and var below && At(below) is not { RabbitObstruct: true })
            landing = below;
        isCareless = At(Beside(landing, 0, -1)) is not { } ground || !ground.UnSulfuricAcidUp && isCareless;
        Move(rabbit, landing);
        return Arrive();
    }

    bool IsFloor(int floor)
    {
        // Both cells above must be inside the field and free. A floor of -1 fails here too, so
        // callers needn't check.
        for (var up = 1; up <= 2; up++)
            if (Beside(floor, 0, up) is var above && (above < 0 || At(above) is { RabbitObstruct: true }))
                return false;
        // Whatever stands there decides alone; acid one or two cells beneath counts only for an
        // empty cell.
        return At(floor)?.ForRabbitStand ?? isCareless && (IsAcid(Beside(floor, 0, -1)) || IsAcid(Beside(floor, 0, -2)));

        bool IsAcid(int cell) => At(cell) is { UnitPrefabKey: BrickType.SulfuricAcid };
    }

    End Arrive()
    {
        // Deadly ground comes first: a rabbit on it loses even beside a box.
        var place = PlaceOf(rabbit);
        return At(Beside(place, 0, -1)) is { StandDie: true } ? End.Lost
            : IsBox(Beside(place, -1, 0)) || IsBox(Beside(place, 1, 0)) ? End.Won
            : End.None;

        bool IsBox(int cell) => At(cell) is { UnitPrefabKey: BrickType.GoldBox };
    }

    End MoveOthers()
    {
        // Passengers follow only after the loop, when trams and spikes have taken their new
        // places.
        var rides = new List<(int Passenger, int Goal, Direction Way)>();
        for (var i = 0; i < things.Length; i++)
        {
            if (places[i] == gone)
                continue;
            var (kind, way, start) = (things[i].UnitPrefabKey, (Direction)things[i].mStatus, PlaceOf(i));
            if (kind == BrickType.SpikedWall && Step(i, way))
                return End.Lost;
            if (kind != BrickType.MoveTable || way == Direction.Up)
                continue;
            // A goal of -1 is no cell, so the tram runs until something blocks it.
            var goal = Slide(i, way, -1);
            if (goal != start && Beside(start, 0, 1) is >= 0 and var above && grid[above] is >= 0 and var passenger
                && things[passenger].Get<Passenger>() is not null)
                rides.Add((passenger, Beside(goal, 0, 1), way));
        }
        foreach (var (passenger, goal, way) in rides)
            Slide(passenger, way, goal);
        // Anything left in the bottom row loses. Otherwise a ride may have carried the rabbit to a
        // box or onto deadly ground, so its place is judged again.
        return things.Index().Any(thing => places[thing.Index] != gone && PlaceOf(thing.Index) < columns) ? End.Lost
            : rides.Count > 0 ? Arrive()
            : End.None;
    }

    /// <summary>As far as it can, or to the goal.</summary>
    int Slide(int thing, Direction way, int goal)
    {
        while (PlaceOf(thing) != goal && Beside(PlaceOf(thing), way) is var next && HasRoom(thing, next))
            Move(thing, next);
        return PlaceOf(thing);
    }

    bool HasRoom(int thing, int at)
    {
        // The whole footprint needs room, not counting the thing's own cells. Blockers are noted
        // by At, as their removal would change how far it gets.
        for (var y = 0; y < things[thing].RowCount; y++)
            for (var x = 0; x < things[thing].ColCount; x++)
                if (Beside(at, x, y) is var cell && (cell < 0 || At(cell) is { } other && other != things[thing]))
                    return false;
        return true;
    }

    /// <summary>Whether the spikes strike the rabbit.</summary>
    bool Step(int spikes, Direction faces)
    {
        var (isBack, place) = (places[spikes] > isOut, PlaceOf(spikes));
        var next = Beside(place, isBack ? SpikedWall.Opposite(faces) : faces);
        if (next < 0)
            return false;
        // Spikes that come up from below strike whoever stands above the gap.
        var struck = faces == Direction.Up && grid[next] < 0 ? Beside(next, 0, 1) : next;
        if (!isBack && struck >= 0 && grid[struck] == rabbit)
        {
            // The grid was read without At, so the spikes are noted here: without them the rabbit
            // would survive.
            seen.Add(spikes);
            return true;
        }
        if (HasRoom(spikes, next))
        {
            Move(spikes, next);
            // Move keeps the old state, so the switch between out and back comes after it. Blocked
            // spikes keep theirs and try the same step next turn.
            places[spikes] = (char)(next + 1 + (isBack ? 0 : isOut));
        }
        return false;
    }

    /// <summary>The turn as it comes, and the scenes in which one of the bricks that matter for it is gone before.</summary>
    public (End End, string After, List<(CellUnit Brick, string Scene)> Choices) LookAhead(string scene)
    {
        // Take and Remove don't call At, so seen stays unchanged while the loop walks through it.
        // Each choice starts from the scene before the turn.
        var (end, after) = Turn(scene);
        var choices = new List<(CellUnit, string)>();
        foreach (var thing in seen)
            if (things[thing].UnitPrefabKey != BrickType.Vine || IsAwake(scene, thing))
            {
                Take(scene);
                Remove(thing);
                choices.Add((things[thing], Keep()));
            }
        return (end, after, choices);
    }

    /// <summary>A vine can be hurt while it holds the rabbit.</summary>
    bool IsAwake(string scene, int vine) => (scene[rabbit] - 1) % isOut == (scene[vine] - 1) % isOut + columns;
}
