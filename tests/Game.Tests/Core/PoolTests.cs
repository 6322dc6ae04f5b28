/*
 * Follows copies through ObjPoolManager: handed out, given back, used again, and finally dropped
 * when idle or when memory runs low. Template builds a node whose PoolAble carries the pool's key,
 * and Coin counts how often it was given back.
 */
namespace BrickVolley.Tests;

public class PoolTests : GameTest
{
    sealed class Coin : Component
    {
        public int Recycled;

        /// <summary>
        /// Private and without a caller in this class, so it is reached by its name; renaming it
        /// would leave Recycled at 0.
        /// </summary>
        void RecyleInPool() => Recycled++;
    }

    static Node Template(string key) =>
        new("coin", new PoolAble { ObjTypeInPool = key, RecyleInPoolTag = true }, new Coin());

    static ObjPoolManager Pools => ObjPoolManager.Instance;

    [Fact]
    public void ACopyIsUsedAgainAndComesBackAsleep()
    {
        var template = Template("coin");
        var first = Pools.Get(template, 0);
        Assert.True(first.IsActive);
        Pools.Recyle(first);
        // Giving the same copy back twice must count once and log nothing, or it could be handed
        // to two users.
        Pools.Recyle(first);
        Assert.Equal(1, first.Need<Coin>().Recycled);
        var second = Pools.Get(template);
        Assert.Same(first, second);
        Assert.False(second.IsActive);
        Assert.Equal(1, second.Need<PoolAble>().Use);
        Assert.NotSame(second, Pools.Get(template));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AnIdlePoolShrinksAndLowMemoryDropsEffects()
    {
        foreach (var key in new[] { "hit_fx", "Logo_fx", "coin" })
        {
            Pools.AllocateAPool(Template(key), 3);
            Pools.Recyle(Pools.Get(key));
        }
        Host.Run(1);
        // From here a frame lasts a second, which makes the long waits cheap. All five copies
        // survive the first 60 seconds, then the number falls gradually to one; the range 2 to 4
        // leaves the exact pace open.
        Host.FrameTime = 1;
        Host.Run(59);
        Assert.Equal(5, Copies());
        Host.Run(3);
        Assert.InRange(Copies(), 2, 4);
        Host.Run(10);
        Assert.Equal(1, Copies());

        // Of the two keys ending in "_fx" only "hit_fx" goes, and asking for it by key then
        // throws.
        Pools.OnLowMemory();
        Assert.False(Pools.ContainPool("hit_fx"));
        Assert.True(Pools.ContainPool("Logo_fx"));
        Assert.True(Pools.ContainPool("coin"));
        Assert.Throws<InvalidOperationException>(() => Pools.Get("hit_fx"));
        Host.Run(100);
        Assert.Empty(Errors);
    }

    /// <summary>The pool's own one counts too.</summary>
    static int Copies() => World.Root.GetAllBelow<Coin>(withInactive: true).Count(coin => coin.Node.Name == "coin");

    [Fact]
    public void AnOrphanIsDestroyedOrFoundsAPool()
    {
        var orphan = World.Scene.Add(Template("orphan"));
        Pools.Recyle(orphan);
        Assert.False(orphan.Alive());
        Assert.Single(Errors);
        Pools.Recyle(World.Scene.Add(Template("founder")), withCreatePool: true, maxCount: 1);
        Assert.True(Pools.ContainPool("founder"));
        var list = ListPool<int>.Get();
        ListPool<int>.Add(list);
        // A list already in the pool is refused, since two later callers would otherwise share it.
        Assert.Throws<InvalidOperationException>(() => ListPool<int>.Add(list));
    }
}
