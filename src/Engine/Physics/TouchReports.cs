/*
 * Queues touches as plain records and later turns each into calls on components of both sides. Add
 * only stores; Tell walks the queue, builds a contact as each side sees it, and passes it to the
 * collider's node and its body's node, where running components that use this kind of moment are
 * called. Clear drops the queue untold.
 */
using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>What balls began or ceased to touch, kept until the step is over and everybody may do as they like.</summary>
sealed class TouchReports
{
    internal enum Kind { Contact, TriggerEnter, TriggerExit }

    readonly record struct Report(Kind Kind, Collider Ball, Collider Other, Vector2 Point, Vector2 Normal);

    readonly List<Report> reports = [];

    internal void Add(Kind kind, Collider ball, Collider other, Vector2 point = default, Vector2 normal = default) =>
        reports.Add(new Report(kind, ball, other, point, normal));

    internal void Clear() => reports.Clear();

    /// <summary>First to the ball, then to what it met. A listener may cause more reports, which come last.</summary>
    internal void Tell(bool onlyToBalls = false)
    {
        // Count is read anew each round, so reports added by a listener are told in this same
        // pass; a foreach would throw on the changed list.
        for (var i = 0; i < reports.Count; i++)
        {
            var (kind, ball, other, point, normal) = reports[i];
            var isContact = kind == Kind.Contact;
            // A trigger's own point is ignored: each side gets the other's centre instead. The
            // normal is turned round for the second side, (0, 1) becoming (0, -1).
            Tell(kind, new Contact(ball, other, isContact ? point : other.Center, normal));
            if (!onlyToBalls)
                Tell(kind, new Contact(other, ball, isContact ? point : ball.Center, -normal));
        }
        reports.Clear();
    }

    static void Tell(Kind kind, in Contact contact)
    {
        var node = contact.Own.Node;
        Tell(node, kind, contact);
        // A collider and its body may sit on different nodes; both hear of it, but a shared node
        // only once.
        if (contact.Own.Body is { } body && body.Node != node)
            Tell(body.Node, kind, contact);
    }

    static void Tell(Node node, Kind kind, in Contact contact)
    {
        var moment = kind == Kind.Contact ? Component.Moments.Contact : Component.Moments.Trigger;
        for (var i = 0; i < node.ComponentList.Count; i++)
        {
            var component = node.ComponentList[i];
            // Asked right before each call, since an earlier handler may have stopped or destroyed
            // this component.
            if ((component.Uses & moment) == 0 || !component.IsRunning || component.IsDestroyed)
                continue;
            // Caught per component, so one that fails doesn't keep the news from the rest.
            try
            {
                switch (kind)
                {
                    case Kind.Contact:
                        component.CallContact(contact);
                        break;
                    case Kind.TriggerEnter:
                        component.CallTriggerEnter(contact);
                        break;
                    case Kind.TriggerExit:
                        component.CallTriggerExit(contact);
                        break;
                }
            }
            catch (Exception exception)
            {
                Life.Report(exception, component, "On" + kind);
            }
        }
    }
}
