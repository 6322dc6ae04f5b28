namespace BrickVolley;

/// <summary>What an icon at the side stands for. When there are too many, the later ones are shown.</summary>
public enum ELeftIconType
{
    ELeftIconType_OneShoot,
    ELeftIconType_Race,
    ELeftIconType_Cactus,
    ELeftIconType_Medal,
    ELeftIconType_RepeatWin,
    ELeftIconType_Daily,
    ELeftIconType_SignIn,
    ELeftIconType_Halloween,
}

/// <summary>An icon at the side of the home screen.</summary>
public sealed class LeftIcon : Component
{
    public ELeftIconType eLeftIconType;
}
