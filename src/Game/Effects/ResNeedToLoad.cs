namespace BrickVolley;

public readonly record struct ResLoadStruct(string key, string url);

/// <summary>On a brick's template: effects that are loaded only when a level has such a brick.</summary>
public sealed class ResNeedToLoad : Component
{
    public List<ResLoadStruct> EffectNeedToload = [];
}
