/*
 * Plays 1200 random presses for each seed, and after each one expects no faults and a way to go
 * on. A fixed seed repeats the same choices, so the press number in the message helps to find a
 * failure again. When a press has led out of the battle, the loop begins a new one.
 */
using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

public sealed class RandomPlayTests : HudTest
{
    /// <summary>Whatever is pressed, and whenever: nothing fails, and there is always a way on.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void WhoeverPressesAnythingCanPlayOn(int seed)
    {
        var random = new Random(seed);
        (Player.Diamond, Player.Withdrawned) = (5000, seed != 1);
        for (var i = 0; i < 1200; i++)
        {
            // Refilled before each press, so that the run never stalls for want of lives.
            Player.Sp = 5;
            if (World.Find<BattlePanel>() is null)
            {
                Host.Run(1);
                Begin();
            }
            PressAnything(random);
            // The product of two numbers below 1 is mostly small, about 0.25 on average, so many
            // presses come while the last one still works.
            Host.Run(random.NextSingle() * random.NextSingle());
            Assert.Empty(Faults);
            Assert.True(World.Find<BattlePanel>() is null || HasWayOn(), $"Press {i} leads nowhere");
        }
    }

    void PressAnything(Random random)
    {
        var buttons = UIManager.Ins.UIRoot!.GetAllBelow<Button>();
        // Of twelve draws one is the back key, three are drags and eight are clicks.
        switch (random.Next(12))
        {
            case 0:
                UIManager.Ins.OnClickBack();
                break;
            case < 4:
                Host.Drag(Anywhere(), Anywhere(), random.Next(1, 12));
                break;
            default:
                Click(buttons[random.Next(buttons.Count)]);
                break;
        }

        Vector2 Anywhere() => new Vector2(random.NextSingle(), random.NextSingle()) * View.Size;
    }

    /// <summary>A prop that is aimed can be put away; one that works ends by itself.</summary>
    bool HasWayOn()
    {
        if (Battle.CurBattleState != States.Insert || Hud.Props.btn_hammer.IsAimed || Hud.Props.btn_cleanLine.IsAimed)
            return true;
        Host.Run(0.3f);
        return Battle.CurBattleState != States.Insert;
    }
}
