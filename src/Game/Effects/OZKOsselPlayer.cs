/*
 * Drives the Skeleton on the same node through a chosen animation name, a loop flag and a speed.
 * Init finds the skeleton and lists its animations and skins; the Play overloads only set the
 * choice and end in the plain Play, which starts it. Until Init has found a skeleton, playing,
 * pausing and changing skins do nothing.
 */
namespace BrickVolley;

/// <summary>Plays the animations of the skeleton beside it, by name or number.</summary>
public sealed class OZKOsselPlayer : Component
{
    /// <summary>
    /// In the same order as the skeleton's own animations, so an index found here also fits there.
    /// </summary>
    List<string> m_aniNameList = [];
    List<string> m_skinNameList = [];
    /// <summary>
    /// Null until Init has found one, which also marks Init as done.
    /// </summary>
    [NotCopied] Skeleton? skeleton;
    string m_curAniName = "";
    Action? completeHandler;

    /// <summary>Whether plays go on over and over.</summary>
    public bool Loop { get; set; }

    public void Init()
    {
        // A second call ends here, so Complete is subscribed only once; without a skeleton a later
        // call may try again.
        if (skeleton is not null || Get<Skeleton>() is not { } found)
            return;
        skeleton = found;
        m_aniNameList = [.. found.Data.Animations.Select(one => one.Name)];
        m_skinNameList = [.. found.Data.SkinNames];
        if (m_aniNameList.Count == 0)
            Log.Warning($"{this}: the skeleton has no animation");
        else if (m_curAniName == "")
            m_curAniName = m_aniNameList[0];
        found.Completed += Complete;
    }

    public IReadOnlyList<string> GetAnimationNameList() => m_aniNameList;

    public IReadOnlyList<string> GetSkinNameList() => m_skinNameList;

    /// <summary>Seconds; 0 when there is no such animation.</summary>
    public float GetAnimationDurationByIndex(int index) => skeleton?.Data.Animations.ElementAtOrDefault(index).Length ?? 0;

    /// <summary>
    /// An unknown name gives index -1, for which the duration is 0.
    /// </summary>
    public float GetAnimationDurationByStr(string aniName) => GetAnimationDurationByIndex(m_aniNameList.IndexOf(aniName));

    /// <summary>An unknown name changes nothing.</summary>
    public void SetAnimationByStr(string aniName) => SetAnimationByIndex(m_aniNameList.IndexOf(aniName));

    /// <summary>
    /// An index out of range yields null, and the name chosen before stays.
    /// </summary>
    public void SetAnimationByIndex(int index) => m_curAniName = m_aniNameList.ElementAtOrDefault(index) ?? m_curAniName;

    /// <summary>The chosen animation, from its start.</summary>
    public void Play()
    {
        if (skeleton is null)
            return;
        skeleton.Play(m_curAniName, Loop);
        skeleton.Speed = 1;
    }

    public void Play(bool loop)
    {
        Loop = loop;
        Play();
    }

    public void Play(int index, bool loop)
    {
        SetAnimationByIndex(index);
        Play(loop);
    }

    /// <summary>
    /// With an unknown name the animation chosen before starts again.
    /// </summary>
    public void Play(string aniName, bool loop)
    {
        SetAnimationByStr(aniName);
        Play(loop);
    }

    /// <param name="complete">Called once, at the end of the animation or of its first round.</param>
    public void Play(string aniName, Action complete, bool loop = false)
    {
        // Set before the start; a handler still waiting is replaced without being called.
        completeHandler = complete;
        Play(aniName, loop);
    }

    /// <summary>Stands still in the animation's first pose.</summary>
    public void Stop()
    {
        // Play sets the speed to 1, so the pause has to come after it.
        Play();
        Pause();
    }

    public void Pause() => SetSpeed(0);

    public void Resume() => SetSpeed(1);

    public void SetSkin(int index)
    {
        if (index >= 0 && index < m_skinNameList.Count)
            SetSkin(m_skinNameList[index]);
    }

    public void SetSkin(string skinName)
    {
        // Only an accepted skin resets the pose, and then the skeleton stands still until the next
        // Play or Resume.
        if (skeleton?.SetSkin(skinName) == true)
            Stop();
    }

    public void SetToSetupPose() => skeleton?.ToRestingPose();

    public void Show() => Node.Active = true;

    public void Hide() => Node.Active = false;

    protected override void OnCreate() => Init();

    void SetSpeed(float speed)
    {
        if (skeleton is not null)
            skeleton.Speed = speed;
    }

    void Complete()
    {
        completeHandler?.Invoke();
        completeHandler = null;
    }
}
