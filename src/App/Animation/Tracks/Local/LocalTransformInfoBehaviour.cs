/*
 * Holds what a clip needs to move, turn and scale an object.
 */
namespace Lumetto.CodingTools;

public sealed class LocalTransformInfoBehaviour : WholeTransformBehaviour<LocalTransformInfo.Information>;
