namespace Lumetto.CodingTools;

/// <summary>Old scenes choose between two ways to cut; today both do the same.</summary>
public enum HullType { FastHull, LegacyHull }
