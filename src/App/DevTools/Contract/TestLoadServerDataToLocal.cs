namespace Lumetto.zorblyV2;

/// <summary>Test scenes carry it. It has nothing to do any more.</summary>
public class TestLoadServerDataToLocal : Component;
