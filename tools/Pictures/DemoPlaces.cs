namespace BrickVolley.Pictures;

static class DemoPlaces
{
    [Place]
    static IEnumerator<Wait> Demo(Hand hand)
    {
        yield return Scenes.Load("Demo");
        yield return Wait.Seconds(1);
    }
}
