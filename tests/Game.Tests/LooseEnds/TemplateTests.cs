/*
 * Sets up the platform, the data and a loaded level, then goes through the prefabs in order of
 * address. Those listed as screens are opened through UIManager, the others are copied into the
 * scene and woken. Faults gather in one list that is asserted only at the end, so a single run
 * reports on all templates.
 */
using BrickVolley.Tests.Battle;

namespace BrickVolley.Tests.LooseEnds;

/// <summary>Builds every template and wakes it where it belongs, in a game with a battle under way.</summary>
public class TemplateTests : BattleTest
{
    readonly List<string> faults = [];

    public TemplateTests()
    {
        var sdk = new SDKManager();
        World.Root.Add(new Node("Platform", sdk, new RemoteServerManager()));
        sdk.InitSDK();
        DataCenter.Ins.InitDatas();
        // The first picture follows the start, which is over here.
        GameStart.instance = new GameStart();
        Load(Level("5"));
        // Errors of the setup would otherwise be blamed on the first template.
        Assert.Empty(Errors);
    }

    [Fact]
    public void EveryTemplateWakesWithAllItsFields()
    {
        // Keyed by path, so two screens with the same path would throw here. Each screen is taken
        // out when its template turns up; what remains after the loop has none.
        var screens = Assets.Get<UIDataAsset>("Assets/Scriptable/UIDataList.asset").UIDatas.ToDictionary(screen => screen.path);
        foreach (var address in Assets.Addresses.Where(address => address.StartsWith("Assets/") && address.EndsWith(".prefab")).Order().ToArray())
        {
            try
            {
                var template = Assets.Get<Node>(address);
                faults.AddRange(Outside.Of(template).Select(fault => $"{address}: {fault}"));
                if (screens.Remove(address, out var screen))
                    Show(screen);
                else
                    Wake(template.Copy(World.Scene));
            }
            catch (Exception exception)
            {
                // Joins the logged errors, so it gets the address in front below, and the loop
                // goes on to the next template.
                Errors.Add(exception.Message);
            }
            faults.AddRange(Errors.Select(error => $"{address}: {error}"));
            // Keeps these errors from being counted again for the next template.
            Errors.Clear();
        }
        faults.AddRange(screens.Values.Select(screen => $"{screen.path}: the screen \"{screen.key}\" has no template"));
        Faults.AssertNone(faults);
    }

    void Show(UIData screen)
    {
        UIManager.Ins.Add(screen);
        UIManager.Ins.Show(screen.key);
        Host.Step(2);
        // It may have closed itself again.
        if (World.Root.GetAllBelow<UIBase>().Find(panel => panel.mUIKey == screen.key) is { } shown)
            faults.AddRange(Unwired.In(shown));
        UIManager.Ins.Hide(screen.key, true);
        Host.Step();
    }

    void Wake(Node copy)
    {
        // A brick gets its place in the grid before it is made active and the game steps.
        if (copy.Get<CellUnit>() is { } brick)
            Grid.PlaceUnit(brick, 20);
        copy.Active = true;
        Host.Step();
        faults.AddRange(Unwired.In(copy));
        copy.DestroyNow();
    }
}
