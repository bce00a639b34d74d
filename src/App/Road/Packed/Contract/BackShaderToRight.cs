using Lumetto.Yiro;

namespace IOSPacker;

/// <summary>Marks scenes whose materials may be repaired, if the configuration says so.</summary>
public class BackShaderToRight : Component
{
    public static bool IsAUTOREPAIRSHADER => YiroCfg.App.GetBool("is_open_autoRepairShader");
}
