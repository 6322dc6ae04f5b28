namespace BrickVolley;

/// <summary>A revive pack on the ladder, the smallest being 1.</summary>
public sealed record ReviveData(int reviveType, string discount, List<int> rewards, string productId)
{
    public static ReviveData FromCfg(PurchaseVO cfg) => new(cfg.subType, cfg.discountShow, cfg.items, cfg.productId);
}
