/*
 * Finds a level's file, loads what its bricks need and puts the level on the grid. Load by number
 * picks the source: the editor's store for test plays, otherwise a download before the built-in
 * file. These ways meet in LoadLevelData, which has LoadRes fetch the templates and then calls the
 * other Load to fill the grid. The static loaders leave the controller alone and only pass a
 * normal level to a callback. Methods that yield do nothing until their result is stepped through.
 */
namespace BrickVolley;

public sealed partial class LevelController
{
    /// <param name="nomalLevelStatus">Off for test plays: they read what the editor stored, or else what it shows.</param>
    public IEnumerator<Wait> Load(int Number, bool nomalLevelStatus, string levelTag)
    {
        // No iterator itself: a stored or downloaded file is read, and its errors thrown, during
        // this call. Only the later steps wait for the caller to step through the result.
        if (!nomalLevelStatus)
            return LevelStore.IsStored(levelTag, Number)
                ? LoadFromPersistentDataPath(Number, LevelMetrix.GetLevelStorePath(levelTag), "")
                : LoadLevelData(LevelStore.Read(levelTag, Number));
        var folder = FolderOf(levelTag);
        Log.Debug("load level " + Path.Combine(LevelFile.Downloaded(folder), Number + LevelFile.Ending));
        return ReadDownloaded(folder, Number) is { } downloaded
            ? LoadLevelData(downloaded)
            : LoadFromeSteamingAsset(Number, levelTag);
    }

    /// <summary>Pits and trips share their tag and their numbers, but not their levels.</summary>
    internal static string FolderOf(string levelTag) =>
        levelTag == LevelMetrix.SURVIVAL && !GameHelper.IsNewSurvival() ? LevelMetrix.SURVIVALA : levelTag;

    /// <summary>Earlier games kept downloaded pits in the folder of the trips. They are still pits there.</summary>
    static LevelData? ReadDownloaded(string folder, int number)
    {
        // For pits, their own folder comes first, then a level with a pit in the trips' folder.
        // For trips such a level counts as not downloaded, so Load goes on to the built-in one.
        var level = LevelFile.ReadDownloaded(folder, number);
        if (folder == LevelMetrix.SURVIVALA)
            return level ?? (LevelFile.ReadDownloaded(LevelMetrix.SURVIVAL, number) is { } old && LevelRules.HasPit(old) ? old : null);
        return folder == LevelMetrix.SURVIVAL && level is not null && LevelRules.HasPit(level) ? null : level;
    }

    public void Load(LevelData levelData)
    {
        // The level is kept, not copied: curLevelConfig is the same object as the level's own
        // header, so a change to one shows in the other.
        curLevelData = levelData;
        curLevelConfig = levelData.levelConfig;
        levelGrid.load(levelData);
    }

    /// <summary>
    /// Despite its name, pathSuffix goes in front: "a" and "b" as tagPath and pathSuffix give b/a,
    /// and an empty one leaves tagPath alone.
    /// </summary>
    public IEnumerator<Wait> LoadFromPersistentDataPath(int Number, string tagPath, string pathSuffix) =>
        LoadLevelData(LevelFile.ReadStored(LevelFile.Stored(Path.Combine(pathSuffix, tagPath)), Number));

    public IEnumerator<Wait> LoadFromeSteamingAsset(int Number, string tagPath)
    {
        // tagPath is a level tag here. Only the address uses the folder that FolderOf makes of it;
        // the hard mark is looked up by the tag itself.
        var address = LevelFile.BuiltIn(FolderOf(tagPath), Number);
        var load = Assets.Load<byte[]>(address);
        yield return load;
        // Result is looked at only after the load was yielded. Nothing there means no such file,
        // and since this is the last source, it is an error.
        if (load.Result is not { } content)
            throw new FileNotFoundException("Level File Load Error ," + address);
        foreach (var wait in LoadLevelData(LevelFile.Read(address, content, Number, LevelDatabase.IsHard(tagPath, Number))))
            yield return wait;
    }

    IEnumerator<Wait> LoadLevelData(LevelData levelData)
    {
        // Templates come before the grid is filled, and one more frame passes before the caller
        // goes on.
        foreach (var wait in LoadRes(levelData))
            yield return wait;
        Load(levelData);
        yield return Wait.Frame;
    }

    /// <summary>The templates of a level's bricks, and of those that they make during the battle.</summary>
    public IEnumerator<Wait> LoadRes(LevelData levelData)
    {
        // Each kind is handled once, however many bricks of it the level has.
        foreach (var index in levelData.list.Select(static unit => unit.PrefabIndex).Distinct())
        {
            if (!BrickDataBase.HasBrickLoaded(index))
                foreach (var wait in BrickDataBase.LoadSingleBrickInBattleByIndex(index))
                    yield return wait;
            // Outside of the check above, so these are asked for even when the brick's own
            // template was there before.
            foreach (var made in BrickDataBase.GetKindByIndex(index).Makes)
                foreach (var wait in BrickDataBase.LoadSingleBrickInBattleByKey(made.ToString()))
                    yield return wait;
        }
        // Plain bricks may turn into them.
        if (GameHelper.Eastering)
            foreach (var wait in BrickDataBase.LoadSingleBrickInBattleByKey(nameof(BrickType.Carrot)))
                yield return wait;
        yield return Wait.Frame;
    }

    /// <summary>A built-in normal level; false when there is none.</summary>
    public static IEnumerator<Wait> LoadFromSteamingAsset(int number, Action<bool, LevelData?> callBack)
    {
        var address = LevelFile.BuiltIn(LevelMetrix.NORMAL_LEVEL, number);
        var load = Assets.Load<byte[]>(address);
        yield return load;
        if (load.Result is not { } content)
        {
            // A missing file is told to the callback instead of thrown, as LevelDatabase needs it
            // to note where the levels end.
            callBack(false, null);
            yield break;
        }
        callBack(true, LevelFile.Read(address, content, number, LevelDatabase.IsLevelHard(number)));
        yield return Wait.Frame;
    }

    /// <summary>A normal level that was downloaded.</summary>
    public static void LoadDownLoadFromPersistentDataPath(int number, Action<LevelData> callBack)
    {
        // Needed for the error's text only; ReadDownloaded finds the file by folder and number.
        var path = Path.Combine(LevelFile.Downloaded(LevelMetrix.NORMAL_LEVEL), number + LevelFile.Ending);
        callBack(LevelFile.ReadDownloaded(LevelMetrix.NORMAL_LEVEL, number) ?? throw new FileNotFoundException("Level File Load Error ," + path));
    }

    /// <summary>A normal level from the editor.</summary>
    public static void LoadFromPersistentDataPath(int number, Action<LevelData> callBack) =>
        callBack(LevelFile.ReadStored(LevelFile.Stored(LevelMetrix.GetLevelStorePath(LevelMetrix.NORMAL_LEVEL)), number));

    /// <param name="storePath">In the player's folder.</param>
    public static void Delete(int Number, string storePath) => LevelFile.Delete(LevelFile.Stored(storePath), Number);
}
