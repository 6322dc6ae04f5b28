namespace BrickVolley;

public sealed partial class PlayerInfoManager
{
    public static PlayerInfoManager? instance;

    public PlayerInfo7? CurPlayerInfo { get; private set; }

    public void SaveData() { }
}
