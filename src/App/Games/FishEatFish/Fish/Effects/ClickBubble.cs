namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Marks a bubble that a touch has left, for scenes that look for them.</summary>
public sealed class ClickBubble : Component;
