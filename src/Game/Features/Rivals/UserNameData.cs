namespace BrickVolley;

/// <summary>The names of those whom the player races against.</summary>
public static class UserNameData
{
    const string address = "Assets/RobotName/robotnames.txt";
    const int racers = 4;

    static readonly List<string> names = [];

    /// <summary>Those that rivals of the medal rank got in this run.</summary>
    static readonly HashSet<string> medalRankNameList = [];

    /// <summary>The names are there, as far as there are any.</summary>
    public static bool isInitializelang { get; private set; }

    public static IEnumerator<Wait> setNameData()
    {
        names.Clear();
        ResourceLoadManager.Ins.LoadTextAssetAsync(address, text =>
        {
            Read(text ?? "");
            isInitializelang = true;
        });
        while (!isInitializelang)
            yield return Wait.FrameEnd;
    }

    /// <summary>Four for a race, all different if there are so many.</summary>
    public static string[] GetRobotNames()
    {
        var left = new List<string>();
        var drawn = new string[racers];
        for (var i = 0; i < racers; i++)
        {
            if (left.Count == 0)
                left.AddRange(names);
            drawn[i] = Draw(left);
        }
        return drawn;
    }

    /// <summary>One that no rival of the medal rank has had in this run, until all are used up.</summary>
    public static string GetMedalRankRobotName()
    {
        if (medalRankNameList.Count >= names.Count)
            medalRankNameList.Clear();
        var name = Draw(names.FindAll(static name => !medalRankNameList.Contains(name)));
        medalRankNameList.Add(name);
        return name;
    }

    /// <summary>One "key=name" a line; the key only serves the makers.</summary>
    internal static void Read(string file)
    {
        foreach (var line in file.Trim().Replace("\r\n", "\n").Split('\n'))
        {
            var unfolded = line.Replace("\\n", "\n");
            var sign = unfolded.IndexOf('=');
            if (sign >= 0 && !string.IsNullOrWhiteSpace(unfolded) && !names.Contains(unfolded[(sign + 1)..]))
                names.Add(unfolded[(sign + 1)..]);
        }
    }

    static string Draw(List<string> from)
    {
        if (from.Count == 0)
            return "";
        var index = Rng.Int(0, from.Count);
        var name = from[index];
        from.RemoveAt(index);
        return name;
    }
}
