/*
 * Gathers text keys from three sources: columns of the config tables, labels in the prefab
 * templates and string literals in look-up calls of the source code. All chains the three and
 * drops empty keys. Each key comes with the place that names it, so that a missing text can be
 * reported together with its user. A key named in several places comes several times, and the
 * caller has to thin them out.
 */
using System.Text.RegularExpressions;
using BrickVolley.Tests.LooseEnds;

namespace BrickVolley.Tests.Ui;

/// <summary>Every text key that the game names, with who names it.</summary>
static partial class NamedKeys
{
    internal static IEnumerable<(string Key, string By)> All() =>
        InTables().Concat(InTemplates()).Concat(InCode()).Where(named => named.Key != "");

    /// <summary>
    /// A table column counts only if it is listed here, so a new column that holds text keys needs
    /// its own entry. The ball rarities come from a plain array and therefore carry no row id.
    /// </summary>
    static IEnumerable<(string Key, string By)> InTables() =>
    [
        .. Rows<ResVO>(typeof(ResConfig), row => [row.name, row.desc]),
        .. Rows<BallVO>(typeof(BallConfig), row => [row.name]),
        .. Rows<GiftboxVO>(typeof(GiftboxConfig), row => [row.name]),
        .. Rows<BallGiftboxVO>(typeof(BallGiftboxConfig), row => [row.name]),
        .. Rows<PurchaseVO>(typeof(PurchaseConfig), row => [row.discountShow]),
        .. Rows<DailyShopVO>(typeof(DailyShopConfig), row => [row.name, row.discount]),
        .. Rows<goldpassVO>(typeof(goldpassConfig), row => [row.goldpass_title]),
        .. Rows<EventsVO>(typeof(EventsConfig), row => [row.name, row.info, row.detailInfo]),
        .. Rows<DailyEventsVO>(typeof(DailyEventsConfig), row => [row.dailyEventName, row.dailyEventDesc]),
        .. Rows<BrickGuideVO>(typeof(BrickGuideConfig), row => [row.desc]),
        .. Rows<GuideVO>(typeof(GuideConfig), row => [row.infos]),
        .. ConstantConfig.TEXT_BALL_RARITY.Select(key => (key, nameof(ConstantConfig))),
    ];

    /// <summary>
    /// Makes its own instance of the table and reads the list at once, so the type needs a
    /// constructor without parameters. A row gives one pair for each column that keys returns, with
    /// a source made of the table's name and the row's id.
    /// </summary>
    static IEnumerable<(string Key, string By)> Rows<T>(Type table, Func<T, string[]> keys) where T : class, IConfigRow =>
        from row in ((BaseConfig<T>)Activator.CreateInstance(table)!).list
        from key in keys(row)
        select (key, $"{table.Name} {row.id}");

    /// <summary>
    /// Works on a copy of the addresses, so building templates can't disturb the enumeration.
    /// Labels that start out inactive are included, since their texts can still be shown later.
    /// </summary>
    static IEnumerable<(string Key, string By)> InTemplates() =>
        from address in Assets.Addresses.ToArray()
        where address.StartsWith("Assets/") && address.EndsWith(".prefab")
        let template = Build(address)
        where template is not null
        from label in template.GetAllBelow<CLabel>(withInactive: true)
        select (label.key, address);

    /// <summary>A template that can't be built is named by the test of templates.</summary>
    static Node? Build(string address)
    {
        try
        {
            return Assets.Find<Node>(address);
        }
        catch (AssetException)
        {
            return null;
        }
    }

    /// <summary>Looked up with the key written out; one that code puts together has to be listed with the tables.</summary>
    static IEnumerable<(string Key, string By)> InCode() =>
        from call in SourceCode.Find(Lookup())
        from Match key in Literal().Matches(call.Name)
        select (key.Groups["key"].Value, call.By);

    /// <summary>What stands between the brackets of a look-up, inner brackets included.</summary>
    [GeneratedRegex("""(?:getValue|SetKeyValue)\((?<1>(?:[^()"]|"[^"]*"|(?<open>\()|(?<-open>\)))*)\)""")]
    private static partial Regex Lookup();

    /// <summary>
    /// A literal counts as a key if it starts with a small letter and has at least one part after _
    /// or -: "countdown_days" matches, "server" doesn't. The look-behind leaves out interpolated
    /// strings. The last quote stands in a character class because a raw string can't end with a
    /// quote right before its closing quotes.
    /// </summary>
    [GeneratedRegex("""(?<!\$)"(?<key>[a-z][a-zA-Z0-9]*([_-][a-zA-Z0-9]+)+)["]""")]
    private static partial Regex Literal();
}
