/*
 * Finds sprite paths for a level's goal and for the background of a rarity. Both lookups answer an
 * unknown value with an empty string instead of throwing, so a caller has to expect one.
 */
namespace BrickVolley;

public static partial class GameHelper
{
    /// <summary>
    /// Used by GetBoxBgPath alone; the goal pictures lie in another folder. It ends in a slash
    /// because the file name follows directly: rarity 2 gives
    /// "Assets/Prefabs/Sprites/Common/rare_bg01.png", while 0 or 4 gives an empty string.
    /// </summary>
    const string frames = "Assets/Prefabs/Sprites/Common/";

    /// <summary>
    /// File names only; the lookup puts the folder in front, so Fox becomes
    /// "Assets/Prefabs/Sprites/GuideBrick/show_fox.png". A goal type without an entry here has no
    /// picture. Entries are set by index, so a type listed twice would silently keep the later
    /// picture.
    /// </summary>
    static readonly Dictionary<WinConditonType, string> goals = new()
    {
        [WinConditonType.AllBrick] = "icon_all.png",
        [WinConditonType.SwitchBrick] = "show_switch_on.png",
        [WinConditonType.InvisibleBrick] = "show_shadow_visible.png",
        [WinConditonType.Pointer] = "show_campass_e.png",
        [WinConditonType.WoodBox] = "show_box.png",
        [WinConditonType.Lock] = "show_lock_box.png",
        [WinConditonType.Bubble] = "show_bubble01.png",
        [WinConditonType.AnimalInCage] = "show_cage.png",
        [WinConditonType.Coke] = "show_miniral01.png",
        [WinConditonType.Toast] = "show_toast03.png",
        [WinConditonType.Cake] = "show_pizza01.png",
        [WinConditonType.Balloon] = "show_balloon.png",
        [WinConditonType.Chocolate] = "show_chocolate.png",
        [WinConditonType.NinJa] = "show_blackcandy.png",
        [WinConditonType.WaterMelonPieces] = "show_watermelon_cut.png",
        [WinConditonType.Fox] = "show_fox.png",
        [WinConditonType.StoneStatue] = "show_moai.png",
        [WinConditonType.CandyHaw] = "show_sugarcoated.png",
        [WinConditonType.Lego] = "show_lego_blue.png",
        [WinConditonType.OrangeJuice] = "show_bottle.png",
        [WinConditonType.Truck] = "show_truck02.png",
        [WinConditonType.Virus] = "show_virus.png",
        [WinConditonType.Juice] = "show_bottle_mixed_juice.png",
        [WinConditonType.Train] = "show_train.png",
        [WinConditonType.Cure] = "show_cure.png",
        [WinConditonType.Chicken] = "show_chicken.png",
        [WinConditonType.SunFlower] = "show_sunflower.png",
    };

    /// <summary>The picture of a level's goal; empty when it has none.</summary>
    public static string GetBrickImgPathByWinConditionType(WinConditonType type) =>
        goals.TryGetValue(type, out var picture) ? "Assets/Prefabs/Sprites/GuideBrick/" + picture : "";

    /// <summary>The ground behind a thing of that rarity.</summary>
    public static string GetBoxBgPath(int rarity) => rarity switch
    {
        1 => frames + "common_bg03.png",
        2 => frames + "rare_bg01.png",
        3 => frames + "legendary_bg01.png",
        _ => "",
    };
}
