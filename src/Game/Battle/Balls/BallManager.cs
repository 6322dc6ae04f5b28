namespace BrickVolley;

/// <summary>The templates of all ball skins; lives as long as the program.</summary>
public sealed class BallManager : Component
{
    public static BallManager Instance { get; private set; } = null!;

    public List<BallSettingStruct> ballList = [];

    /// <summary>The first skin stands in for one that is missing.</summary>
    public Node getBallStruct(BallType ballType) => throw new NotImplementedException("Balls aren't built yet");
}
