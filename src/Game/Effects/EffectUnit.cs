namespace BrickVolley;

/// <summary>On every effect template: the name by which it is played.</summary>
public sealed class EffectUnit : Component
{
    public string Key = "";
}
