/*
 * Finds a clip's local turns by name among the LocalEulerAngles snapshots.
 */
namespace Lumetto.CodingTools;

public sealed class LocalEulerAnglesInfoClip : InformationClip<LocalEulerAnglesInfoBehaviour, LocalEulerAngles.Information, LocalEulerAngles>;
