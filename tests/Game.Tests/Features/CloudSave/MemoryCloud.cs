namespace BrickVolley.Tests.Features.CloudSave;

/// <summary>
/// A cloud that lies in memory and outlives the devices. As a phone does, it answers in a later frame, by name. Each
/// device has a user of its own until it signs in to the account.
/// </summary>
sealed class MemoryCloud
{
    readonly HashSet<string> signedIn = [];

    public Dictionary<string, string> Documents { get; } = [];

    /// <summary>Whoever asks now never hears of it.</summary>
    public bool IsOutOfReach { get; set; }

    public IRemoteMgrInterface Bridge(string device) => new Connection(this, device);

    internal PlayerInfo7 SaveOf(string name)
    {
        var save = new PlayerInfo7();
        save.FromJson(Documents["save_infos/" + name]);
        return save;
    }

    sealed class Connection(MemoryCloud cloud, string device) : IRemoteMgrInterface
    {
        public override bool CanLogin => true;

        public override void GetFireBaseUser() => Answer(nameof(RemoteServerManager.GetFirebaseUserCallBack),
            cloud.signedIn.Contains(device) ? """{"UID":"account","facebook":"true"}""" : $$"""{"UID":"nobody on {{device}}","facebook":"false"}""");

        public override void LoginFacebook()
        {
            cloud.signedIn.Add(device);
            SDKManager.Instance.OnFaceBookLoginSuccess();
        }

        public override void LogoutFireBase() => cloud.signedIn.Remove(device);

        public override void GetFireStoreDoc(string collection, string doc, string className)
        {
            if (cloud.Documents.TryGetValue($"{collection}/{doc}", out var data))
                Answer(nameof(RemoteServerManager.GetFirebaseDocCallBack),
                    System.Text.Json.JsonSerializer.Serialize(new { className, data, docKey = doc }));
            else
                Answer(nameof(RemoteServerManager.GetFirebaseDocCallBackNotExist), $$"""{"className":"{{className}}","doc":"{{doc}}"}""");
        }

        public override void SetFireStoreDoc(string collection, string doc, string jsonstr) => cloud.Documents[$"{collection}/{doc}"] = jsonstr;

        void Answer(string message, string text)
        {
            if (!cloud.IsOutOfReach)
                TaskletController.DelayDoActionNextFrame(() => RemoteServerManager.instance.Node.Send(message, text, required: true));
        }
    }
}
