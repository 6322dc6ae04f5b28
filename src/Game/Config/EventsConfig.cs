/*
 * Defines an events table that supplies no rows.
 */
namespace BrickVolley;

public sealed record EventsVO(int id) : IConfigRow;

public sealed class EventsConfig : BaseConfig<EventsVO>
{
    protected override IEnumerable<EventsVO> InitConfig() => [];
}
