namespace Lumetto.CodingTools;

/// <summary>Takes its states by their names from the snapshots on the bound object, or keeps its own.</summary>
public abstract class InformationClip<TBehaviour, TInfo, TSnapshots> : TweenClip<TBehaviour>
    where TBehaviour : InformationBehaviour<TInfo>, new() where TInfo : InformationBase, new() where TSnapshots : AbstractInformation<TInfo>
{
    public string StartKey = "", EndKey = "";

    /// <summary>For runs whose own object has no snapshots.</summary>
    public void SetInfo(Transform? bound) => Give(bound);

    private protected override void Resolve(TBehaviour settings, EngineObject bound)
    {
        if (((Transform)bound).Get<TSnapshots>() is not { } snapshots) return;
        if (StartKey != "")
        {
            if (snapshots.Find(StartKey) is not { } start) return;
            settings.SetStartValue(start);
        }
        if (EndKey != "" && snapshots.Find(EndKey) is { } end) settings.SetEndValue(end);
    }
}
