namespace Lumetto.Yiro;

/// <summary>Brings sets of sounds along with the scene it stands in. The newest one counts.</summary>
public class AudioMasterConfigLoader : BehaviourSingleton<AudioMasterConfigLoader>
{
    /// <summary>Keeps its object when the scene changes.</summary>
    public bool dontDestroySceneObject;
    [Authored] internal AudioDataset[] datasets = [];

    public AudioDataset[] Datasets => datasets;

    protected override bool OverrideWhenMultiple => true;

    protected override void OnAwake()
    {
        if (dontDestroySceneObject) Object.Keep();
    }
}
