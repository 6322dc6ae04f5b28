/*
 * Loads the Widgets scene and shows it untouched, with text being entered, or after a round of
 * input. Each place loads the scene itself and waits before it looks for widgets, so the places do
 * not depend on each other.
 */
using System.Numerics;

namespace BrickVolley.Pictures;

static class WidgetPlaces
{
    [Place]
    static IEnumerator<Wait> Widgets(Hand hand)
    {
        yield return Scenes.Load("Widgets");
        yield return Wait.Seconds(1);
    }

    [Place]
    static IEnumerator<Wait> Typing(Hand hand)
    {
        yield return Scenes.Load("Widgets");
        yield return Wait.Seconds(0.3f);
        // The text is set directly and the field is clicked afterwards, so the picture shows a
        // field that is both filled and in use.
        World.Find<TextInput>()!.Text = "Marlene";
        yield return hand.Click(World.Find<TextInput>()!);
        yield return Wait.Seconds(0.2f);
    }

    [Place]
    static IEnumerator<Wait> WidgetsInUse(Hand hand)
    {
        yield return Scenes.Load("Widgets");
        yield return Wait.Seconds(0.5f);
        var list = World.Find<GridList>()!.RectNode;
        // The hand needs screen points, so the middle of the list goes through the list's own
        // camera.
        var middle = list.Camera!.ToScreen(list.WorldArea.Center);
        yield return hand.Drag(middle, middle + new Vector2(0, 200), 8);
        yield return Wait.Seconds(0.3f);
        World.Find<TextInput>()!.Text = "Marlene";
        yield return hand.Click(World.Find<TextInput>()!);
        // The button is held down for 0.2 seconds and must be released before the next click,
        // which would otherwise start with the pointer pressed.
        hand.Move(list.Camera.ToScreen(World.Find<Button>()!.Node.Position), isDown: true);
        yield return Wait.Seconds(0.2f);
        hand.Release();
        yield return hand.Click(World.Find<DropDown>()!);
        yield return Wait.Seconds(0.1f);
    }
}
