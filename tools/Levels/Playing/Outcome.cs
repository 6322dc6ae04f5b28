using System.Globalization;

namespace BrickVolley.Levels;

/// <param name="Seconds">Of the game, from the first aim on; a player also needs time to aim.</param>
/// <param name="Left">Bricks that still had to go.</param>
readonly record struct Outcome(bool Won, int Volleys, int Score, float Seconds, int Left)
{
    public static Outcome Read(string line) => line.Split(' ') is [var won, var volleys, var score, var seconds, var left]
        ? new(won == "won", int.Parse(volleys), int.Parse(score), float.Parse(seconds, CultureInfo.InvariantCulture), int.Parse(left))
        : throw new FormatException($"\"{line}\" is no outcome");

    public override string ToString() => FormattableString.Invariant($"{(Won ? "won" : "lost")} {Volleys} {Score} {Seconds:0.0} {Left}");
}
