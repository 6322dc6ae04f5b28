namespace BrickVolley;

/// <summary>Here the phone's program itself answers, not one of its bridges.</summary>
public sealed class FirebaseAndroid : iFireBaseInterFace
{
    public void DowLoadFrom(string urlPath, string prefix, string suffix) => Call("DownLoadFromFireStorage", urlPath, prefix, suffix);

    public void GetBaseDownLoadUrl(string baseUrl) => Call("GetFireBaseDownLoadUrl", baseUrl);

    static void Call(string method, params IReadOnlyList<string> arguments) =>
        CallMgrAndroid.Invoke<object>(CallMgrAndroid.currentActivityJO, method, arguments);
}
