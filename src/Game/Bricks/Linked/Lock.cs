using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Each of its keys opens one of its locks, and the last one the box. Nothing else hurts it.</summary>
public sealed class Lock : BrickBehaviour
{
    SpriteView body = null!;

    /// <summary>With one lock, two and so on.</summary>
    Sprite[] sps = [];

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.LockBox, "lock_box_1", Immune | Incurable)
        {
            Points = new(57, 2500), Burst = "gift", Collects = WinConditonType.Lock, Letters = [new('l')], Parts = Build, Tie = CountKeys,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var pictures = Enumerable.Range(1, 4).Select(static locks => BrickTemplate.Art("lock_box_" + locks));
        brick.Add(new Lock { body = brick.Picture, sps = [.. pictures] });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.05f, Tilt = 4 });
        brick.Root.Need<DieCollectAble>().trailSp = BrickTemplate.Art("lock_box_1_open");
    }

    static void CountKeys(CellUnitData box, LevelData level)
    {
        var keys = level.list.Count(key => key.Kind.Type == BrickType.BrickKey && Of(key, level) == box);
        if (keys > 0)
            box.HpValue = keys;
    }

    /// <summary>The box that a key was drawn for: the nearest, if nothing says otherwise.</summary>
    public static CellUnitData? Of(CellUnitData key, LevelData level)
    {
        if (key.GetCellUnitValue(CellUnitDataType.LINKID) is >= 0 and var id)
            return level.list.Find(unit => unit.Id == id);
        return level.list.Where(static unit => unit.Kind.Type == BrickType.LockBox).MinBy(box => level.Distance(box, key));
    }

    /// <summary>Gives each key a box, the nearest that still wants one. Where all have what they need, nothing changes.</summary>
    public static void ShareKeys(LevelData level)
    {
        var boxes = level.list.Where(static unit => unit.Kind.Type == BrickType.LockBox).ToList();
        var keys = level.list.Where(static unit => unit.Kind.Type == BrickType.BrickKey).ToList();
        if (boxes.Count == 0 || boxes.Sum(KeysOf) == keys.Count && boxes.TrueForAll(box => KeysOf(box) == box.HpValue))
            return;
        foreach (var key in keys)
            key.SetCellUnitValue(CellUnitDataType.LINKID, -1);
        foreach (var key in keys)
            key.SetCellUnitValue(CellUnitDataType.LINKID,
                boxes.OrderBy(box => KeysOf(box) >= box.HpValue).ThenBy(box => level.Distance(box, key)).First().Id);

        int KeysOf(CellUnitData box) => keys.Count(key => key.GetCellUnitValue(CellUnitDataType.LINKID) == box.Id);
    }

    protected override void OnEnable() => Run(Begin());

    /// <summary>Keys may have gone while it still waited for its row.</summary>
    IEnumerator<Wait> Begin()
    {
        yield return Wait.FrameEnd;
        if (!this.Alive())
            yield break;
        var (field, waiting) = (LevelManager.Instance.battleLevelController.levelGrid, LevelManager.Instance.levelController);
        var id = unit.GetCellUnitValue(CellUnitDataType.ID);
        var keys = field.unitList.Concat(waiting.levelGrid.unitList).Count(unit =>
            unit.UnitPrefabKey == BrickType.BrickKey && unit.Datalist.ValueOf(CellUnitDataType.LINKID) == id
                && unit.Get<BrickBase>() is { isDie: false });
        var hadKeys = waiting.CurLevelData!.list.Exists(unit =>
            unit.Kind.Type == BrickType.BrickKey && unit.GetCellUnitValue(CellUnitDataType.LINKID) == id);
        if (hadKeys && keys < brick.hp)
            brick.ReduceHpWithOutCheck(brick.hp - keys);
        Show();
    }

    /// <summary>Message: a key opened a lock.</summary>
    void DoReduceHp()
    {
        GameSoundManager.instance.playSoundByLock("sound_brick_lock", 0.05f);
        Get<Wobble>()?.Shake();
        Show();
    }

    void Show() => body.Sprite = sps[Math.Clamp(brick.hp, 1, sps.Length) - 1];
}
