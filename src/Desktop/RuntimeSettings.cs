namespace BrickVolley.Desktop;

/// <summary>
/// The settings of runtimeconfig.template.json. The runtime reads that file anyway, which saves a start the reading of
/// another one; beside the built program it is called BrickVolley.runtimeconfig.json.
/// </summary>
static class RuntimeSettings
{
    internal static ProgramSettings Read()
    {
        var usual = new ProgramSettings();
        return new ProgramSettings
        {
            IsForDevelopers = AppContext.TryGetSwitch(nameof(usual.IsForDevelopers), out var isOn) && isOn,
            PolicySite = Text(nameof(usual.PolicySite)),
            SubscriptionHelp = Text(nameof(usual.SubscriptionHelp)),
            SupportMail = Text(nameof(usual.SupportMail)),
            StorePage = Text(nameof(usual.StorePage)),
            TimeService = Text(nameof(usual.TimeService)),
            CloudFunctions = Text(nameof(usual.CloudFunctions)),
            ResourceHost = Text(nameof(usual.ResourceHost)),
            LevelService = Text(nameof(usual.LevelService)),
            RetentionToken = Text(nameof(usual.RetentionToken)),
            StoreNumbers = Text(nameof(usual.StoreNumbers)),
        };
    }

    static string Text(string name, string otherwise = "") => AppContext.GetData(name) as string ?? otherwise;
}
