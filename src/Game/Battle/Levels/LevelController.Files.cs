namespace BrickVolley;

public sealed partial class LevelController
{
    /// <summary>The form that the editor writes.</summary>
    public const int MAP_FILE_VERSION = 4;

    /// <param name="nomalLevelStatus">Off for the editor and its test play: they read what the editor stored.</param>
    public IEnumerator<Wait> Load(int Number, bool inBattle, bool nomalLevelStatus, string levelTag)
    {
        if (!nomalLevelStatus)
            return LoadFromPersistentDataPath(Number, inBattle, LevelMetrix.GetLevelStorePath(levelTag), "");
        Log.Debug("load level " + Path.Combine(LevelFile.Downloaded(levelTag), Number + LevelFile.Ending));
        return LevelFile.Exists(LevelFile.Downloaded(levelTag), Number)
            ? LoadFromPersistentDataPath(Number, inBattle, levelTag, VersionManager.DownLevelDirName)
            : LoadFromeSteamingAsset(Number, inBattle, levelTag);
    }

    public void Load(LevelData levelData, bool inBattle)
    {
        curLevelData = levelData;
        curLevelConfig = levelData.levelConfig;
        levelGrid.load(levelData, inBattle);
    }

    public IEnumerator<Wait> LoadFromPersistentDataPath(int Number, bool inBattle, string tagPath, string pathSuffix) =>
        LoadLevelData(LevelFile.Read(LevelFile.Stored(Path.Combine(pathSuffix, tagPath)), Number, withHardMarker: true), inBattle);

    public IEnumerator<Wait> LoadFromeSteamingAsset(int Number, bool inBattle, string tagPath)
    {
        var folder = tagPath == LevelMetrix.SURVIVAL && !GameHelper.IsNewSurvival() ? LevelMetrix.SURVIVALA : tagPath;
        var address = LevelFile.BuiltIn(folder, Number);
        var load = Assets.Load<byte[]>(address);
        yield return load;
        if (load.Result is not { } content)
            throw new FileNotFoundException("Level File Load Error ," + address);
        foreach (var wait in LoadLevelData(LevelFile.Read(address, content, Number, isHard: false), inBattle))
            yield return wait;
    }

    IEnumerator<Wait> LoadLevelData(LevelData levelData, bool inBattle)
    {
        if (inBattle)
            foreach (var wait in LoadRes(levelData))
                yield return wait;
        Load(levelData, inBattle);
        yield return Wait.Frame;
    }

    /// <summary>The templates of a level's bricks, and of those that they make during the battle.</summary>
    public IEnumerator<Wait> LoadRes(LevelData levelData)
    {
        foreach (var index in levelData.list.Select(static unit => unit.PrefabIndex).Distinct())
        {
            if (!BrickDataBase.HasBrickLoaded(index))
                foreach (var wait in BrickDataBase.LoadSingleBrickInBattleByIndex(index))
                    yield return wait;
            foreach (var made in BrickDataBase.GetKindByIndex(index).Makes)
                foreach (var wait in BrickDataBase.LoadSingleBrickInBattleByKey(made.ToString()))
                    yield return wait;
        }
        yield return Wait.Frame;
    }

    /// <summary>Stores the editor's level. A file that can't be written whole leaves the old one.</summary>
    public void save(string path)
    {
        var level = new LevelData { levelConfig = curLevelConfig ?? throw new InvalidOperationException("there is no level to save") };
        foreach (var unit in levelGrid.unitList)
            level.AddCellUnitData(unit.ToCellUnitData(false));
        foreach (var cell in levelGrid.cellList)
            if (cell.Datalist.Count > 0)
                level.AddCellData(cell.ToCellData());
        using var content = new MemoryStream();
        using (var writer = new BinaryWriter(content, System.Text.Encoding.UTF8, leaveOpen: true))
            level.Save(MAP_FILE_VERSION, writer);
        SafeFile.Write(Path.Combine(path, curLevelConfig.Number + LevelFile.Ending), content.ToArray());
        var marker = Path.Combine(path, curLevelConfig.Number + LevelFile.HardEnding);
        if (curLevelConfig.IsHard)
            SafeFile.Write(marker, []);
        else
            File.Delete(marker);
    }

    public void Delete(int Number, string storePath)
    {
        foreach (var ending in new[] { LevelFile.Ending, LevelFile.HardEnding })
            if (Path.Combine(LevelFile.Stored(storePath), Number + ending) is var file && File.Exists(file))
                File.Delete(file);
    }

    /// <summary>A built-in normal level; false when there is none.</summary>
    public static IEnumerator<Wait> LoadFromSteamingAsset(int number, Action<bool, LevelData?> callBack)
    {
        var address = LevelFile.BuiltIn(LevelMetrix.NORMAL_LEVEL, number);
        var load = Assets.Load<byte[]>(address);
        yield return load;
        if (load.Result is not { } content)
        {
            callBack(false, null);
            yield break;
        }
        callBack(true, LevelFile.Read(address, content, number, isHard: false));
        yield return Wait.Frame;
    }

    /// <summary>A normal level of the editor.</summary>
    public static void LoadFromPersistentDataPath(int number, Action<LevelData> callBack) =>
        callBack(LevelFile.Read(LevelFile.Stored("levels"), number));
}
