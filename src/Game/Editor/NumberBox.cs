/*
 * Keeps a whole number within Least and Most, whichever way it is changed. Typing, the wheel and
 * the buttons all end in Take, which clamps, rewrites the text and calls Changed only if the value
 * differs. Show sets the value from outside, past both the limits and Changed. The buttons count
 * through a Repeater.
 */
using static BrickVolley.EditorKit;

namespace BrickVolley;

/// <summary>A number between two buttons that count on while held. It can also be typed, or turned with the wheel.</summary>
sealed class NumberBox : Component, IWheelTarget
{
    readonly TextInput input;

    public int Least { get; init; }

    public int Most { get; init; } = 9999;

    public Action<int>? Changed { get; set; }

    public int Value
    {
        get;
        private set;
    }

    /// <param name="withButtons">Off for narrow ones.</param>
    public NumberBox(float x, float y, float width, float height = 76, bool withButtons = true)
    {
        // Buttons are square until they would take over 28% of the width each: at height 76, a box
        // 300 wide gets 76, one 200 wide gets 56.
        var side = withButtons ? Math.Min(height, width * 0.28f) : 0;
        var label = Say("", height * 0.46f, side, height * 0.19f, width - 2 * side, Align.Center);
        input = new TextInput { Label = label, IsNumber = true, MaxLength = 6 };
        var field = new RectNode("Number", width, height, new Surface(Well), this, input).Put(x, y, width, height).With(label);
        if (withButtons)
            field.With(Step("minus", 0, -1), Step("plus", width - side, 1));
        input.Ended = typed => Take(int.TryParse(typed, out var number) ? number : Value);

        Node Step(string sign, float at, int by)
        {
            // The click does nothing because the Repeater already steps at the press; acting here
            // too would count twice.
            var button = EditorKit.Button(at, 0, side, height, () => { }, Mark(sign, side * 0.4f).At(Align.Center, 0, 4));
            button.Node.Add(new Repeater { Step = () => Take(Value + by) });
            return button;
        }
    }

    /// <summary>Without telling.</summary>
    public void Show(int value)
    {
        Value = value;
        // Text that is being typed isn't overwritten, though Value has already changed.
        if (!input.IsFocused)
            input.SetQuietly(value.ToString());
    }

    public bool OnWheel(Pointer pointer)
    {
        Take(Value + (pointer.Wheel > 0 ? 1 : -1) * (Input.IsDown(Key.Shift) ? 10 : 1));
        return true;
    }

    void Take(int value)
    {
        // Math.Clamp throws if the upper limit is below the lower, so a Most under Least counts as
        // Least.
        value = Math.Clamp(value, Least, Math.Max(Least, Most));
        var isNew = value != Value;
        Value = value;
        input.SetQuietly(value.ToString());
        if (isNew)
            Changed?.Invoke(value);
    }
}

/// <summary>Acts at the press, and again and again, faster and faster, while the button is held.</summary>
sealed class Repeater : Component, IPressTarget
{
    public required Action Step { get; init; }

    float held = -1, next;

    public void OnPress(Pointer pointer)
    {
        (held, next) = (0, 0.4f);
        Step();
    }

    public void OnRelease(Pointer pointer) => held = -1;

    protected override void OnDisable() => held = -1;

    protected override void OnFrame()
    {
        if (held < 0)
            return;
        held += Clock.UnscaledDelta;
        // The first repeat comes after 0.4 seconds, then about 12 a second, and 50 a second once
        // held for over 2. A long frame makes up its missed steps here. If a step disables the
        // button, held becomes -1 and the loop ends.
        for (; held >= next; next += held > 2 ? 0.02f : 0.08f)
            Step();
    }
}
