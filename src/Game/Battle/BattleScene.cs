namespace BrickVolley;

/// <summary>The scene of normal, one-shot and survival levels.</summary>
static class BattleScene
{
    /// <summary>Between the bars of the screen.</summary>
    const float halfHeight = 7.19f, halfWidth = 5.4f, floor = -7;

    /// <summary>Balls start a little above the floor.</summary>
    static readonly Vector2 shootPlace = new(0, floor + 0.2f);

    [Template("Scenes/Battle")]
    static Node Build()
    {
        var scene = new Node("Battle", new MusicStarter());
        var camera = new Camera();
        scene.Add(new Node("BattleCamera", camera, new CameraAspect()));
        scene.Add(Walls());

        var battle = new BattleManager { BattleCamera = camera, AddWhiteBall = AddBall.BuildWhiteBall() };
        scene.Add(Background(battle));
        scene.Add(Balls(battle));
        scene.Add(BattleSigns.Build(battle, 2 * new Vector2(halfWidth, halfHeight)));
        battle.aimlineController = AimParts.Build(camera);
        scene.Add(battle.aimlineController.Node);
        scene.Add(new Node("BallManager", new BallManager()));
        scene.Add(Field());
        // Last, so that it finds everything when it is created.
        scene.Add(new Node("BattleManager", battle));
        return scene;
    }

    static Node Walls()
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
        battle.sr_CenterBg = Add("Center", 0, 0);
        battle.sr_CenterBg_Survival = Add("CenterSurvival", 0, 0);
        battle.sr_TopBg = Add("Top", halfHeight + 1.2f, 1);
        battle.sr_BottomBg = Add("Bottom", -halfHeight - 1.2f, 1);
        battle.SurvivalInvisibles = [battle.sr_CenterBg];
        battle.SurvivalVisibles = [battle.sr_CenterBg_Survival];
        return background;

        SpriteView Add(string name, float y, int order)
        {
            var view = new SpriteView { Order = order };
            var node = background.Add(new Node(name, view) { LocalPosition = new(0, y) });
            // Wide windows show more on both sides, high ones above and below.
            foreach (var side in (Vector2[])[-Vector2.UnitX, Vector2.UnitX, new(0, Math.Sign(y))])
                if (side != default)
                    node.Add(new Node("Beyond", new Reflection { Of = view, Side = side }, new SpriteView { Order = order }));
            return view;
        }
    }

    static Node Balls(BattleManager battle)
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
            var mark = balls.Add(new Node(name) { LocalPosition = shootPlace });
            var text = new WorldText { SortingLayer = "above_brick", Order = 20, Size = 40, Style = Tone.InkLetters };
            mark.Add(new Node("Text", text));
            return (text, mark.Add(new Node("Effect")));
        }
    }

    static Node Field()
    {
        var rect = new BattleRectArea { x = -halfWidth, y = floor, w = 2 * halfWidth, h = halfHeight - floor };
        var field = new Node("Field", rect);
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
            var controller = new LevelController { levelGrid = grid };
            controller.GridContainer = field.Add(new Node(name, controller, grid));
            controller.GridContainer.Add(grid.UnitsContainer);
            return controller;
        }
    }
}
