namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Marks a fish whose tree may be given back to it, for scenes that look for them.</summary>
public sealed class RestoreBT : Component;
