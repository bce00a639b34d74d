namespace Zorbly.FishEatFish;

/// <summary>When one of the child's fish speaks: after great, good and poor rounds, with its mouth full, and when it shows itself.</summary>
public enum FishMood { Wow = 1, Good, Oh, Yum, Hey }
