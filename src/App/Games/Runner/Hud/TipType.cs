namespace Lumetto.Zorbly;

/// <summary>What a tip teaches: swipes to the right, left and up, charge props, fireworks.</summary>
public enum TipType { 右提示 = 0, 左提示 = 1, 上提示 = 2, 道具提示 = 3, 炮仗提示 = 4 }
