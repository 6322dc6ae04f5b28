/*
 * Checks StateMachine with a lamp whose handlers write to a log. The machine finds the handlers by
 * name, as state, underscore and Enter, Update or Exit; nothing here calls them, so renaming one
 * or a member of Light cuts the link. An Enter that is a routine holds back the next change until
 * it has ended or been stopped.
 */
namespace BrickVolley.Tests.Battle;

public class StateMachineTests : GameTest
{
    enum Light { Off, Red, Green, Broken }

    class Lamp : Component
    {
        public readonly List<string> Log = [];
        public readonly StateMachine<Lamp, Light> Machine;

        /// <summary>
        /// Typed for Lamp although the object is a SlowLamp, so the overriding Green_Enter must be
        /// reached through the base.
        /// </summary>
        public Lamp() => Machine = new(this, Light.Off);

        void Red_Enter() => Log.Add("red");

        void Red_Update() => Log.Add("glow");

        /// <summary>
        /// The coming state is already known while the old one ends.
        /// </summary>
        void Red_Exit() => Log.Add("red to " + Machine.NextState);

        // Overridden below: the machine is made for the base.
        protected virtual IEnumerator<Wait> Green_Enter()
        {
            Log.Add("never");
            yield break;
        }

        void Green_Exit() => Log.Add("green ends");

        void Broken_Enter() => throw new InvalidOperationException("bang");
    }

    class SlowLamp : Lamp
    {
        protected override IEnumerator<Wait> Green_Enter()
        {
            Log.Add("green");
            yield return Wait.Seconds(1);
            Machine.ChangeState(Light.Red);
            Log.Add("still green");
        }
    }

    readonly Lamp lamp = new SlowLamp();

    /// <summary>
    /// In the scene, so that Host moves its routines on.
    /// </summary>
    public StateMachineTests() => World.Scene.Add(new Node("lamp", lamp));

    [Fact]
    public void AChangeWaitsForTheEnteringRoutine()
    {
        lamp.Machine.ChangeState(Light.Red);
        // Asking for the current state again does nothing: the log has one "red" here.
        lamp.Machine.ChangeState(Light.Red);
        lamp.Machine.Update();
        lamp.Machine.ChangeState(Light.Green);
        Host.Run(0.5f);
        lamp.Machine.Update();
        Assert.Equal(Light.Green, lamp.Machine.State);
        Host.Run(0.6f);
        // The routine asks for Red after a second but still finishes its own lines; only then does
        // Green end.
        Assert.Equal(["red", "glow", "red to Green", "green", "still green", "green ends", "red"], lamp.Log);
    }

    [Fact]
    public void AStoppedRoutineLetsTheWaitingChangeThrough()
    {
        lamp.Machine.ChangeState(Light.Green);
        lamp.Machine.ChangeState(Light.Off);
        lamp.StopRoutines();
        // No time passes in between: stopping the routine carries out the waiting change at once.
        Assert.Equal(Light.Off, lamp.Machine.State);
    }

    [Fact]
    public void AnErrorOnTheWayInDoesNotHoldTheMachine()
    {
        lamp.Machine.ChangeState(Light.Broken);
        lamp.Machine.ChangeState(Light.Red);
        Assert.Equal(Light.Red, lamp.Machine.State);
        Assert.Contains("bang", Assert.Single(Errors));
    }
}
