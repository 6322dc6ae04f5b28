namespace BrickVolley;

/// <summary>
/// Props. The player aims the hammer at one brick and the boxing glove at a row; double balls and rockets work at once.
/// What wouldn't do anything isn't spent.
/// </summary>
public sealed partial class BattleManager
{
    const float gloveTime = 0.2f;
    const float hammerTime = 1.5f;

    /// <summary>Between two rockets.</summary>
    const float rocketPause = 0.3f;

    /// <summary>Until a salvo has hit.</summary>
    public static float SalvoTime => GameSetting.mPropRocketNum * rocketPause + Rockets.FlightTime;

    /// <summary>Clicks that follow sooner belong together, and fire one salvo.</summary>
    const float doubleClick = 0.3f;

    float lastSalvo = float.NegativeInfinity;

    public bool HasJustFiredRockets => Clock.Now - lastSalvo < doubleClick;

    protected override void Insert_Enter()
    {
        _insertAniPlaying = false;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Guide_ClearLine, DoGuideCleanLine);
        InsertMask.Active = true;
    }

    protected override void Insert_Exit()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.Guide_ClearLine, DoGuideCleanLine);
        InsertMask.Active = ClearLineFx.Active = false;
    }

    protected override void Insert_Update()
    {
        InputHelper.CheckIsUI();
        if (_insertAniPlaying || InputHelper.GetTouches() is not [var touch, ..] || InputHelper.isUI)
            return;
        var at = BattleCamera.ToWorld(touch.Position);
        var cell = LevelManager.Instance.GetCellInBattleByWorldPos(at);
        if (touch.Phase != TouchPhase.Ended)
        {
            ClearLineFx.Active = curPropType == ItemType.BoxingGloves && cell is not null;
            if (cell is not null)
                ClearLineFx.Position = new(0, cell.CenterPos().Y);
        }
        else if (cell is not null)
        {
            Run(DoInsert(cell, at));
        }
    }

    /// <summary>The lesson chose the cell.</summary>
    void DoGuideCleanLine(EventArgsBase? chosen)
    {
        if (chosen is TEventArgs<GridCell> { Data: { } cell })
            Run(DoInsert(cell, cell.CenterPos()));
    }

    IEnumerator<Wait> DoInsert(GridCell cell, Vector2 at) => curPropType switch
    {
        ItemType.BoxingGloves => ClearRow(cell),
        ItemType.Hammer => HitOne(cell, at),
        _ => Nothing(),
    };

    IEnumerator<Wait> ClearRow(GridCell cell)
    {
        ClearLineFx.Active = false;
        if (!GlobalValue.isGuide && !IsFree(EPropType.CleanLine) && PlayerInfoHelper.Instance.GetItemOrReviveCardCountById(ConstantConfig.BOXING_BATTLE_INFO[0]) <= 0)
            yield break;
        cell = CorrectForLesson(cell);
        // What lasers remembered of the rows is from before they fell.
        LevelManager.Instance.ClearDic();
        var targets = LevelManager.Instance.GetHorizonBricks(cell, null, HarmType.Item).FindAll(static brick => brick.IsHurtBy(HarmType.Item));
        if (targets.Count == 0)
        {
            SayCannotUse();
            yield break;
        }
        GlobalValue.isGuide = false;
        ItemNumChange(EPropType.CleanLine);
        _insertAniPlaying = true;
        LevelManager.Instance.DoHurtToList(BrickBase.SureKill, targets, HarmType.Item, gloveTime);
        GameSoundManager.instance.playSound("sound_level_boxing_1");
        GameSoundManager.instance.playSoundDelay("sound_level_boxing_2", 0.3f);
        // The glove's row ends at the right wall, whatever the size of the cells.
        var size = cell.Node.LocalScale;
        GameEffectManager.instance.PlayEffectScale("cleanLine_fx", new((1 - size.X) * 12.5f - 7.2f, cell.CenterPos().Y), size);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_NORMAL_PROP);
        yield return Wait.Seconds(gloveTime);
        _insertAniPlaying = false;
        ChangeToPlay();
        yield return Wait.Seconds(0.8f);
        recycleWarning();
    }

    /// <summary>The lesson is about the row in the middle; a finger beside it means that one too.</summary>
    static GridCell CorrectForLesson(GridCell cell)
    {
        if (!GlobalValue.isGuide || LevelManager.Instance.GetLevelNum() != 11)
            return cell;
        return cell.ToPoint().Y switch
        {
            5 => cell.GetUpCell(),
            7 => cell.GetDownCell(),
            _ => cell,
        } ?? cell;
    }

    IEnumerator<Wait> HitOne(GridCell cell, Vector2 at)
    {
        var unit = cell.Unit;
        if (unit is null && !FindCloud(at, out unit))
            yield break;
        if (unit?.Get<BrickBase>() is not { } brick)
        {
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_NORMAL_PROP);
            ChangeToPlay();
            yield break;
        }
        var targets = unit.Get<Cake>()?.GetBrickBaseByCell(cell) ?? [brick];
        if (!brick.ItemT || !targets.Exists(static target => target.IsHurtBy(HarmType.Item)))
        {
            SayCannotUse();
            yield break;
        }
        ItemNumChange(EPropType.Hammer);
        if (unit.UnitPrefabKey == BrickType.Cloud)
            unit.Node.Send("StopMove");
        foreach (var target in targets)
            LevelManager.Instance.DoHurtToABrick(target, BrickBase.SureKill, HarmType.Item, hammerTime);
        foreach (var wait in HarmAni(cell))
            yield return wait;
    }

    /// <summary>Clouds hang between the cells. False when there is nothing for the hammer.</summary>
    bool FindCloud(Vector2 at, out CellUnit? unit)
    {
        unit = null;
        if (Physics.Ray(at, default, layers: 1 << Stage.WallLayer | 1 << Stage.BrickLayer) is not { } hit)
        {
            SayCannotUse();
            return false;
        }
        unit = hit.Collider.Node.Parent?.Get<CellUnit>();
        return unit?.Get<BrickBase>() is null || unit.UnitPrefabKey == BrickType.Cloud;
    }

    /// <summary>The hammer flies from its button to the cell.</summary>
    IEnumerator<Wait> HarmAni(GridCell cell)
    {
        _insertAniPlaying = true;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_NORMAL_PROP);
        ChangeToPlay();
        var button = World.Find("PropBox")?.Position ?? standing.Start;
        var hammer = GameEffectManager.instance.PlayUIEffect("hammer_fx", UIManager.Ins.mUIRoot, button, 2.1f);
        GameSoundManager.instance.playSound("sound_level_hammer_1");
        yield return Wait.Seconds(0.2f);
        hammer?.MoveTo(OnScreens(cell.CenterPos()), 0.7f);
        yield return Wait.Seconds(1);
        GameSoundManager.instance.playSound("sound_level_hammer_2");
        yield return Wait.Frame;
        recycleWarning();
        _insertAniPlaying = false;
    }

    /// <summary>As many balls again, for this round.</summary>
    public void UseDoubleBalls()
    {
        curPropType = ItemType.AddBall;
        DoRoundAddBalls(standing.Balls);
        GameEffectManager.instance.PlayEffect("doubleBall_fx", BallShootPosT[0].Position);
        ItemNumChange(EPropType.DoubleBall);
        standing.CanDoubleBalls = false;
        GameSoundManager.instance.playSound("sound_level_double");
    }

    /// <summary>Rockets for the bricks that are worth it, one after the other. False without a target.</summary>
    /// <param name="from">Where they start, on the screen.</param>
    public bool UseRockets(Vector2 from)
    {
        if (GetMissileTargetWithExtra() is null)
        {
            SayCannotUse();
            return false;
        }
        lastSalvo = Clock.Now;
        curPropType = ItemType.Rocket;
        Run(Salvo());
        ItemNumChange(EPropType.CleanFive);
        return true;

        IEnumerator<Wait> Salvo()
        {
            for (var i = 0; i < GameSetting.mPropRocketNum; i++)
            {
                ShootRocket(from);
                yield return Wait.Seconds(rocketPause);
            }
        }
    }

    void ShootRocket(Vector2 from)
    {
        Vector2 place;
        // The brick knows of it already, so that the next rocket looks for another one.
        if (GetMissileTargetWithExtra() is { } target)
        {
            place = Rockets.Strike(this, target);
            GameSoundManager.instance.playSound("sound_rocket_big_fly");
            GameSoundManager.instance.playSoundDelay("sound_rocket_big_boom", Rockets.FlightTime);
        }
        else
        {
            place = LevelManager.Instance.GetRandomCellInBattle().CenterPos();
        }
        GameEffectManager.instance.ShootShakeRocket(from, OnScreens(place), Rockets.FlightTime);
    }

    static void SayCannotUse() => EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ShowHarmCannotUse);

    static IEnumerator<Wait> Nothing()
    {
        yield break;
    }

    /// <summary>The first use in each try at the level that teaches it.</summary>
    static bool IsFree(EPropType prop) => battlepageControl?.IsFree(prop switch
    {
        EPropType.Hammer => ConstantConfig.HAMMER_GUIDE_NAME,
        EPropType.CleanLine => ConstantConfig.CLEARLINE_GUIDE_NAME,
        EPropType.DoubleBall => ConstantConfig.DOUBLEBALL_GUIDE_NAME,
        EPropType.CleanFive => ConstantConfig.CLEANFIVE_GUIDE_NAME,
        _ => "",
    }) == true;

    /// <summary>Books one use of a prop; a trial from the editor costs nothing.</summary>
    public void ItemNumChange(EPropType prop)
    {
        if (LevelManager.IsTest)
            return;
        PlayerInfoManager.instance.PlusPropUseCount((int)prop);
        var isFree = IsFree(prop);
        if (isFree)
            battlepageControl!.Release();
        else
            PlayerInfoManager.instance.ChangeProp(prop, -1);
        var type = prop.ToString();
        AnalyticsCtrl.Instance.G_item_use(type, isFree ? G_item_use_g_use_type._guide : G_item_use_g_use_type._normal,
            LevelManager.Instance.GetLevelNum(), attempt.Shots, (int)attempt.Seconds, Math.Max(0, Player.PropNums[(int)EPropType.Resurrection]), Player.PropUseCounts[(int)prop]);
        AnalyticHelper.User_Current_Item(type);
    }
}
