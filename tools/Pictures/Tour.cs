namespace BrickVolley.Pictures;

/// <summary>Goes from place to place, takes their pictures and closes the window.</summary>
sealed class Tour(IReadOnlyList<Place> places, string folder) : Component
{
    const float LongestWay = 300;

    internal bool HasFailed { get; private set; }

    protected override void OnStart() => Run(Steps());

    IEnumerator<Wait> Steps()
    {
        var hand = Node.Need<Hand>();
        yield return Wait.Until(() => Scenes.Name != "");
        foreach (var place in places)
        {
            var way = hand.Run(place.Steps(hand));
            var end = Clock.UnscaledNow + LongestWay;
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
        }
        App.Quit();
    }
}
