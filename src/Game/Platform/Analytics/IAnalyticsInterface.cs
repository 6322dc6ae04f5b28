namespace BrickVolley;

/// <summary>The services that count what players do. None of them answers; what a platform lacks does nothing.</summary>
public abstract class IAnalyticsInterface
{
    public virtual void Init() { }

    /// <summary>One event, with what belongs to it as a JSON object.</summary>
    public virtual void SendPoint(string key, string jsonData) { }

    /// <summary>A milestone that the advertising networks learn from.</summary>
    public virtual void SendAeoPoint(string key, string jsonData) { }

    /// <summary>An event of the attribution service, named by its token.</summary>
    public virtual void SendAdjustPoint(string key, string jsonData) { }

    /// <summary>A JSON object with one key.</summary>
    public virtual void SendUserProperty(string data) { }

    public virtual void SendPurchaseEvent(string price, string currencyCode) { }

    /// <summary>What the service adds to every event by itself.</summary>
    public virtual void SetTDPublicEventProperties(Dictionary<string, string> constantDic) { }
}
