namespace BrickVolley;

public sealed record BrickStruct(BrickType Key, string url = "");

public sealed record WinTargetStruct(WinConditonType Key);

/// <summary>Bricks and win conditions in the order of the numbers that level files give them.</summary>
public sealed record BrickListAsset(List<BrickStruct> BrickList, List<WinTargetStruct> WinTargetList, int IndexOffset = 0);
