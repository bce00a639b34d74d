namespace Lumetto.LittleGame.FishEatFish;

/// <summary>What a computer fish is about.</summary>
public enum State { Golden, Hide, Escape, Pursue, Hangout, Guide }
