namespace BrickVolley;

/// <summary>A number from 0 to 999 on a brick.</summary>
public sealed class PicNumberTxt : Component
{
    public const int Most = 999;

    /// <summary>As shares of the letters' size.</summary>
    const float digitWidth = 0.55f, outlines = 0.2f;

    int number = -1;

    public required WorldText Text;

    /// <summary>In canvas units; many digits are as large as their room allows.</summary>
    public float Size, Room;

    /// <summary>On a node of its own.</summary>
    public static PicNumberTxt Of(float size, float room)
    {
        var text = new WorldText { SortingLayer = "above_brick", Size = size, Style = Tone.InkLetters };
        var number = new PicNumberTxt { Text = text, Size = size, Room = room };
        _ = new Node("Number", text, number);
        return number;
    }

    public int Number
    {
        get => number;
        set
        {
            value = Math.Clamp(value, 0, Most);
            if (number == value)
                return;
            number = value;
            var digits = texts[value] ??= value.ToString();
            (Text.Text, Text.Size) = (digits, Math.Min(Size, Room / (digitWidth * digits.Length + outlines)));
        }
    }

    /// <summary>Outlined in the dark of the brick's colour.</summary>
    public void ShowOn(int colour) => Text.Style = tones[colour].Letters;

    static readonly Tone[] tones = [Tone.Yellow, Tone.Blue, Tone.Green, Tone.Purple, Tone.Red];

    /// <summary>Numbers change with every hit, so each text is made once.</summary>
    static readonly string?[] texts = new string?[Most + 1];
}
