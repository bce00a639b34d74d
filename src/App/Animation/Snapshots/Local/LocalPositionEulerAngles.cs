/*
 * Copies local position and turn between the object and a state in the list, with size left out.
 */
namespace Lumetto.CodingTools;

/// <summary>Place and turn in the parent's space.</summary>
public class LocalPositionEulerAngles : AbstractInformation<LocalPositionEulerAngles.Information>
{
    /// <summary>
    /// The entry must exist already, which is why Add appends one before it calls this.
    /// </summary>
    public override void Save(int index)
    {
        var state = _list[index];
        (state.localPosition, state.localEulerAngles) = (Transform.LocalPosition, Transform.LocalEuler);
    }

    /// <summary>
    /// An index outside the list throws before the object is touched.
    /// </summary>
    public override void Switch(int index)
    {
        var state = _list[index];
        (Transform.LocalPosition, Transform.LocalEuler) = (state.localPosition, state.localEulerAngles);
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localPosition, localEulerAngles;
    }
}
