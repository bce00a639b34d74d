/*
 * Copies centre and size between a state in the list and the object's BoxCollider, always both
 * together.
 */
namespace Lumetto.CodingTools;

/// <summary>The shape of a box collider.</summary>
public class JBoxCollider : AbstractInformation<JBoxCollider.Information>
{
    /// <summary>
    /// The entry is a class instance, so writing to state changes the one in the list.
    /// </summary>
    public override void Save(int index)
    {
        var (state, box) = (_list[index], Get<BoxCollider>()!);
        (state.center, state.size) = (box.Center, box.Size);
    }

    /// <summary>
    /// The object must have a BoxCollider when it is switched, not only when it was captured.
    /// </summary>
    public override void Switch(int index)
    {
        var (state, box) = (_list[index], Get<BoxCollider>()!);
        (box.Center, box.Size) = (state.center, state.size);
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 center, size;
    }
}
