/*
 * Checks the tables that tie brick kinds to names, numbers, letters and templates. BrickDataBase
 * translates between names and the numbers in level files, and BrickKind lists each kind with its
 * size and letters. The tests look numbers up in both directions, put another list in place and
 * load every kind's template to inspect its parts.
 */
namespace BrickVolley.Tests.Battle;

public class RegistryTests : GameTest
{
    /// <summary>
    /// A number is a kind's place in the list, so a kind inserted in the middle would shift all
    /// behind it, and level files would show other bricks.
    /// </summary>
    [Theory]
    [InlineData("Bubble", 29)]
    [InlineData("Coke", 30)]
    [InlineData("Balloon", 31)]
    [InlineData("Wood1", 38)]
    [InlineData("Missile", 39)]
    [InlineData("Snow", 58)]
    [InlineData("WaterMelon", 59)]
    [InlineData("StoneTrap", 88)]
    [InlineData("TreeStone3x1", 89)]
    [InlineData("TreeStone2x1", 90)]
    [InlineData("WaterTrap4x4", 91)]
    [InlineData("Rabbit", 125)]
    public void LevelFilesHaveTheirOwnNumbers(string kind, int index)
    {
        Assert.Equal(index, BrickDataBase.GetIndex(kind));
        Assert.Equal(kind, BrickDataBase.GetStringByIndex(index));
    }

    [Fact]
    public void UnknownNumbersAreErrors()
    {
        Assert.Contains("key not found,Ice", Assert.Throws<KeyNotFoundException>(() => BrickDataBase.GetIndex("Ice")).Message);
        // Ice has a number in saves, but none in levels.
        var kinds = Enum.GetValues<BrickType>().Length - 1;
        // Leaving out Ice, the numbers run from 0 to kinds - 1. The last one still has a name, and
        // the next one throws.
        Assert.NotEmpty(BrickDataBase.GetStringByIndex(kinds - 1));
        Assert.Throws<KeyNotFoundException>(() => BrickDataBase.GetStringByIndex(kinds));
        Assert.Throws<KeyNotFoundException>(() => BrickDataBase.GetContionIndexByType(WinConditonType.Carrot));
        Assert.Equal(WinConditonType.SunFlower, BrickDataBase.GetContionTypeByIndex(27));
        Assert.Equal(BloodCalType.LongRect, BrickDataBase.GetBloodTypeByBrickType(BrickType.Normal2x1));
        Assert.Equal(BloodCalType.Default, BrickDataBase.GetBloodTypeByBrickType(BrickType.Cake));
    }

    [Fact]
    public void AnotherListBringsItsOwnNumbers()
    {
        // The new list replaces the standard one as a whole: places start at 0 again, and names
        // that aren't in it, such as Normal, are unknown.
        BrickDataBase.LoadBrickListSyn(new([new(BrickType.Coke), new(BrickType.Rabbit)], [new(WinConditonType.Carrot)]));
        Assert.Equal((0, "Rabbit"), (BrickDataBase.GetIndex("Coke"), BrickDataBase.GetStringByIndex(1)));
        Assert.Equal(0, BrickDataBase.GetContionIndexByType(WinConditonType.Carrot));
        Assert.Throws<KeyNotFoundException>(() => BrickDataBase.GetIndex("Normal"));
    }

    /// <summary>
    /// The comparison includes the order, so a new kind's row must stand where the enum has it.
    /// </summary>
    [Fact]
    public void EveryKindHasOneRow() =>
        Assert.Equal(Enum.GetValues<BrickType>().Except([BrickType.Ice]), BrickKind.All.Select(kind => kind.Type));

    /// <summary>Only kinds of different sizes can share one: the drawing says which is meant.</summary>
    [Fact]
    public void ALetterMeansOneBrick()
    {
        var uses = BrickKind.All.SelectMany(kind => kind.Letters.Select(letter => (letter.Letter, kind.Size))).ToList();
        // Distinct drops repeated pairs of letter and size, so the lists only match if there are
        // none.
        Assert.Equal(uses.Distinct(), uses);
    }

    [Fact]
    public void EveryKindHasATemplateThatCanBePlayed()
    {
        // The load routines need a component in the scene to run on. All are started first, and
        // then one wait covers them together.
        var loader = World.Scene.Add(new Node("loader", new PoolAble())).Need<PoolAble>();
        loader.Run(BrickDataBase.LoadDataBaseInBattle());
        foreach (var kind in BrickKind.All)
            loader.Run(BrickDataBase.LoadSingleBrickInBattleByIndex(BrickDataBase.GetIndex(kind.Type.ToString())));
        Assert.True(Host.RunUntil(() => BrickDataBase.LoadedInBattle, 20));
        Host.Run(0.5f);
        Assert.Empty(Errors);
        Assert.All(BrickKind.All, kind =>
        {
            var template = BrickDataBase.GetBrickInBattle(kind.Type.ToString());
            // Colliders must sit in parts, and in one of the first five. Elsewhere one would
            // outlast its dying brick and go on stopping balls.
            Assert.Null(template.Get<Collider>());
            Assert.All(template.GetAllBelow<Collider>(withInactive: true),
                collider => Assert.InRange(TopPart(collider, template).SiblingIndex, 0, 4));
            Assert.All(template.GetAllBelow<DieCollectAble>(withInactive: true), part => Assert.NotEqual("", part.EffectKey));
        });
    }

    /// <summary>The template's own child that holds it: only the first five vanish with a dying brick.</summary>
    static Node TopPart(Node part, Node template)
    {
        // Climbs until the parent is the template. The part must lie below the template and not be
        // the template itself, or the climb would run out of parents.
        while (part.Parent != template)
            part = part.Parent!;
        return part;
    }
}
