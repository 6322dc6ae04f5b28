namespace BrickVolley;

/// <summary>A desktop has no social login, and says so at once.</summary>
public sealed class RemoteManager : IRemoteMgrInterface
{
    public override void LoginFacebook() => SDKManager.Instance.OnFaceBookLoginFail();
}
