using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Knows which colliders touch, and tells their objects when that begins, goes on and ends.</summary>
/// <param name="areTriggers">Whether these are the meetings with triggers or those of solid colliders.</param>
sealed class Touches(bool areTriggers)
{
    readonly Dictionary<(int, int), Contact> known = [];
    readonly List<(Contact Contact, ContactMoment Moment)> news = [];
    int step;

    /// <summary>These two touch in the running step.</summary>
    public void Add(Collider first, Collider second, Vector3 point = default, Vector3 normal = default)
    {
        // A component that hasn't started yet would be called before its object's first frame.
        if (!first.HasStarted || !second.HasStarted) return;
        if (first.Id > second.Id) (first, second, normal) = (second, first, -normal);
        ref var contact = ref CollectionsMarshal.GetValueRefOrAddDefault(known, (first.Id, second.Id), out bool isKnown);
        if (isKnown && contact.Step == step) return; // another part of the same two
        contact = new(first, second, point, normal, step);
        news.Add((contact, isKnown ? ContactMoment.Stay : ContactMoment.Enter));
    }

    /// <summary>Ends the step. Who no longer touches, was switched off or destroyed has left.</summary>
    public void Tell()
    {
        foreach (var (key, contact) in known)
        {
            if (contact.Step == step) continue;
            news.Add((contact, ContactMoment.Exit));
            known.Remove(key);
        }
        step++;
        foreach (var (contact, moment) in news)
        {
            Tell(contact.First, contact.Second, contact.Point, contact.Normal, moment);
            Tell(contact.Second, contact.First, contact.Point, -contact.Normal, moment);
        }
        news.Clear();
    }

    /// <summary>Tells the object of a collider, and the object of its body.</summary>
    void Tell(Collider collider, Collider other, Vector3 point, Vector3 normal, ContactMoment moment)
    {
        var collision = new Collision(other, point, normal);
        Tell(collider.Object, collision, moment);
        if (collider.Body is { } body && !ReferenceEquals(body.Object, collider.Object)) Tell(body.Object, collision, moment);
    }

    void Tell(SceneObject thing, in Collision collision, ContactMoment moment)
    {
        // By index: a callback may add or remove components.
        for (int i = 0; i < thing.Components.Count; i++)
        {
            var component = thing.Components[i];
            if (!component.Overrides(Callback.Touching) || !component.IsRunning) continue;
            try
            {
                if (areTriggers) component.CallTrigger(moment, collision.Collider);
                else component.CallCollision(moment, collision);
            }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
