/*
 * Tests the lazily made Singleton with three small classes: a slow constructor, a public one, and
 * one that fails the first time. A last test covers SerializableDictionary, which is stored as a
 * list of keys and a list of values.
 */
namespace BrickVolley.Tests.Core;

public class SingletonTests
{
    sealed class Slow : Singleton<Slow>
    {
        public static int Made;

        Slow()
        {
            // The pause keeps the first construction open long enough for the other threads to
            // arrive during it.
            Thread.Sleep(20);
            Interlocked.Increment(ref Made);
        }
    }

    sealed class Open : Singleton<Open>
    {
        public Open()
        {
        }
    }

    sealed class FailsOnce : Singleton<FailsOnce>
    {
        static bool failed;

        FailsOnce()
        {
            if (failed)
                return;
            failed = true;
            throw new InvalidOperationException("not yet");
        }
    }

    [Fact]
    public void Threads_that_ask_at_once_share_one_instance()
    {
        var got = new Slow[8];
        // ToArray matters: a lazy query would build new threads for the second loop, and joining
        // threads that were not started throws.
        var threads = got.Select((_, i) => new Thread(() => got[i] = Slow.Instance)).ToArray();
        foreach (var thread in threads)
            thread.Start();
        foreach (var thread in threads)
            thread.Join();

        Assert.Equal(1, Slow.Made);
        Assert.All(got, one => Assert.Same(got[0], one));
    }

    [Fact]
    public void A_class_without_a_private_constructor_is_refused_each_time()
    {
        // Asked twice, because the refusal must not leave behind an instance or a different error.
        for (var i = 0; i < 2; i++)
            Assert.Equal("Non-Public Constructor() not found in " + typeof(Open).FullName,
                Assert.Throws<MissingMethodException>(() => Open.Instance).Message);
    }

    [Fact]
    public void After_a_failed_construction_the_next_call_tries_again()
    {
        // Throws wants the exact type, so the constructor's own exception has to arrive without a
        // reflection wrapper around it.
        Assert.Equal("not yet", Assert.Throws<InvalidOperationException>(() => FailsOnce.Instance).Message);
        Assert.NotNull(FailsOnce.Instance);
    }

    [Fact]
    public void The_dictionary_survives_being_stored_as_two_lists()
    {
        var stored = new SerializableDictionary<string, int> { ["a"] = 1, ["b"] = 2 };
        stored.OnBeforeSerialize();
        // The second call must refill the lists, not append to them, or "a" and "b" would be
        // stored twice.
        stored.OnBeforeSerialize();

        // The "old" entry has to vanish when the lists are read.
        var read = new SerializableDictionary<string, int> { ["old"] = 0 };
        read.keys.AddRange(stored.keys);
        read.values.AddRange(stored.values);
        read.OnAfterDeserialize();
        Assert.Equal([("a", 1), ("b", 2)], read.Select(pair => (pair.Key, pair.Value)));

        // The lists keep their content after reading, so one more value makes 2 keys against 3
        // values.
        read.values.Add(3);
        Assert.StartsWith("there are 2 keys and 3 values", Assert.Throws<InvalidOperationException>(read.OnAfterDeserialize).Message);
    }
}
