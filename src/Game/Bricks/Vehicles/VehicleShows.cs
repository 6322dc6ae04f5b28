using static BrickVolley.BrickAct;

namespace BrickVolley;

static class VehicleShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("show_truck", "truck_2x1", Drives),
        new("show_train", "train_head", Drives),
        new("show_traffic", "traffic_light_2x1+traffic_left_on", Drives));
}
