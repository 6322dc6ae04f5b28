namespace BrickVolley;

/// <summary>Kinds of one group share a colour scale: the strongest of them on the field is the measure.</summary>
public enum BloodCalType { Default, T1x1, LongRect, T2x2, Ninja }
