/*
 * Finds a clip's sizes by name among the Scale snapshots.
 */
namespace Lumetto.CodingTools;

public sealed class ScaleInfoClip : InformationClip<ScaleInfoBehaviour, Scale.Information, Scale>;
