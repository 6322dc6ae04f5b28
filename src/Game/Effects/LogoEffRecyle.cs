namespace BrickVolley;

/// <summary>The victory sign folds when it goes back to its pool.</summary>
public sealed class LogoEffRecyle : Component
{
    public required Animator uiAni;

    void RecyleInPool() => uiAni.SetTrigger("trans");
}
