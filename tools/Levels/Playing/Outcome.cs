using System.Globalization;

namespace BrickVolley.Levels;

/// <summary>How a battle went.</summary>
/// <param name="Seconds">Of the game, from the first aim on; a player also needs time to aim.</param>
/// <param name="Early">The share of the bricks that was gone after three volleys, of those that had entered by then.</param>
/// <param name="Dry">So many volleys in a row changed next to nothing.</param>
/// <param name="Idle">The share of the volleys that took at most one brick.</param>
/// <param name="Choice">How many times what the median direction promised at the start the best one did.</param>
/// <param name="Keys">The share of the keys on the field that was picked up.</param>
readonly record struct Outcome(bool Won, int Volleys, int Score, float Seconds, float Early, int Dry, float Idle, float Choice, float Keys)
{
    public static Outcome Read(string line)
    {
        var words = line.Split(' ');
        return new(words[0] == "won", int.Parse(words[1]), int.Parse(words[2]), Number(3), Number(4), int.Parse(words[5]), Number(6), Number(7), Number(8));

        float Number(int word) => float.Parse(words[word], CultureInfo.InvariantCulture);
    }

    public override string ToString() =>
        FormattableString.Invariant($"{(Won ? "won" : "lost")} {Volleys} {Score} {Seconds:0.0} {Early:0.000} {Dry} {Idle:0.000} {Choice:0.00} {Keys:0.00}");
}
