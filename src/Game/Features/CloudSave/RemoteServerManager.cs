namespace BrickVolley;

/// <summary>
/// Hears the cloud's answers, which come by name to the object of this component, late or never. An account knows the
/// saves of all devices on which it played; see <see cref="SeverUserInfo"/>.
/// </summary>
public sealed partial class RemoteServerManager : Component
{
    const string userCollection = "users";
    const string userAfterLogin = nameof(SeverUserInfo) + "_FaceBook";

    public static RemoteServerManager instance = null!;

    /// <summary>Until the cloud has told what it knows of the account.</summary>
    bool hasJustLoggedIn;

    public FireBaseUser? FireUser { get; private set; }

    static IRemoteMgrInterface Cloud => SDKManager.Instance.RemoteMgr;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    static PlayerSettingInfo? Settings => PlayerInfoManager.instance.CurSettingInfo;

    protected override void OnCreate() => instance = OnlyOne.Of(instance, this);

    public bool IsFaceBookLoginIn() => FireUser is { facebook: "true" };

    public void GetFirebaseUserCallBack(string str)
    {
        Log.Debug("fire base user return string:" + str);
        if (PlatformJson.Read<FireBaseUser>(str) is not { UID.Length: > 0 } user)
            return;
        if (FireUser?.UID != user.UID)
            ForgetAccount();
        FireUser = user;
        Cloud.GetFireStoreDoc(userCollection, user.UID, hasJustLoggedIn ? userAfterLogin : nameof(SeverUserInfo));
    }

    /// <summary>Asks once more what the cloud knows of the user.</summary>
    public IEnumerator<Wait> GetUserInfoDealy(float f)
    {
        yield return Wait.Seconds(f);
        if (FireUser is { } user)
            Cloud.GetFireStoreDoc(userCollection, user.UID, nameof(SeverUserInfo));
    }

    /// <summary>After a social login. It may have made somebody else of the user, so the cloud is asked who it is.</summary>
    public void GetFirebaseFaceBooUserCallBack()
    {
        hasJustLoggedIn = true;
        Cloud.GetFireBaseUser();
    }

    public void SignOut()
    {
        Cloud.LogoutFireBase();
        FireUser = null;
        hasJustLoggedIn = false;
        ForgetAccount();
    }

    public void GetFirebaseDocCallBack(string dataWrapper)
    {
        if (PlatformJson.Read<ServerJavaJsonDataWrapper>(dataWrapper) is not { docKey: { } name } document || !Load(document))
            return;
        Log.Debug(dataWrapper);
        if (document.className is nameof(SeverUserInfo) or userAfterLogin)
            AddThisDevice();
        if (document.className == userAfterLogin)
        {
            hasJustLoggedIn = false;
            DownLoadThePlayerinfo();
        }
        if (document.className == nameof(PlayerInfo7))
            SaveArrived(name);
    }

    public void GetFirebaseCollectionCallBack(string dataWrapper)
    {
        foreach (var document in PlatformJson.Read<List<ServerJavaJsonDataWrapper>>(dataWrapper) ?? [])
            Load(document);
        Log.Debug("firebase_data_wrapper:" + dataWrapper);
    }

    public void GetFirebaseDocCallBackNotExist(string str)
    {
        if (str == "" || PlatformJson.ReadTexts(str) is not { } answer || !answer.TryGetValue("doc", out var name))
            return;
        switch (answer.GetValueOrDefault("className"))
        {
            case nameof(SeverUserInfo) or userAfterLogin when name == FireUser?.UID:
                LocalDataCenter<SeverUserInfo>.AddSingleRemote(name, new SeverUserInfo { UserId = name });
                AddThisDevice();
                hasJustLoggedIn = false;
                break;
            case nameof(PlayerInfo7):
                SaveIsMissing(name);
                break;
        }
    }

    /// <summary>Nothing until the cloud has told who the user is and what it knows of them.</summary>
    public SeverUserInfo? GetCurSeverUserInfo() =>
        FireUser is null ? null : LocalDataCenter<SeverUserInfo>.GetCollectionDic()?.GetValueOrDefault(FireUser.UID);

    /// <summary>The texts that were changed in the cloud, by key.</summary>
    public static Dictionary<string, string> GetAllServerLocalDic(string lang)
    {
        var texts = new Dictionary<string, string>();
        foreach (var item in LocalDataCenter<ServerLocalItem>.GetCollectionDic()?.Values ?? Enumerable.Empty<ServerLocalItem>())
            if (item.In(lang) is { Length: > 0 } text)
                texts[item.szKey] = text;
        return texts;
    }

    /// <summary>A document that the game doesn't know or can't read changes nothing, nor does one for the account before.</summary>
    bool Load(ServerJavaJsonDataWrapper document)
    {
        var (type, data, name) = document;
        if (data is null || name is null || type == nameof(PlayerInfo7) && !IsOurs(name))
            return false;
        try
        {
            switch (type)
            {
                case nameof(SeverUserInfo) or userAfterLogin:
                    LocalDataCenter<SeverUserInfo>.LoadSingleFromRemoteJson(name, data);
                    return true;
                case nameof(PlayerInfo7):
                    LocalDataCenter<PlayerInfo7>.LoadSingleFromRemoteJson(name, data);
                    return true;
                case nameof(ServerLocalItem):
                    LocalDataCenter<ServerLocalItem>.LoadSingleFromRemoteJson(name, data);
                    return true;
                case nameof(ServerGlobalSetting):
                    LocalDataCenter<ServerGlobalSetting>.LoadSingleFromRemoteJson(name, data);
                    return true;
                default:
                    return false;
            }
        }
        catch (Exception exception)
        {
            Log.Warning($"The cloud's {type} can't be read: {exception.Message}");
            return false;
        }
    }

    bool IsOurs(string save) => save == Settings?.SaveGuid || GetCurSeverUserInfo()?.deviceIds.Contains(save) == true;

    /// <summary>Else nobody would find this device's save.</summary>
    void AddThisDevice()
    {
        if (GetCurSeverUserInfo() is not { } user || Settings is not { SaveGuid: { Length: > 0 } save } || user.deviceIds.Contains(save))
            return;
        user.deviceIds.Add(save);
        Cloud.SetFireStoreDoc(userCollection, FireUser!.UID, user.ToJson());
    }
}
