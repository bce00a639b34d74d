namespace Lumetto.Zorbly.Mellowby.Fireworks;

/// <inheritdoc/>
public class UV_Animation : global::UV_Animation;
