namespace BrickVolley;

/// <summary>Which live event.</summary>
public enum E_EventSign { None, OneShot, WinRepeatedly, Cactus, MedalRank, RaceRank, Halloween }

/// <summary>How a live event is played and listed.</summary>
public enum EventsType { EntranceTicket, ByLevel, Rank }

/// <summary>The daily challenge's tasks.</summary>
public enum EDailyActive { CollectStar, GetGold, HardPass, PerfectPass, DestroyBrick, OneShootBrick, FirstPass }
