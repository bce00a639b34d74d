/*
 * Holds what a clip needs to turn an object within its parent.
 */
namespace Lumetto.CodingTools;

public sealed class LocalEulerAnglesInfoBehaviour : TurnBehaviour<LocalEulerAngles.Information>;
