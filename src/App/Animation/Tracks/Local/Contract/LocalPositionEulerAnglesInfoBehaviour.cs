/*
 * Holds what a clip needs to move and turn within the parent.
 */
namespace Lumetto.CodingTools;

public sealed class LocalPositionEulerAnglesInfoBehaviour : MoveAndTurnBehaviour<LocalPositionEulerAngles.Information>;
