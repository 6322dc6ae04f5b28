namespace BrickVolley;

/// <summary>Starts a scene's music, the first time only when the loading screen has closed.</summary>
public sealed class MusicStarter : Component
{
    /// <summary>The first loading screen has closed.</summary>
    public static bool IsFinishedLoading;

    public string startKey = "levelbg";
    public float delay = 1;

    bool isPlayMusic;

    protected override void OnCreate()
    {
        GameSoundManager.PrepareMusic(startKey);
        CallLater(nameof(PlayMusic), delay);
    }

    protected override void OnFrame()
    {
        if (!isPlayMusic)
            PlayMusic();
    }

    void PlayMusic()
    {
        if (!IsFinishedLoading)
            return;
        GameSoundManager.instance.randomLoopMusic(startKey);
        isPlayMusic = true;
    }
}
