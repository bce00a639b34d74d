namespace Lumetto.CodingTools;

/// <summary>Which physics the pieces of a cut object get.</summary>
public enum RetainComponentType { 切割对象组件全部保留, 移除MeshShape, 移除PhysicsBody, 移除MeshShape和PhysicsBody }
