/*
 * Closes the generic turning clip over the Euler angle record and adds nothing itself.
 */
namespace Lumetto.CodingTools;

public sealed class EulerAnglesInfoBehaviour : TurnBehaviour<EulerAngles.Information>;
