namespace BrickVolley;

/// <summary>A component of a brick that catches balls, or sends them elsewhere: there the aim line ends.</summary>
public interface ICatchesBalls
{
    /// <summary>Not while balls only fly through it.</summary>
    bool CatchesBalls => true;
}
