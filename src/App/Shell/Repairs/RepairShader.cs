using Lumetto.zorblyV2;

/// <summary>Sets right what loaded content leaves behind.</summary>
public static class RepairShader
{
    public static void InitRepairBtn()
    {
        DebugHelper.LogError("  Time.timeScale = 1   ");
        Time.Scale = 1;
    }
}
