namespace IOSPacker;

/// <summary>What those tools hand to scripts. Nothing yet.</summary>
public class PackerData;
