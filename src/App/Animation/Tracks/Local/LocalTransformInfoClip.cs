/*
 * Finds a clip's whole local states by name among the LocalTransformInfo snapshots.
 */
namespace Lumetto.CodingTools;

public sealed class LocalTransformInfoClip : InformationClip<LocalTransformInfoBehaviour, LocalTransformInfo.Information, LocalTransformInfo>;
