using System.Collections;

namespace BrickVolley;

/// <summary>All that came from the cloud in this run, by type.</summary>
static class RemoteRecords
{
    internal static readonly Dictionary<Type, IDictionary> Collections = [];

    /// <summary>The last one of each type.</summary>
    internal static readonly Dictionary<Type, ILocalDataInterface> Singles = [];
}
