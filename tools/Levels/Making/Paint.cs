namespace BrickVolley.Levels;

/// <summary>The colours that the game gives a level's bricks, as letters of <see cref="Board.Colours"/>.</summary>
sealed class Paint(LevelData level)
{
    readonly LevelColours colours = new(level);

    public char Of(CellUnitData unit) => Board.Colours[colours.Of(unit)];
}
