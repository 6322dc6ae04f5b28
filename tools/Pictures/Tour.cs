/*
 * Runs the steps of one place with the Hand on its own node, has the window's picture written and
 * quits the app. The steps get place.Seconds of unscaled time, so a slowed or halted game clock
 * does not stretch the limit.
 */
namespace BrickVolley.Pictures;

/// <summary>Goes to a place, takes its picture and closes the window.</summary>
sealed class Tour(Place place, string folder) : Component
{
    internal string Picture => Path.Combine(folder, place.Name + ".png");

    internal bool HasArrived { get; private set; }

    protected override void OnStart() => Run(Steps());

    IEnumerator<Wait> Steps()
    {
        var hand = Node.Need<Hand>();
        yield return Wait.Until(() => Scenes.Name != "");
        var way = hand.Run(place.Steps(hand));
        var end = Clock.UnscaledNow + place.Seconds;
        // Ends on success, failure or timeout, and only success counts as arrival. The picture is
        // taken in all three cases, so a place that was not reached can be looked at too.
        yield return Wait.Until(() => way.IsDone || way.HasFailed || Clock.UnscaledNow > end);
        HasArrived = way.IsDone;
        if (!HasArrived)
            way.Stop();
        // The path is set before the wait for the end of the frame, and quitting comes after it,
        // so that a frame is finished in between.
        WindowHost.PicturePath = Picture;
        yield return Wait.FrameEnd;
        Log.Debug($"{Picture}   {WindowHost.Batches} batches");
        App.Quit();
    }
}
