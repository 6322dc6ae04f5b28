/*
 * Turns the picture and its box colliders together each frame, so that what balls meet matches
 * what is seen. Build gives the bar one box, and the cross a second one at right angles to it.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A bar or a cross that turns all the time.</summary>
public sealed class RotaionBrick : Component
{
    const float length = 0.76f, thickness = 0.18f;

    /// <summary>Degrees a second.</summary>
    public float Speed = 90;

    public Node Sp = null!;
    public Node collider = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.HorizontalRotation, "rotation_bar", Immune | Optional | NoTarget | Moves)
        {
            Shape = BrickShape.Own, Points = new(27, 0, BrickScoreType.None), Letters = [new('R')], Parts = Build,
        },
        new(BrickType.CrossRotation, "rotation_cross", Immune | Optional | NoTarget | Moves)
        {
            Shape = BrickShape.Own, Points = new(28, 0, BrickScoreType.None), Letters = [new('X')], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.ColliderNode.Add(new BoxCollider { Size = new(length, thickness) });
        if (brick.Kind.Type == BrickType.CrossRotation)
            brick.ColliderNode.Add(new BoxCollider { Size = new(thickness, length) });
        brick.Add(new RotaionBrick { Sp = brick.Picture, collider = brick.ColliderNode });
    }

    /// <summary>Each starts in its own way; one that an undo brings back goes on.</summary>
    protected override void OnStart()
    {
        // An angle of exactly 0 counts as not yet turned; any other is kept.
        if (Sp.LocalAngle == 0)
            RotatePicAndCollider(Rng.Float(0, 360));
    }

    protected override void OnFrame()
    {
        // At a speed of 90, a frame of 0.02 seconds turns it by 1.8 degrees. During a pause it
        // stands still.
        if (!GameHelper.Pausing())
            RotatePicAndCollider(Speed * Clock.Delta);
    }

    /// <summary>
    /// A positive f lowers the angle. The collider gets the picture's new value, not a step of its
    /// own, so the two can't drift apart.
    /// </summary>
    public void RotatePicAndCollider(float f) => collider.LocalAngle = Sp.LocalAngle -= f;
}
