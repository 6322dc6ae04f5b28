namespace BrickVolley.Engine;

/// <summary>Shows one of several texts; a click opens the others to choose from.</summary>
public sealed class DropDown : Button
{
    readonly List<Node> rows = [];
    int index;

    /// <summary>Shows the chosen text.</summary>
    public required Label Label { get; set; }

    /// <summary>Holds the rows while open. It should have a canvas and a layout of its own.</summary>
    public required Node List { get; set; }

    /// <summary>Copied for each text; has a button, and a label on or below it.</summary>
    public required Node Row { get; set; }

    public List<string> Options { get; set; } = [];

    public Action<int>? Changed { get; set; }

    public int Index
    {
        get => index;
        set
        {
            var before = index;
            SetQuietly(value);
            if (index != before)
                Guard.Call(Changed, index, this, nameof(Changed));
        }
    }

    /// <summary>Without telling.</summary>
    public void SetQuietly(int to)
    {
        index = Math.Clamp(to, 0, Math.Max(0, Options.Count - 1));
        Label.Text = index < Options.Count ? Options[index] : "";
    }

    public bool IsOpen => List.Active;

    public override void OnClick(Pointer pointer)
    {
        if (IsOpen)
            Close();
        else if (Answers)
            Open();
        base.OnClick(pointer);
    }

    public void Close()
    {
        List.Active = false;
        foreach (var row in rows)
            row.Destroy();
        rows.Clear();
    }

    protected override void OnCreate()
    {
        Row.Active = false;
        Close();
        SetQuietly(index);
    }

    protected override void OnFrame()
    {
        if (IsOpen && Input.WasPressed && !RectNode.Covers(Input.Position) && !rows.Exists(static row => ((RectNode)row).Covers(Input.Position)))
            Close();
    }

    void Open()
    {
        List.Active = true;
        for (var i = 0; i < Options.Count; i++)
        {
            var choice = i;
            var row = Row.CopyAsleep(List);
            row.Need<Button>().Clicked = () =>
            {
                Close();
                Index = choice;
            };
            if (row.GetBelow<Label>() is { } label)
                label.Text = Options[i];
            row.Active = true;
            rows.Add(row);
        }
    }
}
