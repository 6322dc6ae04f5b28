using System.Text.Json;

namespace BrickVolley.Tests.Platform;

/// <summary>A new player on a platform of choice, with everything that the game would tell the services.</summary>
public abstract class PlatformTest : GameTest
{
    internal readonly FakePhone Phone = new();
    internal readonly List<string> Lines = [];
    internal readonly List<OZKEvent.EventType> Events = [];

    protected PlatformTest()
    {
        Log.Written += Remember;
        Prepare();
    }

    /// <summary>Ends the program and starts it again; the phone stays as it is.</summary>
    internal void Restart(PlatformSet platform)
    {
        Restart();
        Prepare();
        Start(platform);
    }

    void Prepare()
    {
        CallMgrAndroid.currentActivityJO = Phone;
        foreach (var heard in Enum.GetValues<OZKEvent.EventType>())
            EventManager.Instance.RegistEvent(heard, _ => Events.Add(heard));
        var manager = new PlayerInfoManager();
        World.Root.Add(new Node("player", manager));
        manager.Run(manager.InitOrLoadSaveingFile());
        TaskletController.DoTasklet(UIManager.Ins.Init());
        Host.Step(5);
        manager.SpCheckLock = false;
        GlobalValue.gameLoading = true;
    }

    internal static SDKManager Sdk => SDKManager.Instance;

    internal static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    internal static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    internal static PlayerABTestInfo AbTest => PlayerInfoManager.instance.CurAbTestInfo;

    /// <summary>The screens asked for.</summary>
    internal IEnumerable<string> Shown => Lines.Where(line => line.StartsWith("Show:")).Select(line => line[5..line.IndexOf(" - ")]);

    /// <summary>The analytics events that reached the phone: name, own keys without those that every event has.</summary>
    internal IEnumerable<string> Reported => Phone.CallsOf("sendEventPoint").Select(call =>
    {
        var parts = call[(call.IndexOf('(') + 1)..^1].Split('|', 2);
        var own = JsonDocument.Parse(parts[1]).RootElement.EnumerateObject().Skip(Player is null ? 0 : 7);
        return $"{parts[0]}: {string.Join(", ", own.Select(member => member.Value.ToString()))}";
    });

    internal void Start(PlatformSet platform)
    {
        var sdk = new SDKManager { Platform = platform };
        World.Root.Add(new Node("platform", sdk));
        World.Root.Add(new Node("cloud", new RemoteServerManager()));
        sdk.InitSDK();
        Phone.Calls.Clear();
        Events.Clear();
        Lines.Clear();
    }

    /// <summary>What the phone does to answer.</summary>
    internal static void Answer(string message, string? text = null)
    {
        if (text is null)
            Sdk.Node.Send(message, required: true);
        else
            Sdk.Node.Send(message, text, required: true);
    }

    public override void Dispose()
    {
        Host.Close();
        Log.Written -= Remember;
        base.Dispose();
    }

    void Remember(LogEntry entry) => Lines.Add(entry.Message);
}
