namespace BrickVolley;

/// <summary>Social login, and the documents that the game keeps in the cloud. Answers come later as messages, or never.</summary>
public abstract class IRemoteMgrInterface
{
    public virtual void Init() { }

    /// <summary>Whether there is a cloud to sign in to; without one nobody asks it, and the buttons stay away.</summary>
    public virtual bool CanLogin => false;

    public virtual void LoginFacebook() { }

    /// <param name="className">Comes back with the answer, to tell what the documents are.</param>
    public virtual void GetFireStoreCollection(string collection, string className) { }

    public virtual void GetFireStoreDoc(string collection, string doc, string className) { }

    /// <summary>Writes the whole document.</summary>
    public virtual void SetFireStoreDoc(string collection, string doc, string jsonstr) { }

    public virtual void GetFireBaseUser() { }

    public virtual void LoginFireBase() { }

    public virtual void LogoutFireBase() { }

    public virtual string getFirebaseUserId() => "";
}
