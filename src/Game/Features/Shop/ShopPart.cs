namespace BrickVolley;

/// <summary>
/// A section of the shop: what a feature sells there. Write one and the shop shows it, at its <see cref="ScreenPart.Order"/>:
/// the season pass 10, the packs that are sold for some days 20 to 40, then what is always there from 50 on.
/// </summary>
public abstract class ShopPart : ScreenPart
{
    /// <summary>As wide as a section should be.</summary>
    public const float Width = 1000;

    /// <summary>Names its node and its template.</summary>
    public abstract string Key { get; }

    internal string Address => $"{ConstValue.UIShopPath}{Key}.prefab";

    /// <summary>What it hears while it shows. After <c>UI_RefreshShop</c> the shop asks all parts again whether they are due.</summary>
    protected virtual (OZKEvent.EventType, EventHandler)[] Handlers => [];

    /// <summary>Whether the shop has it just now. Asked before anything of it was built.</summary>
    public virtual bool IsDue() => true;

    /// <summary>For the template: its look, in the size that it takes in the column.</summary>
    protected internal abstract RectNode Build();

    /// <summary>The shop opened, or something in it was bought.</summary>
    public virtual void Refresh() { }

    protected override void OnEnable() => EventManager.Instance.RegistEvents(Handlers);

    protected override void OnDisable()
    {
        CancelCalls();
        EventManager.Instance.RemoveEvents(Handlers);
    }

    [TemplateList]
    static IEnumerable<Template> Templates() => All<ShopPart>().Select(static part => new Template(part.Address, () =>
    {
        var section = part.Build().Named(part.Key);
        section.Add(part);
        return section;
    }));
}
