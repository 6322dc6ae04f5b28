namespace BrickVolley;

/// <summary>What balls meet: a triangle is named after its right angle.</summary>
public enum BrickShape
{
    Box, LeftTop, RightTop, LeftBottom, RightBottom,

    /// <summary>Balls fly through and are noticed.</summary>
    Trigger,

    /// <summary>Balls bounce off the outline of a whole group; only rays find the single brick.</summary>
    RaysOnly,

    /// <summary>The kind's own parts bring it.</summary>
    Own,
}
