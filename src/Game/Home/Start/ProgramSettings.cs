namespace BrickVolley;

/// <summary>
/// What is set from outside and not by players. What needs an address, an account or a key that isn't there says so
/// in the log and does nothing further.
/// </summary>
public sealed record ProgramSettings
{
    public static ProgramSettings Current { get; private set; } = new();

    /// <summary>Shows the tools of those who make the game.</summary>
    public bool IsForDevelopers { get; init; }

    /// <summary>Has the pages "/privacy" and "/terms".</summary>
    public string PolicySite { get; init; } = "";

    /// <summary>The store's page on how to manage or end a subscription.</summary>
    public string SubscriptionHelp { get; init; } = "";

    public string SupportMail { get; init; } = "";

    /// <summary>The game's own page in a store; without one, nobody is asked for a rating.</summary>
    public string StorePage { get; init; } = "";

    /// <summary>Answers with the real time; see <see cref="SystemTimeChecker.TimeServiceUrl"/>.</summary>
    public string TimeService { get; init; } = "";

    /// <summary>The functions behind the cloud saves.</summary>
    public string CloudFunctions { get; init; } = "";

    /// <summary>Levels and pictures that come after the game.</summary>
    public string ResourceHost { get; init; } = "";

    /// <summary>Where makers exchange levels.</summary>
    public string LevelService { get; init; } = "";

    public string RetentionToken { get; init; } = "";

    /// <summary>The store's own numbers of what is sold: "com.example.pack=0f8c… com.example.pass=77ab…".</summary>
    public string StoreNumbers { get; init; } = "";

    /// <summary>Empty for a product without one.</summary>
    internal string StoreNumberOf(string productId) =>
        Array.Find(StoreNumbers.Split(' '), pair => pair.StartsWith(productId + "="))?[(productId.Length + 1)..] ?? "";

    internal void Apply()
    {
        Current = this;
        ConstValue.androidPrivate = PolicySite == "" ? "" : PolicySite + "/privacy";
        ConstValue.androidTerm = PolicySite == "" ? "" : PolicySite + "/terms";
        ConstValue.SubscriptionHelp = SubscriptionHelp;
        ConstValue.SupportMail = SupportMail;
        ConstValue.StorePage = StorePage;
        ConstValue.ResourceHost = ResourceHost;
        GameHelper.RetentionToken = RetentionToken;
    }
}
