namespace BrickVolley;

/// <summary>Once the game has started, looks whether the cloud holds more of this save than the device.</summary>
public sealed class SaveChecker : Component
{
    const float patience = 2;

    protected override void OnCreate() =>
        EventManager.Instance.RegistEvent(OZKEvent.EventType.DATA_LOAD_FIREBASE, startLoadFirebase);

    protected override void OnDestroy() =>
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.DATA_LOAD_FIREBASE, startLoadFirebase);

    void startLoadFirebase(EventArgsBase? data)
    {
        if (SDKManager.Instance.RemoteMgr.CanLogin)
            Run(saveCheckerEnu());
    }

    static IEnumerator<Wait> saveCheckerEnu()
    {
        while (RemoteServerManager.Saves is null)
        {
            var due = Clock.Now + patience;
            yield return Wait.Until(() => RemoteServerManager.Saves is not null || Clock.Now > due);
            if (RemoteServerManager.Saves is not null)
                break;
            SDKManager.Instance.RemoteMgr.GetFireBaseUser();
            // An answer that was lost never comes: then it is asked for again.
            due = Clock.Now + patience;
            yield return Wait.Until(() => RemoteServerManager.instance.GetCurSeverUserInfo() is not null || Clock.Now > due);
            RemoteServerManager.instance.DownLoadThePlayerinfo();
        }
        // Not in the middle of a battle. Only who has lost all begins in one.
        yield return Wait.Until(static () => GlobalValue.saveDataException || UIManager.Ins.CurUI == UIKey.UI_Main);
        yield return Wait.Seconds(0.1f);
        if (RemoteServerManager.IsBehind())
            RemoteServerManager.ShowSaveInfoConflict();
    }
}
