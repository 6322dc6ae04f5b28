namespace BrickVolley;

/// <summary>Plays sounds and music by the names of their files, and keeps the player's two switches.</summary>
public sealed class GameSoundManager : VantorSingleton<GameSoundManager>
{
    public const string SoundPath = "Assets/Sounds/{0}.ogg";
    public const string MusicPath = "Assets/Music/{0}.ogg";

    const string hit = "sound_brick_collision";

    /// <summary>Semitones from one hit to the next, all on the music's scale: a volley plays a tune instead of hammering one note.</summary>
    static readonly int[] hitTune = [0, 3, 5, 3, 8, 5, 3, 0, -2, 0, 3, 5, 3, 0, -2, -4];

    readonly HashSet<string> soundLocks = [];
    readonly HashSet<string> missing = [];
    bool mMusicOpen, mVoiceOpen;
    string? curKey;
    int hits;
    int curMusic;

    public static GameSoundManager instance => Instance;

    public bool musicOpen
    {
        get => mMusicOpen;
        set => Switch(ref mMusicOpen, value, "music", Channel.Music);
    }

    public bool voiceOpen
    {
        get => mVoiceOpen;
        set => Switch(ref mVoiceOpen, value, "voice", Channel.Sound);
    }

    /// <returns>The number by which it can be stopped; 0 when there is no such sound.</returns>
    public int playSound(string key, bool loop = false) => Play(SoundPath, key, 1, loop, Channel.Sound, key == hit ? hitTune[hits++ % hitTune.Length] : 0);

    /// <summary>With what it belongs to: neither in a pause of the battle nor after an undo.</summary>
    public void playSoundDelay(string key, float delay) => TaskletHandler.instance.StartStaticTasklet(After(delay, () => playSound(key)));

    public int playSoundUI(string key) => Play(SoundPath, key, 1, false, Channel.UiSound);

    /// <summary>At most once in so many seconds; what comes between is dropped.</summary>
    public void playSoundByLock(string key, float keepTime)
    {
        if (!soundLocks.Add(key))
            return;
        playSound(key);
        Run(After(keepTime, () => soundLocks.Remove(key)));
    }

    /// <summary>Once.</summary>
    public int playMusic(string key) => Play(MusicPath, key, 1, false, Channel.Music);

    /// <summary>Over and over.</summary>
    public int playMusic(string key, float volume) => Play(MusicPath, key, volume, true, Channel.Music);

    /// <summary>Unpacks the tune that comes next, and lets go of the last one: each takes some 14 MB.</summary>
    public static void PrepareMusic(string key)
    {
        var last = Tunes.Last(key);
        var tune = Tunes.Of(key);
        if (last != tune && last != "" && FindMusic(last) is { } old)
            Audio.Release(old);
        if (FindMusic(tune) is { } music)
            Audio.Prepare(music);
    }

    static Sound? FindMusic(string tune) => Assets.Find<Sound>(string.Format(MusicPath, tune));

    /// <summary>Changes over to other music; the same goes on undisturbed, unless a change of scene has ended it.</summary>
    public void randomLoopMusic(string key)
    {
        if (key == curKey && Audio.Find(curMusic) is { IsEnding: false })
            return;
        curKey = key;
        curMusic = playMusic(Tunes.Of(key), 1);
    }

    public void stopSound(int id) => Audio.Find(id)?.Stop();

    public void stopSoundDelay(int id, float delay) => Run(After(delay, () => stopSound(id)));

    protected override void OnInit()
    {
        Scenes.Keep(Node);
        voiceOpen = Preferences.GetInt("voice", 1) == 1;
        musicOpen = Preferences.GetInt("music", 1) == 1;
        Run(Prepare());
    }

    /// <summary>One a frame, so that none is late when it is first played.</summary>
    static IEnumerator<Wait> Prepare()
    {
        var all = Assets.PathOf(string.Format(SoundPath, "*"));
        foreach (var path in Directory.GetFiles(Path.GetDirectoryName(all)!, Path.GetFileName(all)))
        {
            Audio.Prepare(Assets.Get<Sound>(string.Format(SoundPath, Path.GetFileNameWithoutExtension(path))));
            yield return Wait.Frame;
        }
    }

    static void Switch(ref bool field, bool on, string preference, Channel channel)
    {
        field = on;
        Audio.SetVolume(channel, on ? 1 : 0);
        Preferences.Set(preference, on ? 1 : 0);
    }

    int Play(string path, string key, float volume, bool loop, Channel channel, int steps = 0)
    {
        if (Assets.Find<Sound>(string.Format(path, key)) is { } sound)
            return Audio.Play(sound, volume, loop, channel, steps);
        if (missing.Add(key))
            Log.Error($"No sound \"{key}\"");
        return 0;
    }

    static IEnumerator<Wait> After(float delay, Action action)
    {
        yield return Wait.Seconds(delay);
        action();
    }
}
