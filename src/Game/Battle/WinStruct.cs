namespace BrickVolley;

/// <summary>One thing that a level asks for, and how many of it.</summary>
public sealed class WinStruct(WinConditonType type, int number)
{
    public WinConditonType type = type;
    public int number = number;
}
