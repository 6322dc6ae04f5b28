namespace BrickVolley;

/// <summary>
/// Hosts the routines of battles that must outlive the brick or panel that started them. A restart and the undo
/// stop them all.
/// </summary>
public sealed class TaskletHandler : Component
{
    static TaskletHandler? m_Instance;

    public static TaskletHandler instance
    {
        get
        {
            if (m_Instance.Alive())
                return m_Instance;
            m_Instance = new TaskletHandler();
            World.Root.Add(new Node("TaskletHandler", m_Instance));
            return m_Instance;
        }
    }

    /// <summary>While the battle is paused, what it has begun here waits too.</summary>
    public static bool StandsStill
    {
        set
        {
            if (value || m_Instance.Alive())
                instance.Node.StandsStill = value;
        }
    }

    public Routine StartStaticTasklet(IEnumerator<Wait> routine) => Run(routine);

    public void StopStaticTasklet(Routine? routine) => routine?.Stop();

    public void StopAllTasklet() => StopRoutines();

    protected override void OnDisable()
    {
        if (!IsDestroyed)
            Node.Destroy();
    }
}
