namespace Lumetto.CodingTools;

/// <summary>For which data the tool that writes accessors makes some: single slots, lists, or both.</summary>
public enum KqAutoDataType { 字段, 集合, 集合与字段 }
