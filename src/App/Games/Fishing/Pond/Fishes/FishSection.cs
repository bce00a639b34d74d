namespace Gofishing;

/// <summary>First the bait is hung on the hook, then it's all fishing.</summary>
public enum FishSection { 挂鱼饵 = 0, 钓鱼中 = 1 }
