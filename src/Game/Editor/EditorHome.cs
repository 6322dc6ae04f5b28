/*
 * Puts a pencil on a purple plate among the icons, due only where ProgramSettings says the program
 * is for developers; opening it hands over to LevelEditor.Enter, which loads the editor's scene.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The way into the editor, for developers only.</summary>
public sealed class EditorHome : RightIcon
{
    public override int Order => 1000;

    protected override string? Act => null;

    protected override bool HasCountdown => false;

    protected override Node BuildPicture() => Plate("Ui/button_small_purple", 116, 116).With(EditorKit.Mark("pencil", 66).At(Align.Center, 0, 4));

    public override bool IsDue() => ProgramSettings.Current.IsForDevelopers;

    protected override void Open() => LevelEditor.Enter();
}
