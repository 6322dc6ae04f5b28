namespace BrickVolley;

/// <summary>What a level asks for. Level files hold the numbers: add new ones at the end.</summary>
public enum WinConditonType
{
    None, AllBrick, SwitchBrick, InvisibleBrick, Pointer, WoodBox, Lock, Bubble, AnimalInCage, Coke, Toast, Cake,
    Balloon, Chocolate, NinJa, WaterMelonPieces, Fox, StoneStatue, CandyHaw, Lego, OrangeJuice, Truck, Virus,
    Juice, Train, Cure, Carrot, Chicken, SunFlower,
}
