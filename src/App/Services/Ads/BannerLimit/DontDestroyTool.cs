namespace Lumetto.GoogleBannerLimit;

/// <summary>Keeps its object when the scene changes. Of several, the first one stays.</summary>
public class DontDestroyTool : Component
{
    public bool DontDestroyOnLoad = true;

    public static DontDestroyTool? Instance { get; private set; }

    protected override void OnCreated()
    {
        if (Instance != null)
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        if (DontDestroyOnLoad) Object.Keep();
    }
}
