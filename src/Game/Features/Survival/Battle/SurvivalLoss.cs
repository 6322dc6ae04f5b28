namespace BrickVolley;

/// <summary>After a lost survival level. Nobody is revived here, but the level can be played again.</summary>
public abstract class SurvivalLoss : HudPart
{
    public Button btn_giveUp = null!;

    protected override void OnCreate() => btn_giveUp.Clicked = OnClickGiveUp;

    public abstract void OnClickGiveUp();
}
