namespace BrickVolley;

/// <summary>The box that shows a new kind of brick.</summary>
/// <param name="level">The level on which players first meet the kind.</param>
/// <param name="desc">Text key; empty when the template says it all.</param>
/// <param name="specialShow">The template stands alone, without the box's frame.</param>
public sealed record BrickGuideVO(int id, int level, string prefabName, string desc = "", bool specialShow = false) : IConfigRow;

public sealed class BrickGuideConfig : BaseConfig<BrickGuideVO>
{
    protected override void InitConfig() => AddRange(
    [
        new(1, 2, "show_bomb.prefab", "tutorial_brick_bomb"),
        new(2, 3, "Show_Laser.prefab", specialShow: true),
        new(3, 5, "show_bubble.prefab", "tutorial_brick_bubble"),
        new(4, 6, "Show_Multidirectional.prefab", specialShow: true),
        new(5, 8, "show_cracker_horizontal.prefab", "tutorial_brick_directional_bomb"),
        new(6, 12, "show_windmills.prefab", specialShow: true),
        new(7, 15, "show_box_rocke.prefab", "tutorial_brick_crate_rocket"),
        new(8, 21, "show_miniral.prefab", "tutorial_brick_cola"),
        new(9, 26, "show_switch_on.prefab", "tutorial_brick_on-and-off"),
        new(10, 31, "show_cloud.prefab", "tutorial_brick_cloud"),
        new(11, 36, "Show_RotationCan.prefab", specialShow: true),
        new(12, 41, "show_cage_cage.prefab", "tutorial_brick_cage"),
        new(13, 51, "show_balloon.prefab", "tutorial_brick_balloon"),
        new(14, 61, "show_campass_e.prefab", "tutorial_brick_compass"),
        new(15, 71, "show_pizza.prefab", "tutorial_brick_pizza"),
        new(16, 81, "show_clay.prefab", "tutorial_brick_clay"),
        new(17, 101, "show_blackcandy.prefab", "tutorial_brick_ninja"),
        new(18, 126, "show_toast.prefab", "tutorial_brick_toaster"),
        new(19, 151, "show_watermellon.prefab", "tutorial_brick_watermelon"),
        new(20, 176, "show_shadow_visible.prefab", "tutorial_brick_ghost"),
        new(21, 201, "show_chocolate.prefab", "tutorial_brick_chocolate"),
        new(22, 251, "show_Washer.prefab", "tutorial_brick_bubble_machine"),
        new(23, 301, "show_fox.prefab", "tutorial_brick_fox"),
        new(24, 351, "show_stoneStatue.prefab", "tutorial_brick_moai"),
        new(25, 401, "show_refrigerator.prefab", "tutorial_brick_fridge"),
        new(26, 451, "show_sugarcoated.prefab", "tutorial_brick_hawthorn-stick"),
        new(27, 501, "show_lego.prefab", "tutorial_brick_lego"),
        new(28, 601, "show_OrangeJuice.prefab", "tutorial_brick_orange"),
        new(29, 701, "show_truck.prefab", "tutorial_brick_truck"),
        new(30, 801, "show_virus.prefab", "tutorial_brick_virus"),
        new(31, 901, "show_bottle.prefab", "tutorial_brick_fruits"),
        new(32, 1101, "show_train.prefab", "tutorial_brick_train"),
        new(33, 1301, "show_traffic.prefab", "tutorial_brick_signal_light"),
        new(34, 1501, "show_healpack.prefab", "tutorial_brick_healing"),
        new(35, 1751, "show_missilelauncher.prefab", "tutorial_brick_rocket_silo"),
        new(36, 2001, "show_chicken.prefab", "tutorial_brick_egg"),
        new(37, 2151, "show_sunflower.prefab", "tutorial_brick_sunflower"),
        new(38, 2301, "show_hourGlass.prefab", "tutorial_brick_sandglass"),
        new(39, 2451, "show_fruitBasket.prefab", "tutorial_brick_fruit_basket"),
        new(40, 2601, "Show_Variety.prefab", "tutorial_brick_changes", specialShow: true),
        new(41, 2751, "Show_SnowLaucher.prefab", "tutorial_brick_snowstorm", specialShow: true),
    ]);
}
