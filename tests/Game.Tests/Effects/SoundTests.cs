/*
 * Exercises the sound manager, the music starter and the choice of tunes. Most checks count the
 * sounds begun during an action by comparing the numbers of two probe sounds, while others look at
 * loudness, stored preferences or collected errors. Time moves just with Host.Run, so delays and
 * locks are tested to the hundredth of a second.
 */
namespace BrickVolley.Tests;

public class SoundTests : GameTest
{
    static GameSoundManager Sounds => GameSoundManager.instance;

    /// <summary>How many sounds begin meanwhile: they are numbered.</summary>
    int Begun(Action during, float seconds = 0)
    {
        var before = Sounds.playSound("button");
        during();
        Host.Run(seconds);
        // Both probes take a number too: if the first gets 7 and two sounds begin, the last gets
        // 10, and 10 - 7 - 1 = 2.
        return Sounds.playSound("button") - before - 1;
    }

    [Fact]
    public void TheSwitchesAreRememberedAndWorkAlone()
    {
        Assert.True(Sounds.musicOpen && Sounds.voiceOpen);
        Assert.Equal((1, 1), (Preferences.GetInt("music"), Preferences.GetInt("voice")));
        Sounds.voiceOpen = false;
        Assert.Equal((1, 0), (Preferences.GetInt("music"), Preferences.GetInt("voice")));
        Assert.True(Sounds.musicOpen);
        // The choice has to outlast the manager's node.
        Sounds.Node.DestroyNow();
        Assert.False(Sounds.voiceOpen);
    }

    [Fact]
    public void QuickRepeatsAreDropped()
    {
        void Hit() => Sounds.playSoundByLock("sound_brick_collision", 0.07f);
        Assert.Equal(1, Begun(() =>
        {
            for (var i = 0; i < 10; i++)
                Hit();
        }, 0.05f));
        // 0.05 s have passed inside the count, so this makes 0.08 s, just over the lock of 0.07 s.
        Host.Run(0.03f);
        Assert.Equal(1, Begun(Hit));
    }

    /// <summary>Twenty bombs at once would otherwise swing together, far beyond what a device can play.</summary>
    [Fact]
    public void TheSameAtTheSameMomentIsHeardOnce()
    {
        float Loudness() => Audio.Find(Sounds.playSound("sound_brick_vertical"))!.Loudness;
        // The second one still gets a number and can be found, but is silent; 0.1 s later the
        // sound is at full loudness again.
        Assert.Equal((1, 0), (Loudness(), Loudness()));
        Host.Run(0.1f);
        Assert.Equal(1, Loudness());
    }

    [Fact]
    public void DelayedSoundsOutliveTheirScene()
    {
        Sounds.playSoundDelay("sound_rocket_boom", 1.5f);
        World.Scene.DestroyNow();
        // 1.4 s lie before the delay of 1.5 s, and the next 0.2 s cross it, although the scene is
        // gone.
        Assert.Equal(0, Begun(() => { }, 1.4f));
        Assert.Equal(1, Begun(() => { }, 0.2f));
    }

    [Fact]
    public void MusicStartsOnceWhenLoadingIsOver()
    {
        World.Scene.Add(new Node("", new MusicStarter { startKey = "bg" }));
        Assert.Equal(0, Begun(() => { }, 2));
        MusicStarter.IsFinishedLoading = true;
        Assert.Equal(1, Begun(() => { }, 2));
        // Asking for the key that is already playing begins nothing; another key does.
        Assert.Equal(0, Begun(() => Sounds.randomLoopMusic("bg")));
        Assert.Equal(1, Begun(() => Sounds.randomLoopMusic("levelbg")));
        // The next scene ends it, and may want the same again.
        Scenes.Load("MainMenu");
        Host.Run(0.5f);
        Assert.Equal(1, Begun(() => Sounds.randomLoopMusic("levelbg")));
        Assert.Empty(Errors);
    }

    [Fact]
    public void EachBattleHasAnotherTuneAndARetryTheSame()
    {
        foreach (var tune in Tunes.All)
            Assert.NotNull(Assets.Find<Sound>(string.Format(GameSoundManager.MusicPath, tune)));
        string Enter(string tag, int number)
        {
            LevelManager.Entry = new(tag, number);
            return Tunes.Of("levelbg");
        }
        // Kept outside both loops, so the first level of a mode is also compared with level 60 of
        // the mode before.
        var (last, lastAtHome) = ("", "");
        foreach (var tag in new[] { LevelMetrix.NORMAL_LEVEL, LevelMetrix.SURVIVAL, LevelMetrix.ONE_BALL_LEVEVEL })
            for (var number = 1; number <= 60; number++)
            {
                var tune = Enter(tag, number);
                Assert.NotEqual(last, tune);
                var atHome = Tunes.Of("bg");
                Assert.NotEqual(lastAtHome, atHome);
                Assert.Equal(atHome, Tunes.Of("bg"));
                // Entering the same battle again must give the same tune. The home tune is read
                // once more afterwards, as the next battle is compared with that one.
                Assert.Equal(tune, Enter(tag, number));
                (last, lastAtHome) = (tune, Tunes.Of("bg"));
            }
    }

    [Fact]
    public void AMissingSoundIsToldOnce()
    {
        Assert.Equal(0, Sounds.playSound("none"));
        Assert.Equal(0, Sounds.playSound("none"));
        // Stopping a number that was not given out adds no error.
        Sounds.stopSound(99);
        Assert.Single(Errors);
    }
}
