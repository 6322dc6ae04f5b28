/*
 * Edits one line of text in a Label, with a caret and a select-all state but no partial selection.
 * OnPress or Begin puts the field into the static focused, and while it is there OnFrame reads the
 * keys. Typing, deleting and the Text setter go through Set, which stores the text, calls Show and
 * tells Changed; SetQuietly skips the telling. Show brings label, hint, caret and selection in
 * line with the fields, so it has to follow a change to them.
 */
using System.Globalization;
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>A line of text that the player can change. The first click selects all of it.</summary>
public sealed class TextInput : Component, IPressTarget
{
    const float BlinkTime = 0.5f, CaretWidth = 4;

    static TextInput? focused;

    PlainFill? caret, selection;
    Vector2 labelPlace;
    string text = "";
    float blink;
    /// <summary>
    /// The caret's index in text, counted in chars rather than letters; text.Length puts it behind
    /// the last one.
    /// </summary>
    int at;
    bool isAllSelected;

    /// <summary>Shows the text.</summary>
    public required Label Label { get; set; }

    /// <summary>Shown while there is no text.</summary>
    public Node? Hint { get; set; }

    /// <summary>In Unicode's characters; 0: any length.</summary>
    public int MaxLength { get; set; }

    /// <summary>Takes only what a whole number is made of.</summary>
    public bool IsNumber { get; set; }

    public bool IsInteractable { get; set; } = true;

    /// <summary>After each letter, and when code sets another text.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>The player is done: by Enter or by a click elsewhere.</summary>
    public Action<string>? Ended { get; set; }

    /// <summary>Whether keys go to a text field at the moment.</summary>
    public static bool IsTyping => focused is { IsActive: true, IsDestroyed: false };

    public bool IsFocused => focused == this;

    public string Text
    {
        get => text;
        set
        {
            // MaxLength and IsNumber bind only what is typed or pasted, not what code sets here.
            if (text != value)
                Set(value, value.Length);
        }
    }

    /// <summary>Without telling.</summary>
    public void SetQuietly(string to)
    {
        text = to;
        // The old index may lie past the new text or inside one of its letters.
        at = StartOfLetter(at);
        Show();
    }

    public void OnPress(Pointer pointer)
    {
        if (!IsInteractable)
            return;
        isAllSelected = !IsFocused && text != "";
        focused = this;
        at = isAllSelected ? text.Length : StartOfLetter(Label.IndexAt(pointer.In(Label)));
        Show();
    }

    /// <summary>Takes the keys without a click.</summary>
    public void Begin()
    {
        focused = this;
        at = text.Length;
        Show();
    }

    /// <summary>Stops typing, as Enter does.</summary>
    public void End()
    {
        if (!IsFocused)
            return;
        // The focus goes before Ended is told, so a handler may call Begin and keep the keys.
        focused = null;
        isAllSelected = false;
        Show();
        Guard.Call(Ended, text, this, nameof(Ended));
    }

    /// <summary>Wherever it is that the player types.</summary>
    public static void EndTyping() => focused?.End();

    protected override void OnCreate()
    {
        Label.Wraps = Label.ReadsTags = false;
        Label.TakesPointer = false;
        labelPlace = Label.RectNode.AnchoredPosition;
        selection ??= AddFill("Selection", new Color(0.35f, 0.65f, 1, 0.45f));
        caret ??= AddFill("Caret", Label.Color);
        Show();
    }

    protected override void OnFrame()
    {
        if (!IsFocused)
            return;
        if (Input.WasPressed && !RectNode.Covers(Input.Position))
        {
            End();
            return;
        }
        TakeKeys();
        blink += Clock.UnscaledDelta;
        // Enter may have ended the typing within TakeKeys, hence the second look at the focus. The
        // caret shows for 0.5 seconds and hides for the next 0.5; Show sets blink back to 0, so it
        // is seen right after an edit.
        caret!.IsCulled = !IsFocused || isAllSelected || blink % (2 * BlinkTime) > BlinkTime;
    }

    /// <summary>
    /// Drops the focus without telling Ended, unlike End.
    /// </summary>
    protected override void OnDisable()
    {
        if (IsFocused)
            focused = null;
        isAllSelected = false;
        Show();
    }

    void TakeKeys()
    {
        // Control and Alt together are the key that types "@" or "ł" on many keyboards.
        if (Input.IsDown(Key.Control) && !Input.IsDown(Key.Alt))
        {
            TakeShortcut();
            return;
        }
        if (Input.Typed != "")
            Type(Input.Typed);
        if (Input.PressedOrRepeated(Key.Back))
            Remove(LetterBefore(at), at);
        if (Input.PressedOrRepeated(Key.Delete))
            Remove(at, LetterAfter(at));
        if (Input.PressedOrRepeated(Key.Left))
            GoTo(LetterBefore(at));
        if (Input.PressedOrRepeated(Key.Right))
            GoTo(LetterAfter(at));
        if (Input.Pressed(Key.Home))
            GoTo(0);
        if (Input.Pressed(Key.End))
            GoTo(text.Length);
        if (Input.Pressed(Key.Enter))
            End();
    }

