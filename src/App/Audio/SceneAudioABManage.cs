/// <summary>The sound of scenes that come with bundles. There is one, and it outlives every scene.</summary>
public class SceneAudioABManage : Component
{
    public static SceneAudioABManage? Instance { get; private set; }

    protected override void OnCreated() => Instance = this;
}
