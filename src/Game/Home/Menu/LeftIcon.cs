namespace BrickVolley;

/// <summary>What an icon at the left stands for. Of too many, the later ones are shown; the earlier stand above.</summary>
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

/// <summary>A live feature in the column at the left.</summary>
public abstract class LeftIcon : SideIcon
{
    public abstract ELeftIconType eLeftIconType { get; }

    public sealed override int Order => (int)eLeftIconType;
}
