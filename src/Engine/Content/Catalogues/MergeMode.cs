namespace Engine;

/// <summary>What several keys mean together: the first one that leads anywhere, all of them, or what they have in common.</summary>
public enum MergeMode { UseFirst, Union, Intersection }
