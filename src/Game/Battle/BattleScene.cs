/*
 * Builds the node tree of a battle in code and hands its pieces to the battle's fields as it goes.
 * The parameterless Build makes a BattleManager and its background, then passes both to the shared
 * Build, which takes any BattleBase with its own background and floor height. Walls, signs and the
 * field's rectangle are measured from the same half width and half height, so a change to these
 * constants moves them together.
 */
namespace BrickVolley;

/// <summary>The scene of normal, one-shot and survival levels, and what every battle's scene is made of.</summary>
static class BattleScene
{
    /// <summary>Between the bars of the screen.</summary>
    const float halfHeight = 7.19f, halfWidth = 5.4f;

    [Template("Scenes/Battle")]
    static Node Build()
    {
        var battle = new BattleManager();
        var scene = Build("Battle", battle, Background(battle), floor: -7);
        // Has to follow the shared Build, which puts the battle into the node that this needs.
        battle.Node.Add(new OneShootBattleManager());
        return scene;
    }

    /// <param name="floor">Where balls come home.</param>
    internal static Node Build(string name, BattleBase battle, Node background, float floor)
    {
        var scene = new Node(name, new MusicStarter());
        var camera = new Camera();
        scene.Add(new Node("BattleCamera", camera, new CameraAspect()));
        scene.Add(Walls(floor));
        scene.Add(background);
        (battle.BattleCamera, battle.AddWhiteBall) = (camera, AddBall.BuildWhiteBall());
        // They start a little above the floor.
        scene.Add(Balls(battle, new(0, floor + 0.2f)));
        scene.Add(BattleSigns.Build(battle, 2 * new Vector2(halfWidth, halfHeight)));
        battle.aimlineController = AimParts.Build(camera);
        scene.Add(battle.aimlineController.Node);
        scene.Add(new Node("BallManager", new BallManager()));
        scene.Add(Field(floor));
        // Last, so that it finds everything when it is created.
        scene.Add(new Node(battle.GetType().Name, battle));
        return scene;
    }

    /// <summary>
    /// Each centre lies half a thickness outside the field, so the inner faces meet its edges: the
    /// right wall sits at 5.4 + 2 = 7.4 and begins at 5.4, and a floor of -7 puts the bottom one at
    /// -9. At 30 long they overlap at the corners and leave no gap.
    /// </summary>
    static Node Walls(float floor)
    {
        const float thickness = 4;
        var walls = new Node("Walls");
        Add("Left", new(-halfWidth - thickness / 2, 0), new(thickness, 30));
        Add("Right", new(halfWidth + thickness / 2, 0), new(thickness, 30));
        Add("Top", new(0, halfHeight + thickness / 2), new(30, thickness));
        Add("Bottom", new(0, floor - thickness / 2), new(30, thickness)).Tag = "BottomWall";
        return walls;

        Node Add(string name, Vector2 place, Vector2 size) =>
            walls.Add(new Node(name, new BoxCollider { Size = size }) { LocalPosition = place, Layer = Stage.WallLayer });
    }

    static Node Background(BattleManager battle)
    {
        var background = new Node("Background");
        var scenery = background.Add(FieldScenery.Build(battle));
        background.Add(new Node("Shades", new BrickShades { SortingLayer = "grid", Order = -1 }));
        background.Add(PictureWink.Build());
        battle.sr_CenterBg_Survival = Add("CenterSurvival", 0, 0);
        battle.sr_TopBg = Add("Top", halfHeight + 1.2f, 1);
        battle.sr_BottomBg = Add("Bottom", -halfHeight - 1.2f, 1);
        // Only the centre changes with the mode. Top and bottom are in neither list, because both
        // modes paint them with pictures of their own.
        battle.SurvivalInvisibles = [scenery];
        battle.SurvivalVisibles = [battle.sr_CenterBg_Survival];
        return background;

        SpriteView Add(string name, float y, int order)
        {
            var view = new SpriteView { Order = order };
            // A y of 0 marks a centre picture, which Wide mirrors to the sides only. The others
            // are also mirrored away from the centre: upward for the top, downward for the bottom.
            background.Add(Wide(name, view)).LocalPosition = new(0, y);
            if (y != 0)
                Reflect(view, new(0, Math.Sign(y)));
            return view;
        }
    }

    /// <summary>Wide windows show more on both sides, high ones above and below.</summary>
    internal static Node Wide(string name, SpriteView view)
    {
        var node = new Node(name, view);
        Reflect(view, -Vector2.UnitX);
        Reflect(view, Vector2.UnitX);
        return node;
    }

    /// <summary>
    /// Copies the view's order once, so it must be set before the view comes here; a later change
    /// would not reach the reflection.
    /// </summary>
    static void Reflect(SpriteView view, Vector2 side) =>
        view.Node.Add(new Node("Beyond", new Reflection { Of = view, Side = side }, new SpriteView { Order = view.Order }));

    static Node Balls(BattleBase battle, Vector2 shootPlace)
    {
        var balls = new Node("Balls");
        battle.BallShootPosT = balls.Add(new Node("ShootPosition") { LocalPosition = shootPlace });
        // Only a measure of the next ball.
        battle.CurBallContainer = balls.Add(new Node("NextBall") { Active = false });
        (battle.BallConterTxt, battle.StartBallEffectConainter) = Mark("BallsToShoot");
        (battle.BallFallConterTxt, battle.EndBallEffectConainter) = Mark("BallsHome");
        return balls;

        // The battle moves it to where the balls lie.
        (WorldText, Node) Mark(string name)
        {
            // Text and effect node both hang on the mark and follow it when it moves, though only
            // those two are returned.
            var mark = balls.Add(new Node(name) { LocalPosition = shootPlace });
            var text = new WorldText { SortingLayer = "above_brick", Order = 20, Size = 40, Style = Tone.InkLetters };
            mark.Add(new Node("Text", text));
            return (text, mark.Add(new Node("Effect")));
        }
    }

    static Node Field(float floor)
    {
        // Starts at the lower left corner and spans the space between the walls' inner faces: with
        // a floor of -7 it is 10.8 wide and 7.19 + 7 = 14.19 high.
        var rect = new BattleRectArea { x = -halfWidth, y = floor, w = 2 * halfWidth, h = halfHeight - floor };
        var field = new Node("Field", rect);
        // The initializer calls Grid before this node joins the field, so both grids already hang
        // there when the level manager is added.
        field.Add(new Node("LevelManager", new LevelManager
        {
            BattleRect = rect,
            CellContainerT = field,
            levelController = Grid("WaitingRows", isAwake: false),
            battleLevelController = Grid("Rows", isAwake: true),
        }));
        return field;

        // What still waits must sleep: it stands where the field is, and balls and rays would find it.
        LevelController Grid(string name, bool isAwake)
        {
            var grid = new LevelGrid
            {
                CellPrefab = new Node("Cell", new GridCell()),
                CellChunkPrefab = new Node("Cells"),
                UnitsContainer = new Node("Units") { Active = isAwake },
            };
            // Controller and grid share one node that stays active in both cases; only the units'
            // container below it sleeps.
            var controller = new LevelController { levelGrid = grid };
            controller.GridContainer = field.Add(new Node(name, controller, grid));
            controller.GridContainer.Add(grid.UnitsContainer);
            return controller;
        }
    }
}
