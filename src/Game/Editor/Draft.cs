namespace BrickVolley;

/// <summary>A level on the drawing board. It knows no screen: whoever shows it hears of each change.</summary>
public sealed partial class Draft
{
    /// <summary>How many of each target there were at the last change.</summary>
    readonly int[] present;

    /// <summary>Numbers of units are never given twice while the level is open.</summary>
    int lastId;

    public Draft(LevelData level)
    {
        Level = level;
        SavedAs = Header.Number;
        // Old files have fewer slots.
        Array.Resize(ref Header.TargetTypes, Targets);
        Array.Resize(ref Header.TargetNumbers, Targets);
        lastId = Math.Max(0, level.list.Select(static unit => unit.Id).DefaultIfEmpty().Max());
        present = Array.ConvertAll(Header.TargetTypes, level.CountFor);
    }

    public const int Targets = 3;

    public LevelData Level { get; }

    public LevelConfigStruct Header => Level.levelConfig;

    /// <summary>Rows that one sees at once.</summary>
    public int PageRows => LevelMetrix.FindRowSizeByCol(Header.Col);

    public int Pages => Math.Max(1, Header.Row / PageRows);

    /// <summary>The number under which it was opened or saved.</summary>
    public int SavedAs { get; set; }

    /// <summary>Since it was opened or saved.</summary>
    public bool IsChanged { get; set; }

    public Action? Changed { get; set; }

    public int TotalHits => Level.list.Sum(static unit => unit.HpValue);

    /// <summary>After everything that changes the level.</summary>
    public void Touch()
    {
        IsChanged = true;
        Lock.ShareKeys(Level);
        CountTargets();
        Changed?.Invoke();
    }

    /// <summary>Who asks for all there are goes on asking for all.</summary>
    void CountTargets()
    {
        for (var slot = 0; slot < Targets; slot++)
        {
            var now = Level.CountFor(Header.TargetTypes[slot]);
            if (now != present[slot] && Header.TargetNumbers[slot] == present[slot])
                Header.TargetNumbers[slot] = now;
            present[slot] = now;
        }
    }

    /// <summary>False where the level would ask for nothing, or twice for the same: the slot keeps what it had.</summary>
    public bool SetWinTarget(int slot, WinConditonType type)
    {
        var types = Header.TargetTypes.ToArray();
        types[slot] = type;
        if (types.All(static other => other == WinConditonType.None) || type != WinConditonType.None && types.Count(other => other == type) > 1)
            return false;
        Header.TargetTypes[slot] = type;
        Header.TargetNumbers[slot] = present[slot] = Level.CountFor(type);
        Touch();
        return true;
    }

    /// <summary>Whatever is still to be settled before a save; gives the broken rule that matters most.</summary>
    public LevelFault? Finish()
    {
        // A level that nobody touched stays as it is.
        if (IsChanged)
            Refrigerator.HideBottles(Level);
        return new LevelRules(Level).Check().OrderBy(static fault => fault.CanWait).FirstOrDefault();
    }
}
