using System.Collections;

namespace BrickVolley;

/// <summary>All that came from the cloud in this run, by type.</summary>
static class RemoteRecords
{
    internal static readonly Dictionary<Type, IDictionary> Collections = [];
}
