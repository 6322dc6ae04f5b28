namespace BrickVolley;

/// <summary>Whoever has won a level knows the brick that it has shown. Until then each try shows it again.</summary>
public sealed class NewBrickWin : WinPart
{
    public override int Order => 70;

    public override void Count(int stars)
    {
        var lesson = Control<NewBrickGuideControl>(UIKey.UI_NewBrickGuide);
        if (lesson.Shown?.level > Player.NewBrickGuideLevel)
            Manager.NewBrickGuideSet(lesson.Shown.level);
        lesson.Shown = null;
    }
}
