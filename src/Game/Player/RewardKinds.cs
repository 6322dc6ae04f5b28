namespace BrickVolley;

/// <summary>How a grant is shown: not at all, flying into the shell bar, in the reward box, or there as a purchase.</summary>
public enum RewardUIType { None, FlyOnly, Normal, Purchase }

/// <summary>The reward box's views.</summary>
public enum ERewardShowType { Normal, Gift, Box, Ball, GolfBox, Easter, EasterBall }

public enum SubscribeType { None, Week, Month }
