namespace BrickVolley;

/// <summary>Which of the bricks around a new one go with it in its play.</summary>
enum BrickHurt { Nothing, All, Field, Row, One }
