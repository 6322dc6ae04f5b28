/*
 * Checks what rays, sweeps, points, circles and boxes find, and that asking does not allocate.
 * Queries fill the lists hits or found, which the tests then read as names in one string. Names
 * keeps the order of the hits, which is by distance; Found is sorted, because the area queries are
 * compared without regard to order.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class QueryTests : PhysicsTest
{
    readonly List<RayHit> hits = [];
    readonly List<Collider> found = [];

    string Names => string.Join(" ", hits.Select(hit => hit.Collider.Node.Name));

    string Found => string.Join(" ", found.Select(collider => collider.Node.Name).Order());

    [Fact]
    public void RaysFindWhatTheyPassAndWhereTheyStart()
    {
        Layers.Define(5, "Brick");
        Box("far", new(500, 0), Vector2.One).Layer = 5;
        Box("start", default, Vector2.One).Layer = 5;
        Box("near", new(3, 0), Vector2.One);
        Put("gate", new(5, 0), new CircleCollider { IsTrigger = true });
        Put("line", new(7, 0), new EdgeCollider { Points = [new(0, -1), new(0, 1), new(2, 1), new(2, -1)] });
        Box("aside", new(3, 2), Vector2.One);
        // Destroy takes the node down later, but a query must pass it over at once.
        Box("gone", new(1.5f, 0), new(0.1f, 1)).Destroy();
        Ball(new(9.5f, 0), default);

        // The direction is not of length one, yet distances come out in units: the near box begins
        // at 3 - 0.5 = 2.5.
        Physics.Ray(hits, default, new(0.1f, 0));
        Assert.Equal("start near gate line ball far", Names);
        // A ray that starts inside a shape hits it at distance 0 and has no normal. The line is
        // crossed at 7 and again at 9, but is listed once.
        Assert.Equal([0, 2.5f, 4.5f, 7, 9.3f, 499.5f], hits.Select(hit => hit.Distance));
        Assert.Equal([default, new(-1, 0)], hits.Take(2).Select(hit => hit.Normal));

        // The reach of 8 ends before the ball at 9.3.
        Physics.Ray(hits, default, new(1, 0), 8, triggers: false);
        Assert.Equal("start near line", Names);
        Physics.Ray(hits, default, new(1, 0), layers: Layers.Mask("Brick"));
        Assert.Equal("start far", Names);
        // Without a direction the ray finds what covers its start.
        Physics.Ray(hits, new(3.2f, 0.2f), default);
        Assert.Equal("near", Names);
        Assert.Equal("near", Physics.Ray(new(1, 0), new(1, 0))!.Value.Collider.Node.Name);
        Assert.Null(Physics.Ray(new(1, 0), new(0, -1)));
    }

    [Fact]
    public void CirclesAndBoxesFindWhatTheyCover()
    {
        Box("turned", new(3, 0), new(2, 2), 45);
        Put("disc", new(0, 3), new CircleCollider());
        Put("triangle", new(-3, 0), new PolygonCollider { Points = [new(0, 0), new(1, 0), new(0, 1)] });

        var hit = Physics.Sweep(new(3, 9), 0.5f, new(0, -1))!.Value;
        // The point is where the circle's middle is at the touch: half the box's diagonal plus the
        // radius.
        Near(new(3, MathF.Sqrt(2) + 0.5f), hit.Point);
        Physics.At(found, new(3, 1.3f));
        Assert.Equal("turned", Found);
        // This would lie in the box if it were not turned, but is beyond its slanted side: 0.8 +
        // 0.9 is more than 1.414.
        Physics.At(found, new(2.2f, 0.9f));
        Assert.Equal("", Found);
        Physics.InCircle(found, default, 2.6f);
        Assert.Equal("disc triangle turned", Found);
        // Overlaps the box around the triangle, but not the triangle: its nearest corner lies
        // beyond the long side.
        Physics.InBox(found, new(-2.4f, 0.6f, 1, 1));
        Assert.Equal("", Found);
        // Now that corner is inside the triangle. The opposite one, at (-0.4, 2.6), is 0.57 from
        // the disc's middle and so just misses it.
        Physics.InBox(found, new(-2.6f, 0.3f, 2.2f, 2.3f));
        Assert.Equal("triangle", Found);
    }

    [Fact]
    public void NothingIsAllocatedOnceTheListsAreLargeEnough()
    {
        Walls(new(-5, -5, 10, 10));
        for (var i = 0; i < 30; i++)
            Box("brick", new(i % 6 - 3, i / 6 - 2), new(0.8f));
        var balls = Enumerable.Range(0, 50).Select(i => Ball(new(i * 0.1f - 2, -4), new(i - 25, 18))).ToList();
        void Ask()
        {
            for (var i = 0; i < 20; i++)
            {
                Physics.Ray(hits, new(-4, i * 0.1f), new(1, 0.2f));
                Physics.Ray(new(-4, i * 0.1f), new(1, 0.2f));
                Physics.InCircle(found, default, i * 0.1f);
                Physics.InBox(found, new(0, 0, i * 0.1f, 1));
            }
        }

        // The first round lets the lists grow to the size they need. The second asks the same
        // again and is the one measured.
        Ask();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Ask();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
