/*
 * Loads the Kit scene and gives it a second to settle.
 */
namespace BrickVolley.Pictures;

static class KitPlaces
{
    [Place]
    static IEnumerator<Wait> KitBox(Hand hand)
    {
        yield return Scenes.Load("Kit");
        yield return Wait.Seconds(1);
    }
}
