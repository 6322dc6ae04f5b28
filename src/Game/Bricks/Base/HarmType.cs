namespace BrickVolley;

/// <summary>What hurts a brick.</summary>
public enum HarmType { Ball, Laser, Bomb, Lighting, Item, Missile, BigBomb }
