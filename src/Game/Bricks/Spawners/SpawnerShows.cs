using static BrickVolley.BrickAct;

namespace BrickVolley;

static class SpawnerShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(
        new("show_watermellon", "watermelon", Changes, Other: "watermelon_piece"),
        new("show_Washer", "washer", Releases, Other: "bubble", Size: 1.5f),
        new("show_refrigerator", "refrigerator", Releases, Other: "coke", Size: 1.5f),
        new("show_virus", "virus", Spreads),
        new("show_fruitBasket", "fruit_basket", Releases, Other: "kiwi", Size: 1.5f),
        new("Show_Variety", "variety", Changes, Other: "surprise", HasPlate: true));
}
