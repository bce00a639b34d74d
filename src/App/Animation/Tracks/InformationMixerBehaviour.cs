namespace Lumetto.CodingTools;

/// <summary>
/// Captures where a clip starts if it has no start of its own, then blends each of its channels: one value of the bound
/// object, and where the clips' states keep it.
/// </summary>
public abstract class InformationMixerBehaviour<TBinding, TBehaviour, TInfo> : TweenMixerBehaviour<TBinding, TBehaviour>
    where TBinding : Transform where TBehaviour : InformationBehaviour<TInfo> where TInfo : InformationBase, new()
{
    readonly Kept<TBinding, TInfo>[] values;
    readonly List<Channel> channels = [];

    /// <param name="values">What a state of this kind consists of.</param>
    private protected InformationMixerBehaviour(Kept<TBinding, TInfo>[] values) => this.values = values;

    public sealed override void SetupFrame()
    {
        foreach (var channel in channels) channel.SetupFrame();
    }

    public sealed override void Blend(TBehaviour behaviour, float progress, float inputWeight)
    {
        if (!behaviour.UseStartLocation && !behaviour.IsInitStartLocation)
        {
            var start = new TInfo();
            foreach (var value in values) value.Read(Binding, start);
            behaviour.SetStartValue(start);
            behaviour.IsInitStartLocation = true;
        }
        foreach (var channel in channels) channel.Blend(behaviour, progress, inputWeight);
    }

    public sealed override void ApplyFrame()
    {
        foreach (var channel in channels) channel.ApplyFrame(Binding);
    }

    /// <summary>Adds a channel. They are applied in the order in which they were added.</summary>
    /// <param name="value">What it moves.</param>
    /// <param name="isUsed">Whether a clip moves it at all.</param>
    /// <param name="kept">Where a state keeps it.</param>
    private protected void Mix<TKept, TValue>(IValueMixer<TKept, TValue> mixer, IObjectValue<TBinding, TValue> value,
        Func<TBehaviour, bool> isUsed, Func<TInfo, TKept> kept) =>
        Mix(mixer, value, (behaviour, progress, weight) =>
        {
            if (isUsed(behaviour)) mixer.Blend(kept(behaviour.StartValue), kept(behaviour.EndValue), progress, weight);
        });

    /// <summary>Adds a channel with its own way between two states.</summary>
    private protected void Mix<TKept, TValue>(IValueMixer<TKept, TValue> mixer, IObjectValue<TBinding, TValue> value, Action<TBehaviour, float, float> blend) =>
        channels.Add(new(mixer.SetupFrame, blend, bound => value.Set(bound, mixer.ApplyFrame(value.Get(bound)))));

    sealed record Channel(Action SetupFrame, Action<TBehaviour, float, float> Blend, Action<TBinding> ApplyFrame);
}
