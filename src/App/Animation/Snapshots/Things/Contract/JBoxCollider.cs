/*
 * Copies centre and size between a state in the list and the BoxCollider found on the object,
 * which must have one.
 */
namespace Lumetto.CodingTools;

/// <summary>The shape of a box collider.</summary>
public class JBoxCollider : AbstractInformation<JBoxCollider.Information>
{
    /// <summary>
    /// Overwrites the values of an existing entry and leaves its desc alone, so lookups by name
    /// still find it.
    /// </summary>
    public override void Save(int index)
    {
        var (state, box) = (_list[index], Get<BoxCollider>()!);
        state.center = box.Center;
        state.size = box.Size;
    }

    public override void Switch(int index)
    {
        var (state, box) = (_list[index], Get<BoxCollider>()!);
        box.Center = state.center;
        box.Size = state.size;
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 center, size;
    }
}
