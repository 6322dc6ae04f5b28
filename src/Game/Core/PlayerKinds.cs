namespace BrickVolley;

/// <summary>How the player came to the game. Saves hold the numbers: add at the end.</summary>
public enum E_Compaign { None, Normal, Purchase }

/// <summary>The player's class by money spent. Saves hold the numbers: add at the end.</summary>
public enum E_UserType { None, Free, SR, SSR }
