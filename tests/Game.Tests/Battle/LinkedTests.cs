namespace BrickVolley.Tests.Battle;

public class LinkedTests : RandomBattleTest
{
    [Fact]
    public void NoFieldGetsStuck() => PlayFieldsOf(BrickType.StoneStatue1, BrickType.StoneStatue2, BrickType.Lego, BrickType.Ninja,
        BrickType.BrickKey, BrickType.LockBox, BrickType.CureBrick, BrickType.Snow);
}
