namespace Lumetto.AgriculturalVehicle;

/// <summary>What the points of a path are seen as: nothing, boxes or balls.</summary>
public enum PointType { Null = 0, Cube = 1, Sphere = 2 }
