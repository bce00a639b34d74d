namespace Lumetto.CodingTools;

/// <summary>Takes its states by their names from the snapshots on the bound object, or keeps its own.</summary>
public abstract class InformationClip<TBehaviour, TInfo, TSnapshots> : TweenClip<TBehaviour>
    where TBehaviour : InformationBehaviour<TInfo>, new() where TInfo : InformationBase, new() where TSnapshots : AbstractInformation<TInfo>
{
    public string StartKey = "", EndKey = "";

    public void SetInfo(Transform? bound)
    {
        if (bound == null || bound.Get<TSnapshots>() is not { } snapshots) return;
        if (StartKey != "")
        {
            if (snapshots.Find(StartKey) is not { } start) return;
            template.SetStartValue(start);
        }
        if (EndKey != "" && snapshots.Find(EndKey) is { } end) template.SetEndValue(end);
    }
}
