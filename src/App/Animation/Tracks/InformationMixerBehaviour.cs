namespace Lumetto.CodingTools;

/// <summary>Captures where a clip starts if it has no start of its own, then blends it.</summary>
public abstract class InformationMixerBehaviour<TBinding, TBehaviour, TInfo> : TweenMixerBehaviour<TBinding, TBehaviour>
    where TBinding : Transform where TBehaviour : InformationBehaviour<TInfo> where TInfo : InformationBase, new()
{
    public sealed override void Blend(TBehaviour behaviour, float progress, float inputWeight)
    {
        if (!behaviour.UseStartLocation && !behaviour.IsInitStartLocation)
        {
            var start = new TInfo();
            Capture(start);
            behaviour.SetStartValue(start);
            behaviour.IsInitStartLocation = true;
        }
        Blend(behaviour, behaviour.StartValue, behaviour.EndValue, progress, inputWeight);
    }

    protected abstract void Capture(TInfo start);
    protected abstract void Blend(TBehaviour behaviour, TInfo start, TInfo end, float progress, float weight);
}
