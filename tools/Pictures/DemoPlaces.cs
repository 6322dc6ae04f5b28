/*
 * Loads a demo scene by name and gives it 0.5 to 1.5 seconds to settle; Screen then drags along
 * the middle of the view, from 0.4 to 0.55 of its height, before the place ends.
 */
using System.Numerics;

namespace BrickVolley.Pictures;

static class DemoPlaces
{
    [Place]
    static IEnumerator<Wait> World(Hand hand)
    {
        yield return Scenes.Load("World");
        yield return Wait.Seconds(1.5f);
    }

    [Place]
    static IEnumerator<Wait> Screen(Hand hand)
    {
        yield return Scenes.Load("Screen");
        yield return Wait.Seconds(0.5f);
        yield return hand.Drag(View.Size * new Vector2(0.5f, 0.4f), View.Size * new Vector2(0.5f, 0.55f));
        yield return Wait.Seconds(0.3f);
    }

    [Place]
    static IEnumerator<Wait> Texts(Hand hand)
    {
        yield return Scenes.Load("Texts");
        yield return Wait.Seconds(0.5f);
    }
}
