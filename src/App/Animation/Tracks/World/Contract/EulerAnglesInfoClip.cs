/*
 * Ties the clip base to its turning behaviour, record and EulerAngles by type arguments alone.
 */
namespace Lumetto.CodingTools;

public sealed class EulerAnglesInfoClip : InformationClip<EulerAnglesInfoBehaviour, EulerAngles.Information, EulerAngles>;
