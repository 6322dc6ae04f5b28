namespace BrickVolley;

/// <summary>The rabbit's way to its box, and what lies in it.</summary>
[Box(UIKey.UI_SurGuide, address, ShowMask = false)]
public sealed class GuideSurvivalPanel : SurvivalGuide
{
    const string address = "Assets/Prefabs/UI/Guide/GuideSurvivalPanel.prefab";

    protected override Step[] Steps => LevelManager.LevelNumberToLoad switch
    {
        1 => [new("RabbitInBattle119", "tutorial_adventure_new_mobile"), new("GoldBoxInBattle123", "tutorial_adventure_new_clearance")],
        2 => [new("MoveTableInBattle132", "tutorial_adventure_new_mobile_platform")],
        5 => [new("VineInBattle112", "tutorial_adventure_new_vine")],
        9 => [new("SpikedWallInBattle231", "tutorial_adventure_new_spikes")],
        13 => [new("SulfuricAcidInBattle99", "tutorial_adventure_new_sulfate")],
        _ => [],
    };

    [Template(address)]
    static Node Build() => Build(new GuideSurvivalPanel());

    /// <summary>Whoever rides on a tram, and what may fall into the acid and close the gap.</summary>
    protected override IEnumerable<BrickBase> ShownWith(BrickBase brick)
    {
        var isAcid = brick.Node.Get<SulfuricAcid>() is not null;
        for (var cell = brick.Node.Get<CellUnit>()?.GetMainCell()?.GetUpCell(); cell is not null; cell = cell.GetUpCell())
            if (cell.Unit is { } above && (isAcid || above.UnitPrefabKey == BrickType.Rabbit) && above.Get<BrickBase>() is { } shown)
                yield return shown;
    }

    /// <summary>At its corner, since the hand is larger than most of these things.</summary>
    protected override Vector2 PlaceOf(BrickBase brick)
    {
        var (corner, middle) = (brick.Node.Position, brick.CenterPos());
        return new(2 * middle.X - corner.X, corner.Y);
    }

    protected override void Remember(bool isLast)
    {
        if (!isLast || Settings.SurvivalGuides.Contains(LevelManager.LevelNumberToLoad))
            return;
        Settings.SurvivalGuides.Add(LevelManager.LevelNumberToLoad);
        Manager.SaveSettingDataToDisk();
    }
}
