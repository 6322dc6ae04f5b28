/*
 * Lists which introduction box belongs to which kinds of brick, from the bombs at level 2 to the
 * snow launcher at level 2751. Each row joins a box's template and text to one or more kinds, and
 * the base class files the rows by id while it builds the table. Ids and levels rise together, so
 * the order of the list is also the order of the levels. The alias lets the rows write Type for
 * BrickType, which hides System.Type here.
 */
using Type = BrickVolley.BrickType;

namespace BrickVolley;

/// <summary>The box that shows a new kind of brick.</summary>
/// <param name="level">The level that shows it at the latest: the first one that holds the kind does.</param>
/// <param name="desc">Text key; empty when the template says it all.</param>
/// <param name="specialShow">The template stands alone, without the box's frame.</param>
public sealed record BrickGuideVO(int id, int level, string prefabName, string desc = "", bool specialShow = false) : IConfigRow
{
    /// <summary>
    /// The kinds that share this box. It stands outside the constructor's parameters but is
    /// required, so each new row must set it in braces or it does not compile. Kinds that differ
    /// only in size or shape belong in one row, as the two bombs do.
    /// </summary>
    public required BrickType[] kinds { get; init; }
}

/// <summary>
/// No kind stands in two rows, so a search by kind has one answer at most. Keep it so: with a
/// second row for a kind, the order of the list would decide which box a search from the top finds.
/// Not every kind has a row: TrainHead is listed and TrainCabin is not.
/// </summary>
public sealed class BrickGuideConfig : BaseConfig<BrickGuideVO>
{
    /// <summary>
    /// A new row needs an unused id, because Add throws on a repeated one and the table is then
    /// never built. Its place should follow its level to keep the list sorted. The text and
    /// specialShow are independent: rows 2, 4, 6 and 11 stand alone without text, while 40 and 41
    /// stand alone and have one. Template names begin with show_ or Show_, so copy their case as it
    /// is.
    /// </summary>
    protected override void InitConfig() => AddRange(
    [
        new(1, 2, "show_bomb.prefab", "tutorial_brick_bomb") { kinds = [Type.Bomb2x2, Type.Bomb3x3] },
        new(2, 3, "Show_Laser.prefab", specialShow: true) { kinds = [Type.LaserHorizontal, Type.LaserVertical, Type.LaserCross] },
        new(3, 5, "show_bubble.prefab", "tutorial_brick_bubble") { kinds = [Type.Bubble] },
        new(4, 6, "Show_Multidirectional.prefab", specialShow: true) { kinds = [Type.MultiDirection] },
        new(5, 8, "show_cracker_horizontal.prefab", "tutorial_brick_directional_bomb") { kinds = [Type.HorizontalBomb, Type.VerticalBomb] },
        new(6, 12, "show_windmills.prefab", specialShow: true) { kinds = [Type.HorizontalRotation, Type.CrossRotation] },
        new(7, 15, "show_box_rocke.prefab", "tutorial_brick_crate_rocket") { kinds = [Type.Missile] },
        new(8, 21, "show_miniral.prefab", "tutorial_brick_cola") { kinds = [Type.Coke] },
        new(9, 26, "show_switch_on.prefab", "tutorial_brick_on-and-off") { kinds = [Type.Switch] },
        new(10, 31, "show_cloud.prefab", "tutorial_brick_cloud") { kinds = [Type.Cloud] },
        new(11, 36, "Show_RotationCan.prefab", specialShow: true) { kinds = [Type.RotationCan] },
        new(12, 41, "show_cage_cage.prefab", "tutorial_brick_cage") { kinds = [Type.Cage] },
        new(13, 51, "show_balloon.prefab", "tutorial_brick_balloon") { kinds = [Type.Balloon] },
        new(14, 61, "show_campass_e.prefab", "tutorial_brick_compass") { kinds = [Type.Campass] },
        new(15, 71, "show_pizza.prefab", "tutorial_brick_pizza") { kinds = [Type.Cake] },
        new(16, 81, "show_clay.prefab", "tutorial_brick_clay") { kinds = [Type.Clay] },
        new(17, 101, "show_blackcandy.prefab", "tutorial_brick_ninja") { kinds = [Type.Ninja] },
        new(18, 126, "show_toast.prefab", "tutorial_brick_toaster") { kinds = [Type.Toast] },
        new(19, 151, "show_watermellon.prefab", "tutorial_brick_watermelon") { kinds = [Type.WaterMelon] },
        new(20, 176, "show_shadow_visible.prefab", "tutorial_brick_ghost") { kinds = [Type.InvsibleSwich] },
        new(21, 201, "show_chocolate.prefab", "tutorial_brick_chocolate") { kinds = [Type.Chocolate] },
        new(22, 251, "show_Washer.prefab", "tutorial_brick_bubble_machine") { kinds = [Type.Washer] },
        new(23, 301, "show_fox.prefab", "tutorial_brick_fox") { kinds = [Type.HayStrack] },
        new(24, 351, "show_stoneStatue.prefab", "tutorial_brick_moai")
        {
            kinds = [Type.StoneStatue1, Type.StoneStatue2, Type.StoneStatue3, Type.StoneStatue4, Type.StoneStatue5],
        },
        new(25, 401, "show_refrigerator.prefab", "tutorial_brick_fridge") { kinds = [Type.Refrigerator] },
        new(26, 451, "show_sugarcoated.prefab", "tutorial_brick_hawthorn-stick") { kinds = [Type.CandyHaw1, Type.CandyHaw2] },
        new(27, 501, "show_lego.prefab", "tutorial_brick_lego") { kinds = [Type.Lego] },
        new(28, 601, "show_OrangeJuice.prefab", "tutorial_brick_orange") { kinds = [Type.Orange] },
        new(29, 701, "show_truck.prefab", "tutorial_brick_truck") { kinds = [Type.Truck2x1, Type.Truck3x1, Type.Truck4x1, Type.Truck5x1] },
        new(30, 801, "show_virus.prefab", "tutorial_brick_virus") { kinds = [Type.Virus] },
        new(31, 901, "show_bottle.prefab", "tutorial_brick_fruits") { kinds = [Type.MultiJuiceBottle2x2] },
        new(32, 1101, "show_train.prefab", "tutorial_brick_train") { kinds = [Type.TrainHead] },
        new(33, 1301, "show_traffic.prefab", "tutorial_brick_signal_light")
        {
            kinds = [Type.TrafficLight2x1, Type.TrafficLight3x1, Type.TrafficLight4x1, Type.TrafficLight5x1],
        },
        new(34, 1501, "show_healpack.prefab", "tutorial_brick_healing") { kinds = [Type.CureBrick] },
        new(35, 1751, "show_missilelauncher.prefab", "tutorial_brick_rocket_silo") { kinds = [Type.MissileLauncher2x2] },
        new(36, 2001, "show_chicken.prefab", "tutorial_brick_egg") { kinds = [Type.Chicken] },
        new(37, 2151, "show_sunflower.prefab", "tutorial_brick_sunflower") { kinds = [Type.SunFlower] },
        new(38, 2301, "show_hourGlass.prefab", "tutorial_brick_sandglass") { kinds = [Type.HourGlass] },
        new(39, 2451, "show_fruitBasket.prefab", "tutorial_brick_fruit_basket") { kinds = [Type.FruitBasket] },
        new(40, 2601, "Show_Variety.prefab", "tutorial_brick_changes", specialShow: true) { kinds = [Type.Variety] },
        new(41, 2751, "Show_SnowLaucher.prefab", "tutorial_brick_snowstorm", specialShow: true) { kinds = [Type.SnowLaucher] },
    ]);
}
