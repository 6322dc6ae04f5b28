/*
 * Overrides nothing, so each call ends in an empty base method.
 */
namespace BrickVolley;

public sealed class AnalyticsMgrIOS : IAnalyticsInterface;
