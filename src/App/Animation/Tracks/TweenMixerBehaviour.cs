namespace Lumetto.CodingTools;

/// <summary>Blends the clips of a track and gives the result to what the track is bound to.</summary>
public abstract class TweenMixerBehaviour<TBinding, TBehaviour> : TimelineBehaviour where TBinding : EngineObject where TBehaviour : TweenBehaviour
{
    [NotAuthored] public TBinding Binding = null!;

    public abstract void SetupFrame();
    public abstract void Blend(TBehaviour behaviour, float progress, float inputWeight);
    public abstract void ApplyFrame();

    /// <summary>
    /// In the frame in which a clip is left and no other begins, it counts once more in full: so the value lands exactly
    /// on its end, however long the frame was.
    /// </summary>
    public override void OnFrame(TimelineNode node, EngineObject? bound)
    {
        if (bound is not TBinding { IsDestroyed: false } binding) return;
        Binding = binding;
        SetupFrame();
        bool isHolding = false, isStarting = false;
        int ended = 0;
        for (int i = 0; i < node.Inputs.Length; i++)
        {
            var input = node.Inputs[i];
            var behaviour = (TBehaviour)input.Behaviour;
            float weight = input.Weight, last = behaviour.LastWeight;
            double rounds = input.Time * behaviour.TimeRate;

            bool isLeft = isHolding;
            if (last == 0) isStarting |= weight != 0;
            else if (weight == 0 && last == 1) isLeft = true;
            else if (weight == 0 && (float)rounds == 1) isLeft |= ++ended == 2;
            if (isLeft)
            {
                isHolding = true;
                isStarting |= i + 1 < node.Inputs.Length && node.Inputs[i + 1] is { Weight: not 0, Behaviour: TBehaviour { LastWeight: 0 } };
            }

            bool isLast = isHolding && !isStarting;
            Blend(behaviour, behaviour.Evaluate(rounds), isLast ? 1 : weight);
            behaviour.LastWeight = weight;
            if (isLast) break;
        }
        ApplyFrame();
    }
}