    void TakeShortcut()
    {
        if (Input.Pressed(Key.A))
        {
            isAllSelected = text != "";
            Show();
        }
        // Copies before the cut below, because Set empties text and drops the selection.
        if (isAllSelected && (Input.Pressed(Key.C) || Input.Pressed(Key.X)))
            Clipboard.Text = text;
        if (isAllSelected && Input.Pressed(Key.X))
            Set("", 0);
        if (Input.PressedOrRepeated(Key.V))
            Type(Clipboard.Text);
    }

    void Type(string typed)
    {
        var (start, rest) = isAllSelected ? ("", "") : (text[..at], text[at..]);
        // Counted in runes: with MaxLength 5 and "abc" kept there is room for 2. A selected text
        // is replaced, so it takes up none.
        var room = MaxLength <= 0 ? int.MaxValue : MaxLength - Length(start) - Length(rest);
        var letters = StringInfo.GetTextElementEnumerator(typed);
        while (letters.MoveNext())
        {
            var letter = letters.GetTextElement();
            // A letter that doesn't fit is left out whole; a shorter one after it may still go in.
            if (!Allows(letter, start, rest) || Length(letter) > room)
                continue;
            start += letter;
            room -= Length(letter);
        }
        // When typing changes nothing, the selection stays and Changed is not told.
        if (start + rest != text)
            Set(start + rest, start.Length);
    }

    /// <summary>
    /// A minus goes only to the very front, and nothing goes before one: with "-5" and the caret at
    /// 0, digits are refused too.
    /// </summary>
    bool Allows(string letter, string start, string rest) =>
        IsNumber ? char.IsAsciiDigit(letter[0]) && !rest.StartsWith('-') || letter == "-" && start == "" && !rest.StartsWith('-')
        : !char.IsControl(letter[0]);

    static int Length(string text) => text.EnumerateRunes().Count();

    // What looks like one letter may be several characters: an emoji, or an accent with what it stands on.

    int StartOfLetter(int index) =>
        index >= text.Length ? text.Length : StringInfo.ParseCombiningCharacters(text).LastOrDefault(start => start <= index);

    /// <summary>
    /// At index 0 no letter starts at or before -1, so LastOrDefault gives 0 and the caret stays.
    /// </summary>
    int LetterBefore(int index) => StartOfLetter(index - 1);

    /// <summary>
    /// At the end of the text the next length is 0, so Delete asks for an empty range.
    /// </summary>
    int LetterAfter(int index) => index + StringInfo.GetNextTextElementLength(text, index);

    void Remove(int from, int to)
    {
        if (isAllSelected)
            Set("", 0);
        else if (from < to)
            Set(text.Remove(from, to - from), from);
    }

    void GoTo(int index)
    {
        isAllSelected = false;
        at = index;
        Show();
    }

    void Set(string to, int caretAt)
    {
        text = to;
        at = caretAt;
        isAllSelected = false;
        Show();
        // Told last, when fields and display agree, so a handler may read Text or set it again.
        Guard.Call(Changed, text, this, nameof(Changed));
    }

    void Show()
    {
        blink = 0;
        Label.Text = text;
        if (Hint.Alive())
            Hint.Active = text == "";
        // Text can be set before OnCreate has added the fills.
        if (caret is null || selection is null)
            return;
        var place = Label.CaretAt(at);
        Put(caret, new Rect(place.Min.X - CaretWidth / 2, place.Min.Y, CaretWidth, place.Height));
        Put(selection, new Rect(Label.CaretAt(0).Min, new Vector2(place.Max.X, place.Max.Y)));
        caret.IsCulled = !IsFocused || isAllSelected;
        selection.IsCulled = !isAllSelected;
        // A text longer than its field moves so that the caret stays in sight.
        var beyond = IsFocused ? MathF.Max(0, place.Max.X + CaretWidth - Label.RectNode.Area.Max.X) : 0;
        // Reckoned from labelPlace each time, so shifts don't add up: a caret place ending at 205
        // in a label ending at 200 gives 205 + 4 - 200 = 9 to the left.
        Label.RectNode.AnchoredPosition = labelPlace - new Vector2(beyond, 0);
    }

    PlainFill AddFill(string name, Color color)
    {
        var fill = new PlainFill(color) { TakesPointer = false };
        Label.Node.Add(new RectNode(name, fill));
        return fill;
    }

    static void Put(PlainFill fill, Rect area)
    {
        fill.RectNode.Size = area.Size;
        fill.RectNode.LocalPosition = area.Center;
    }
}
