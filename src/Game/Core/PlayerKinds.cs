namespace BrickVolley;

/// <summary>How the player came to the game.</summary>
public enum E_Compaign { None, Normal, Purchase }

/// <summary>The player's class by money spent.</summary>
public enum E_UserType { None, Free, SR, SSR }
