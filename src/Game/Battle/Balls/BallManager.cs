namespace BrickVolley;

/// <summary>The templates of all ball skins; lives as long as the program.</summary>
public sealed class BallManager : Component
{
    public static BallManager Instance { get; private set; } = null!;

    public List<BallSettingStruct> ballList = [.. BallSkin.All.Select(static skin => new BallSettingStruct(skin.Type, skin.Address))];

    /// <summary>The first skin stands in for one that is missing.</summary>
    public Node getBallStruct(BallType ballType) =>
        (ballList.Find(entry => entry.ballType == ballType) ?? ballList[0]).ball;

    protected override void OnCreate() => Instance = OnlyOne.Of(Instance, this);
}
