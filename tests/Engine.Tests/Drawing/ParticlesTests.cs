/*
 * Tests particles and the camera's shake by running the host for a set time and looking at the
 * result. Look draws the particles into a Recorder that keeps the place and colour of each quad,
 * so a test can count and measure them.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public sealed class ParticlesTests : WorldTest
{
    sealed class Recorder : Painter
    {
        internal readonly List<(Vector2 Place, Color Color)> Quads = [];

        public override void Quad(Sprite? sprite, in Matrix3x2 place, Rect area, Rect uv, Color color, float glow = 0) =>
            Quads.Add((place.Translation, color));

        public override void Mesh(Sprite? sprite, in Matrix3x2 place, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> triangles, Color tint, float glow = 0) { }
    }

    static List<(Vector2 Place, Color Color)> Look(Particles particles)
    {
        var recorder = new Recorder();
        particles.CallDraw(recorder, Color.White);
        return recorder.Quads;
    }

    static Particles Add(Particles particles)
    {
        World.Scene.Add(new Node("Effect", particles));
        return particles;
    }

    [Fact]
    public void ABurstFliesAndEndsWithoutTouchingTheGamesChance()
    {
        // The same seed must give the same number again after the burst has flown, which fails if
        // the particles draw from the game's Rng.
        Rng.Seed(3);
        var next = Rng.Int(0, 1000000);
        Rng.Seed(3);
        var burst = Add(new Particles { Burst = 10, Life = 0.5f, Speed = 2, Delay = 0.1f, Seed = 4, Colors = [Color.White] });
        Assert.Empty(Look(burst));
        Host.Run(0.35f);
        var seen = Look(burst);
        Assert.Equal(10, seen.Count);
        // After the delay of 0.1, the particles have flown for 0.25 seconds at speed 2, which is
        // 0.5 from the node.
        Assert.All(seen, one => Assert.Equal(0.5f, one.Place.Length(), 0.05f));
        Assert.Equal(next, Rng.Int(0, 1000000));
        Assert.True(burst.IsPlaying);
        Host.Run(0.3f);
        Assert.False(burst.IsPlaying);
        Assert.Empty(Look(burst));

        burst.Play(Color.Black);
        Host.Run(0.35f);
        // The burst has its own seed, so a second play repeats the places exactly and only the
        // colour differs.
        Assert.Equal(seen.Select(one => (one.Place, Color.Black)), Look(burst));
    }

    [Fact]
    public void AStreamStaysWhereTheNodeWasAndStops()
    {
        var stream = Add(new Particles { Rate = 100, IsLooping = true, Life = 10, Speed = 0, StaysInWorld = true });
        Look(stream);
        for (var i = 0; i < 60; i++)
        {
            stream.Node.LocalPosition += new Vector2(1 / 60f, 0);
            Host.Step();
            Look(stream);
        }
        var places = Look(stream).Select(one => one.Place.X).ToList();
        // Sixty frames make one second, which at this rate gives about 100 particles. The node
        // moves one unit in that time, so neighbours lie about 0.01 apart.
        Assert.InRange(places.Count, 99, 102);
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, 0.005f, 0.02f));
        stream.Stop();
        // They live for 10 seconds, so stopping ends the supply but takes none away.
        Host.Run(1);
        Assert.Equal(places.Count, Look(stream).Count);
        stream.Node.Active = false;
        // Waking starts the stream anew, without the old particles.
        stream.Node.Active = true;
        Assert.InRange(Look(stream).Count, 0, 1);
    }

    [Fact]
    public void AShakeCalmsDownWhereItBegan()
    {
        var camera = new Camera();
        World.Scene.Add(new Node("Camera", camera));
        camera.Shake(0.7f, new Vector2(0.2f, 0), 150, 50);
        var widest = 0f;
        for (var i = 0; i < 41; i++)
        {
            Host.Step();
            widest = MathF.Max(widest, MathF.Abs(camera.Offset.X));
            // The limit falls evenly to zero over 0.7 seconds: at i = 21 half the time is gone,
            // which leaves 0.1 and the tolerance.
            Assert.InRange(MathF.Abs(camera.Offset.X), 0, 0.2f * (1 - i / 60f / 0.7f) + 0.01f);
            Assert.Equal(0, camera.Offset.Y);
        }
        // Without the lower bound, a camera that never moved would pass.
        Assert.InRange(widest, 0.05f, 0.2f);
        Host.Step(5);
        Assert.Equal(default, camera.Offset);
    }
}
