/*
 * Forwards cloud and sign-in requests to the Android side by method name, through one bridge
 * object that Init creates. Init must run first, since all the others except CanLogin use that
 * bridge. The requests return nothing here; only the user id is read back directly.
 */
namespace BrickVolley;

public sealed class RemoteMgrAndroid : IRemoteMgrInterface
{
    CallMgrAndroid _call = null!;

    public override void Init() => _call = new CallMgrAndroid("RemoteBridge");

    public override bool CanLogin => true;

    public override void LoginFacebook() => _call.Call("LoginFaceBook");

    public override void GetFireStoreCollection(string collection, string className) =>
        _call.Call("GetFireStoreCollection", collection, className);

    public override void GetFireStoreDoc(string collection, string doc, string className) =>
        _call.Call("GetFireStoreDocument", collection, doc, className);

    public override void SetFireStoreDoc(string collection, string doc, string jsonstr) =>
        _call.Call("SetFireStoreDocument", collection, doc, jsonstr);

    public override void GetFireBaseUser() => _call.Call("GetFireBaseUser");

    public override void LoginFireBase() => _call.Call("LoginFireBase");

    public override void LogoutFireBase() => _call.Call("FireBaseLogout");

    /// <summary>
    /// A null answer becomes an empty string, so callers needn't check for null.
    /// </summary>
    public override string getFirebaseUserId() => _call.Call<string>("getFireBaseUserId") ?? "";
}
