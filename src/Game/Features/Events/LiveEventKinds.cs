namespace BrickVolley;

/// <summary>Which live event. Saves hold the numbers: add at the end.</summary>
public enum E_EventSign { None, OneShot, WinRepeatedly, Cactus, MedalRank, RaceRank, Halloween }

/// <summary>How a live event is played and listed. Saves hold the numbers: add at the end.</summary>
public enum EventsType { EntranceTicket, ByLevel, Rank }

/// <summary>The daily challenge's tasks. Saves hold the numbers: add at the end.</summary>
public enum EDailyActive { CollectStar, GetGold, HardPass, PerfectPass, DestroyBrick, OneShootBrick, FirstPass }
