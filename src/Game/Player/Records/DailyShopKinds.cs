namespace BrickVolley;

/// <summary>Saves hold the numbers: add at the end.</summary>
public enum DailyShopRecorType { None, Prop, Ball, ADRevive }
