/*
 * Lets the engine's own classes call the protected moments of a component, which are otherwise
 * open only to the class and its subclasses. Nothing is caught here, so an exception reaches the
 * caller, as Life.Create and Copier.Tell expect.
 */
namespace BrickVolley.Engine;

public abstract partial class Component
{
    internal void CallCreate() => OnCreate();
    internal void CallEnable() => OnEnable();
    internal void CallStart() => OnStart();
    internal void CallFixedStep() => OnFixedStep();
    internal void CallFrame() => OnFrame();
    internal void CallLateFrame() => OnLateFrame();
    internal void CallDisable() => OnDisable();
    internal void CallDestroy() => OnDestroy();
    internal void CallResize() => OnResize();
    internal void CallCopied() => OnCopied();
    internal void CallContact(in Contact contact) => OnContact(contact);
    internal void CallTriggerEnter(in Contact contact) => OnTriggerEnter(contact);
    internal void CallTriggerExit(in Contact contact) => OnTriggerExit(contact);
}
