/*
 * Keeps place, turn and size together under one name. Place and turn belong to the world but size
 * is the local scale, so under a scaled parent the same state looks larger or smaller.
 */
namespace Lumetto.CodingTools;

/// <summary>Place and turn in the world, and size.</summary>
public class TransformInfo() : ValueInformation<Transform, TransformInfo.Information>(Values)
{
    internal static readonly Kept<Transform, Information>[] Values =
    [
        Keep(ObjectValues.Position, static state => ref state.position),
        Keep(ObjectValues.Euler, static state => ref state.eulerAngles),
        Keep(ObjectValues.LocalScale, static state => ref state.localScale),
    ];

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 position, eulerAngles, localScale;
    }
}
