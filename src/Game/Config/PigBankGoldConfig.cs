/*
 * Defines a piggy bank table that supplies no rows.
 */
namespace BrickVolley;

public sealed record PigBankGoldVO(int id) : IConfigRow;

public sealed class PigBankGoldConfig : BaseConfig<PigBankGoldVO>
{
    protected override IEnumerable<PigBankGoldVO> InitConfig() => [];
}
