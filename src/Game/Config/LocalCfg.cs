/*
 * Describes one text record as a RecordMessage, which reads it and stores its values. The order of
 * the names given to the base constructor sets the field numbers, keyId 1 to szTh 17, so moving a
 * name makes stored messages land in the wrong members. Each property passes its own name to the
 * base, and must therefore be spelled as in that list.
 */
namespace BrickVolley;

/// <summary>A text in fourteen languages.</summary>
public sealed class LocalCfg() : RecordMessage(
    nameof(keyId), nameof(iID), nameof(szKey), nameof(szEn), nameof(Szzhcn), nameof(Szzhtw), nameof(szEs),
    nameof(szJa), nameof(szTr), nameof(szFr), nameof(szDe), nameof(szIt), nameof(szKo), nameof(szPt),
    nameof(szNl), nameof(szRu), nameof(szTh))
{
    public int keyId { get => Number(); set => Set(value); }
    public int iID { get => Number(); set => Set(value); }
    public string szKey { get => Text(); set => Set(value); }
    /// <summary>
    /// A language without a text reads as empty, not null; ShouldSerialize tells a missing one from
    /// one set to empty.
    /// </summary>
    public string szEn { get => Text(); set => Set(value); }
    public string Szzhcn { get => Text(); set => Set(value); }
    public string Szzhtw { get => Text(); set => Set(value); }
    public string szEs { get => Text(); set => Set(value); }
    public string szJa { get => Text(); set => Set(value); }
    public string szTr { get => Text(); set => Set(value); }
    public string szFr { get => Text(); set => Set(value); }
    public string szDe { get => Text(); set => Set(value); }
    public string szIt { get => Text(); set => Set(value); }
    public string szKo { get => Text(); set => Set(value); }
    public string szPt { get => Text(); set => Set(value); }
    public string szNl { get => Text(); set => Set(value); }
    public string szRu { get => Text(); set => Set(value); }
    public string szTh { get => Text(); set => Set(value); }
}
