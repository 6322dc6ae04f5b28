namespace BrickVolley.Pictures;

/// <summary>Goes to a place, takes its picture and closes the window.</summary>
sealed class Tour(Place place, string folder) : Component
{
    internal bool HasFailed { get; private set; }

    protected override void OnStart() => Run(Steps());

    IEnumerator<Wait> Steps()
    {
        var hand = Node.Need<Hand>();
        yield return Wait.Until(() => Scenes.Name != "");
        var way = hand.Run(place.Steps(hand));
        var end = Clock.UnscaledNow + place.Seconds;
        yield return Wait.Until(() => way.IsDone || way.HasFailed || Clock.UnscaledNow > end);
        if (!way.IsDone)
        {
            Log.Error($"{place.Name} was not reached");
            HasFailed = true;
            way.Stop();
        }
        var path = Path.Combine(folder, place.Name + ".png");
        WindowHost.PicturePath = path;
        yield return Wait.FrameEnd;
        Log.Debug($"{path}   {WindowHost.Batches} batches");
        App.Quit();
    }
}
