/*
 * Finds a clip's local positions by name among the LocalPosition snapshots.
 */
namespace Lumetto.CodingTools;

public sealed class LocalPositionInfoClip : InformationClip<LocalPositionInfoBehaviour, LocalPosition.Information, LocalPosition>;
