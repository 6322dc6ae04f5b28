namespace BrickVolley;

/// <summary>Drives over the field.</summary>
static class Truck
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Truck2x1, "truck_2x1")
        {
            Size = (2, 1), Points = new(77, 500), Collects = WinConditonType.Truck, Template = "48_Truck/Truck2x1/TruckInBattle2x1",
        },
        new(BrickType.Truck3x1, "truck_3x1")
        {
            Size = (3, 1), Points = new(78, 500), Collects = WinConditonType.Truck, Template = "48_Truck/Truck3x1/TruckInBattle3x1",
        },
        new(BrickType.Truck4x1, "truck_4x1")
        {
            Size = (4, 1), Points = new(79, 500), Collects = WinConditonType.Truck, Template = "48_Truck/Truck4x1/TruckInBattle4x1",
        },
        new(BrickType.Truck5x1, "truck_5x1")
        {
            Size = (5, 1), Points = new(80, 500), Collects = WinConditonType.Truck, Template = "48_Truck/Truck5x1/TruckInBattle5x1",
        },
    ];
}
