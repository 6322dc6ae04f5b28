/*
 * Operates buttons, toggles, a slider, text fields and a drop-down with pointer and keys, and
 * compares their state and what they told. Callbacks write to Heard, so a missing entry proves
 * that a change was made silently. A key fed as down stays down until it is fed as up, which the
 * tests for repeats and for Control rely on. AddInput builds the text field that several tests
 * share.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class WidgetTests : UiTest
{
    static readonly Rect area = new(100, 100, 200, 100);
    static readonly Vector2 inside = new(200, 150);

    [Fact]
    public void APressedButtonGivesWayAndSpringsBackToWhateverScaleItHas()
    {
        var button = AddButton(Screen, "a", area).Node;
        Host.Press(inside);
        Host.Step(30);
        Assert.Equal(0.92f, button.Zoom, 0.001f);
        // Set during the press, the new scale becomes the one the press works on: 2 × 0.92 = 1.84.
        button.Zoom = 2;
        Host.Step();
        Assert.Equal(2 * 0.92f, button.Zoom, 0.001f);
        Host.Release();
        var most = 0f;
        for (var frame = 0; frame < 40; frame++)
        {
            Host.Step();
            most = Math.Max(most, button.Zoom);
        }
        // On its way back the button goes slightly past its scale, then ends on exactly 2.
        Assert.InRange(most, 2.001f, 2.05f);
        Assert.Equal(2, button.Zoom);
        Host.Press(inside);
        Host.Step(5);
        button.Active = false;
        // No step in between: switching off must give the scale back at once, although the press
        // is not over.
        Assert.Equal(2, button.Zoom);
    }

    [Fact]
    public void TogglesTellOnlyChangesAndOneOfAGroupIsOn()
    {
        var group = new ToggleGroup();
        Screen.Add(group);
        Toggle Add(string name, float x)
        {
            var toggle = new Toggle { Group = group, Changed = on => Heard.Add($"{name} {on}") };
            Box(Screen, name, new(x, 100, 100, 100), toggle, new TouchArea());
            return toggle;
        }
        Toggle a = Add("a", 100), b = Add("b", 300);
        a.IsOn = true;
        // The same value again is no change and is not told.
        a.IsOn = true;
        Assert.Equal("a True", Told());
        Host.Click(new(350, 150));
        // The click on b switches a off first, so a listener never hears of two that are on.
        Assert.Equal("a False, b True", Told());
        // While the group needs one, a click on the toggle that is on leaves it on.
        Host.Click(new(350, 150));
        b.SetQuietly(true);
        Assert.Equal("", Told());
        group.NeedsOne = false;
        Host.Click(new(350, 150));
        Assert.Equal("b False", Told());
        Assert.Null(group.Selected);
    }

    [Fact]
    public void ASliderShowsItsValueAndFollowsThePointerWhereAllowed()
    {
        var fill = new RectNode("Fill");
        var slider = new Slider { Fill = fill, Most = 10, IsWhole = true, Changed = value => Heard.Add(value.ToString()) };
        var box = Box(Screen, "Slider", area, slider, new TouchArea());
        box.Add(fill);
        fill.Fill();
        // Half of 0 to 10 is 5, and the fill takes half of the 200 wide box. This is the one
        // change told before the drag: the click in the middle, the equal value and SetQuietly all
        // stay silent.
        slider.Share = 0.5f;
        Assert.Equal(100, fill.Width, 0.1f);
        Host.Click(inside);
        slider.Value = 5;
        slider.SetQuietly(99);
        // 99 is cut to Most.
        Assert.Equal(10, slider.Value);
        Assert.Equal("5", Told());
        slider.IsInteractable = true;
        Host.Drag(inside, new(500, 150), 4);
        // The press in the middle gives 5. A quarter of the way, at x = 275, the share is 0.875,
        // and 8.75 becomes the whole number 9. Beyond the right edge at 300 it stays at 10, which
        // is told once.
        Assert.Equal("5, 9, 10", Told());
    }

    (TextInput Input, Label Label) AddInput()
    {
        var label = new Label { Align = Align.Left };
        var inner = new RectNode("Text", label);
        // Both callbacks write to Heard; "end " tells the finished text from a change.
        var input = new TextInput { Label = label, Changed = text => Heard.Add(text), Ended = text => Heard.Add("end " + text) };
        var box = Box(Screen, "Input", area, input, new TouchArea());
        box.Add(inner);
        inner.Fill();
        return (input, label);
    }

    [Fact]
    public void ATextFieldTakesLettersWhileItHasTheFocus()
    {
        var (input, label) = AddInput();
        input.SetQuietly("old");
        // Nothing has the focus yet, so the letter goes nowhere.
        Host.Type("x");
        Assert.Equal("", Told());
        Host.Click(inside);
        input.MaxLength = 4;
        // The click selected "old", so typing replaces it, and MaxLength cuts the rest to "abcd".
        Host.Type("abcdef");
        // The caret goes before the d, Back takes the c, é comes in at that place, Delete takes
        // the d, and Enter ends with "abé".
        Host.Tap(Key.Left);
        Host.Tap(Key.Back);
        Host.Type("é");
        Host.Tap(Key.Delete);
        Host.Tap(Key.Enter);
        Assert.True(label.Node.Child("Caret")!.Need<PlainFill>().IsCulled);
        Host.Type("x");
        Assert.Equal("abcd, abd, abéd, abé, end abé", Told());
        Assert.Equal("abé", label.Text);
        Host.Click(inside);
        // The click selected the whole text again, so one Back empties it. The click elsewhere
        // then ends the input, hence an empty change followed by "end ".
        Host.Tap(Key.Back);
        Host.Click(new(900, 900));
        Assert.Equal(", end ", Told());
        Assert.False(TextInput.IsTyping);
    }

    [Fact]
    public void ATextFieldKnowsWholeLettersAndTheirRepeats()
    {
        var (input, _) = AddInput();
        Host.Click(inside);
        // An emoji beyond the basic characters, one made of several, an accent of its own.
        Host.Type("a\U0001F600b\U0001F468\u200D\U0001F469e\u0301");
        // The first Back takes the e along with its accent, the second the joined pair of people
        // as one letter.
        Host.Tap(Key.Back);
        Host.Tap(Key.Back);
        Assert.Equal("a\U0001F600b", input.Text);
        // At the end there is nothing to delete. After Home and Right the caret stands behind the
        // a, and Delete takes the whole emoji.
        Host.Tap(Key.Delete);
        Host.Tap(Key.Home);
        Host.Tap(Key.Right);
        Host.Tap(Key.Delete);
        Assert.Equal("ab", input.Text);
        input.MaxLength = 3;
        // The length counts whole letters, not chars: with "ab" there, one emoji fits and the
        // second is refused.
        Host.Type("\U0001F600\U0001F600");
        Assert.Equal("a\U0001F600b", input.Text);
        Host.Tap(Key.End);
        for (var repeat = 0; repeat < 3; repeat++)
        {
            // Down again without an up is a repeat, and each one deletes a letter.
            Input.FeedKey(Key.Back, true);
            Host.Step();
        }
        Assert.Equal("", input.Text);
    }

    [Fact]
    public void ATextFieldCopiesAndPastesButLeavesTypingWithAltGrAlone()
    {
        var (input, _) = AddInput();
        input.SetQuietly("old");
        Host.Click(inside);
        // Stays down to the end of the test, so X and V are commands and the plain "x" further
        // down is not typed.
        Input.FeedKey(Key.Control, true);
        Host.Tap(Key.X);
        Assert.Equal(("", "old"), (input.Text, Clipboard.Text));
        Host.Tap(Key.V);
        Clipboard.Text = "er\r\n";
        // The line break of the pasted text is dropped: "old" and "er" give "older".
        Host.Tap(Key.V);
        Host.Type("x");
        Assert.Equal("older", input.Text);
        // Control and Alt together are what AltGr sends, so letters count as typing again.
        Input.FeedKey(Key.Alt, true);
        Host.Type("ł");
        Assert.Equal("olderł", input.Text);
    }

    [Fact]
    public void AHeldKeyGoesBackOnce()
    {
        var back = 0;
        for (var repeat = 0; repeat < 5; repeat++)
        {
            Input.FeedKey(Key.Escape, true);
            // Of five downs without an up, only the first counts as going back; after an up, the
            // next down counts again.
            back += Input.WentBack ? 1 : 0;
            Host.Step();
        }
        Input.FeedKey(Key.Escape, false);
        Input.FeedKey(Key.Escape, true);
        Assert.Equal((1, true), (back, Input.WentBack));
    }

    [Fact]
    public void ANumberFieldTakesOnlyWholeNumbers()
    {
        var (input, _) = AddInput();
        input.IsNumber = true;
        Host.Click(inside);
        // Leaves 123, as the minus is not at the start and the letter and the dot are refused. At
        // the start one minus is taken, but then neither a digit before it nor a second minus.
        Host.Type("1-2a.3");
        Host.Tap(Key.Home);
        Host.Type("-");
        Host.Tap(Key.Home);
        Host.Type("9-");
        Assert.Equal("-123", input.Text);
    }

    [Fact]
    public void ADropDownOpensChoosesAndCloses()
    {
        var list = new RectNode("List", 200, 300, new Canvas { Order = 10 }, new ColumnLayout());
        var row = new RectNode("Row", 200, 50, new Button(), new Label());
        list.Add(row);
        var label = new Label();
        var choice = new DropDown { Label = label, List = list, Row = row, Options = ["one", "two", "three"] };
        choice.Changed = index => Heard.Add(index.ToString());
        var box = new RectNode("Choice", label);
        box.Add(list);
        box.Add(choice);
        Screen.Add(box);
        box.Size = new(200, 50);
        Assert.Equal("one", label.Text);
        // The box has no anchors of its own and sits in the middle of the 1080 × 1920 canvas.
        Host.Click(new(540, 960));
        Assert.True(choice.IsOpen);
        var third = list.Children.Last(node => node.Active);
        // World positions count from the middle of the view, with 100 pixels to a unit.
        Host.Click(Canvas.Reference / 2 + third.Position * 100);
        Assert.Equal("2", Told());
        Assert.Equal("three", label.Text);
        Assert.False(choice.IsOpen);
        Host.Click(new(540, 960));
        // A click beside the open list closes it.
        Host.Click(new(900, 100));
        Assert.False(choice.IsOpen);
        Assert.Equal(box, choice.Node);
    }
}
