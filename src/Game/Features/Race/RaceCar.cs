/*
 * Puts a car together from body, wheels and wind, and makes it the player's or a rival's. Build
 * leaves it red, and Paint then sets colour, tempo and size. The animations find the parts by the
 * names "Back", "Front", "Body" and "Wind", so these have to match the nodes.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A car with turning wheels. Everybody keeps the colour.</summary>
public sealed class RaceCar : Component
{
    const string mine = "red";

    static readonly string[] rivals = ["yellow", "blue", "purple", "green"];

    public Image Body = null!;
    public Image Wind = null!;

    /// <summary>Knows "drive" and "stand".</summary>
    public Animator Motion = null!;

    /// <summary>
    /// Follows the zoom that Paint sets, so read it afterwards: a body 200 wide gives 84 at a zoom
    /// of 0.84.
    /// </summary>
    public float HalfLength => Body.RectNode.Width / 2 * RectNode.Zoom;

    internal static RaceCar Build()
    {
        var car = new RaceCar { Body = Picture("Events/car_" + mine), Wind = Picture("Events/car_wind") };
        car.Motion = new Animator(
            new Animation("drive", 0.8f)
                .Turn("Back", Ease.Linear, (0, 0), (0.8f, -360))
                .Turn("Front", Ease.Linear, (0, 0), (0.8f, -360))
                .Shift("Body", Ease.InOutSine, (0, default), (0.15f, new(0, 2)), (0.3f, default), (0.55f, new(0, 2)), (0.8f, default))
                .Shift("Wind", Ease.Linear, (0, new(30, 0)), (0.8f, new(-40, 0)))
                .Fade("Wind", Ease.InOutSine, (0, 0), (0.3f, 0.6f), (0.8f, 0)).Loop(),
            new Animation("stand", 0).Fade("Wind", Ease.Linear, (0, 0)));
        return car.Framed(0, 0, car.Motion).With(car.Wind.Named("Wind").At(Align.Center, -240, 0),
            car.Body.Named("Body"), Wheel("Back", -78), Wheel("Front", 82));
    }

    static Node Wheel(string name, float x) => Picture("Events/car_wheel").Named(name).At(Align.Center, x, -34);

    /// <param name="rival">Its number among the rivals; below 0 for the player.</param>
    public void Paint(int rival)
    {
        // Rivals count from 0 to 3; a higher number runs past the end of the list.
        Body.Sprite = Art("Events/car_" + (rival < 0 ? mine : rivals[rival]));
        // From 1.1 for rival 0 to 1.31 for rival 3. The player, passed as -1, gets 1.03.
        Motion.Speed = 1.1f + rival * 0.07f;
        RectNode.Zoom = rival < 0 ? 0.92f : 0.84f;
    }
}
