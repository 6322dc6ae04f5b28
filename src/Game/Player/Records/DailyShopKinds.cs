namespace BrickVolley;

public enum DailyShopRecorType { None, Prop, Ball, ADRevive }
