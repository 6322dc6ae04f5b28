namespace BrickVolley;

/// <summary>A number from 0 to 999 on a brick.</summary>
public sealed class PicNumberTxt : Component
{
    int number = -1;

    public WorldText Text = null!;

    public int Number
    {
        get => number;
        set
        {
            value = Math.Clamp(value, 0, 999);
            if (number == value)
                return;
            number = value;
            Text.Text = texts[value] ??= value.ToString();
        }
    }

    /// <summary>Outlined in the dark of the brick's colour.</summary>
    public void ShowOn(int colour) => Text.Style = tones[colour].Letters;

    static readonly Tone[] tones = [Tone.Yellow, Tone.Blue, Tone.Green, Tone.Purple, Tone.Red];

    /// <summary>Numbers change with every hit, so each text is made once.</summary>
    static readonly string?[] texts = new string?[1000];
}
