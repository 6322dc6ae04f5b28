/*
 * Shows the scenery behind the bricks, for levels in a row or for each land and hour, and two
 * volleys in front of it. Visit reads the bricks of one level, gives them the number of another,
 * lets the caller change the data and starts the battle through HudPlaces.Play. FieldLands starts
 * one battle and then exchanges the backgrounds and the scenery in it.
 */
namespace BrickVolley.Pictures;

/// <summary>What lies behind the bricks.</summary>
static class FieldPlaces
{
    /// <summary>Ten levels in a row.</summary>
    [Place(Seconds = 300)]
    static IEnumerator<Wait> FieldHours(Hand hand)
    {
        for (var number = 11; number <= 20; number++)
        {
            yield return hand.Run(Visit(hand, number, number));
            yield return hand.Film("hour" + number, 1, 0);
        }
    }

    /// <summary>Every hour of every land.</summary>
    [Place(Seconds = 900)]
    static IEnumerator<Wait> FieldLands(Hand hand)
    {
        yield return hand.Run(Visit(hand, 27, 27));
        var battle = BattleManager.Instance;
        // Visits 11 lands with 10 hours each, 110 pictures with a second before each, so it takes
        // close to two minutes at least. The two backgrounds depend on the land alone and are set
        // once for it; the scenery changes with the hour.
        for (var land = 1; land <= 11; land++)
        {
            SpriteHelper.SetSpriteRender(battle.sr_TopBg, string.Format(ConstValue.BattleTopThemePath, land));
            SpriteHelper.SetSpriteRender(battle.sr_BottomBg, string.Format(ConstValue.BattleBottomThemePath, land));
            for (var hour = 1; hour <= 10; hour++)
            {
                World.Find<FieldScenery>()!.Show(land, hour);
                yield return Wait.Seconds(1);
                // Two digits keep the files in order by name, as in land02_10 and land10_01.
                yield return hand.Film($"land{land:D2}_{hour:D2}", 1, 0);
            }
        }
    }

    /// <summary>Many balls in a picture that breaks easily.</summary>
    [Place]
    static IEnumerator<Wait> LongVolley(Hand hand)
    {
        yield return hand.Run(Visit(hand, 17, 26, static level =>
        {
            // The 90 balls meet bricks of 2 to 10 hits, spread by cell: cell 40 leaves 4 when
            // divided by 9 and gets 6.
            level.levelConfig.InitBallCount = 90;
            foreach (var unit in level.list)
                unit.HpValue = 2 + unit.CellIndex % 9;
        }));
        BattleManager.Instance.doFire(new(-0.32f, 1));
        yield return hand.Film("long", 12, 0.45f);
    }

    /// <summary>The last brick goes, and the whole picture lights up once more.</summary>
    [Place]
    static IEnumerator<Wait> PictureGone(Hand hand)
    {
        // The goal is replaced so that clearing the bricks is what wins the level.
        yield return hand.Run(Visit(hand, 19, 29, static level => level.levelConfig.TargetTypes = [WinConditonType.AllBrick]));
        BattleManager.Instance.doFire(new(0.35f, 1));
        yield return Wait.Seconds(1);
        // Strikes a second after the shot, with far more harm than usual hit points, so that the
        // bricks go together.
        BattleManager.Instance.DoHarmAll(9999, HarmType.Item);
        yield return hand.Film("gone", 20, 0.1f);
    }

    /// <param name="board">The level whose bricks are shown as those of another one.</param>
    static IEnumerator<Wait> Visit(Hand hand, int board, int number, Action<LevelData>? change = null)
    {
        // Filled by the callback while the load runs, so it may be read only after that has
        // finished.
        LevelData? level = null;
        yield return hand.Run(LevelController.LoadFromSteamingAsset(board, (_, read) => level = read));
        level!.levelConfig.Number = number;
        // Comes after the number is set and before the battle starts, so a caller can overrule the
        // level's data, and its changes are there from the first frame.
        change?.Invoke(level);
        yield return hand.Run(HudPlaces.Play(hand, level));
    }
}
