/*
 * Closes the moving, turning and scaling clip over the whole transform record.
 */
namespace Lumetto.CodingTools;

public sealed class TransformInfoBehaviour : WholeTransformBehaviour<TransformInfo.Information>;
