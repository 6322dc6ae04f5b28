/*
 * Checks how effects are loaded by key, shown from a pool and taken back when their time is over.
 * The constructor registers the small templates below and loads two of them, so a test starts with
 * spark and trail ready and no errors. Tests then play effects through GameEffectManager, let time
 * pass on Host, and count with Awake the copies still in the world.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class EffectPlayerTests : GameTest
{
    static GameEffectManager Effects => GameEffectManager.instance;

    [Template("Test/spark.prefab")]
    static Node BuildSpark() => new("spark", new EffectUnit { Key = "spark_fx" }, new Particles());

    /// <summary>
    /// Has the same key as spark on purpose. The constructor leaves it out, since loading it logs
    /// an error.
    /// </summary>
    [Template("Test/other.prefab")]
    static Node BuildOther() => new("other", new EffectUnit { Key = "spark_fx" });

    /// <summary>
    /// Two pieces at X = 0 and X = 1, so a test can tell which one is shown and carried.
    /// </summary>
    [Template("Test/trail.prefab")]
    static Node BuildTrail()
    {
        var trail = new CollectTrail { Radius = 0 };
        var node = new Node("trail", new EffectUnit { Key = "Cake_trail_fx" }, trail);
        for (var i = 0; i < 2; i++)
        {
            trail.Pieces.Add(new Node($"piece{i}"));
            node.Add(trail.Pieces[i]).LocalPosition = new Vector2(i, 0);
        }
        return node;
    }

    public EffectPlayerTests()
    {
        Assets.AddTemplates(typeof(EffectPlayerTests).Assembly);
        foreach (var name in new[] { "spark", "trail" })
            Load(name);
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Waits for the end of loading only. A wrong key shows up in Errors, not here.
    /// </summary>
    void Load(string name)
    {
        var load = TaskletController.DoTasklet(EffectDataBase.LoadSingleEffect($"Test/{name}.prefab"))!;
        Assert.True(Host.RunUntil(() => load.IsDone));
    }

    /// <summary>
    /// A copy that went back to the pool isn't found below the root, so 0 means that all were
    /// returned.
    /// </summary>
    static int Awake() => World.Root.GetAllBelow<EffectUnit>().Count;

    [Fact]
    public void TheFirstTemplateOfAKeyStays()
    {
        Load("other");
        Assert.Contains("key wrong:other--->spark_fx", Assert.Single(Errors));
        Assert.Equal("spark", EffectDataBase.GetEffect("spark_fx")!.Name);
        Assert.False(EffectDataBase.HasEffectLoaded(""));
        Effects.PlayEffect("unknown", default);
        Assert.Null(Effects.PlayUIEffect("unknown", null, default));
    }

    /// <summary>
    /// Later rounds may get a used copy, so place, size and colour must be set anew each time.
    /// </summary>
    [Fact]
    public void ACopyShowsAtOnceAndGoesBackAfterItsTime()
    {
        // Gives the field a scale of 1.25, which PlayEffect takes over, while PlayEffectGet below
        // keeps 1.
        var field = World.Root.Add(new Node("field", new LevelManager { mScaleV1 = new Vector2(1.25f) }));
        field.Active = false;
        for (var round = 0; round < 3; round++)
        {
            Effects.PlayEffect("spark_fx", new Vector2(3, 4), Color.Black);
            var shown = World.Find<EffectUnit>()!.Node;
            Assert.Equal((new Vector2(3, 4), 1.25f, Color.Black), (shown.Position, shown.Zoom, shown.Need<Particles>().StartColor));
            // Just short of the usual two seconds; the next 0.1 leads past them, to 2.05.
            Host.Run(1.95f);
            Assert.Equal(1, Awake());
            Host.Run(0.1f);
            Assert.Equal(0, Awake());
        }
        Assert.Equal(1, Effects.PlayEffectGet("spark_fx", default)!.Zoom);
        Host.Step(2);
        Assert.Equal(0, Awake());
    }

    /// <summary>
    /// A copy returned early still has a timer running, which must not take it from whoever gets it
    /// next.
    /// </summary>
    [Fact]
    public void AnOldTimerLeavesTheNextUserAlone()
    {
        var first = Effects.PlayEffectGet("spark_fx", default, 1)!;
        ObjPoolManager.Instance.Recyle(first);
        Host.Step(2);
        var copies = Enumerable.Range(0, 6).Select(_ => Effects.PlayEffectGet("spark_fx", default, 3)!).ToList();
        Assert.Contains(first, copies);
        // Two of the three seconds asked for, so all six must still show, the reused one too.
        Host.Run(2);
        Assert.Equal(6, Awake());

        // A copy may go with the screen it was shown on.
        var screen = World.Scene.Add(new Node("screen"));
        Effects.PlayLocalUIEffect("spark_fx", screen, default, 1);
        screen.Destroy();
        // Ends the six after four seconds in all, and lets the timer of the destroyed copy run out
        // without an error.
        Host.Run(2);
        Assert.Equal(0, Awake());
        Assert.Empty(Errors);
    }

    [Fact]
    public void ATrailCarriesItsPieceToTheCounter()
    {
        for (var round = 0; round < 2; round++)
        {
            // Without a counter it stays where it is.
            Effects.PlayTrailEffect(null, default, 1.25f, 1, "Cake_trail_fx");
            Host.Run(1);
            Assert.Equal(default, World.Find<CollectTrail>()!.Node.Position);
            Host.Run(0.4f);
            Assert.Equal(0, Awake());
        }

        // The trail finds its goal by this tag.
        var counter = World.Scene.Add(new Node("counter") { Tag = "TargetContainer" });
        counter.LocalPosition = new Vector2(11, 0);
        Effects.PlayTrailEffect(null, default, 1.25f, 1, "Cake_trail_fx");
        var trail = World.Find<CollectTrail>()!;
        Host.Run(0.2f);
        Assert.Equal([false, true], trail.Pieces.Select(piece => piece.Active));
        // With the 0.2 before, 0.825 seconds have passed. The piece is then about halfway from 1
        // to 11, near 6.
        Host.Run(0.1f + 0.05f + 0.475f);
        Assert.InRange(trail.Pieces[1].Position.X, 5, 7);
        Host.Run(0.5f);
        Assert.Equal(0, Awake());
        Assert.Empty(Errors);
    }
}
