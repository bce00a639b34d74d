namespace Gofishing;

/// <summary>What the inside of food looks like, and how a cut through it sounds.</summary>
public enum FruitColor { 空 = 0, 黄色 = 1, 红色 = 2, 橙色 = 3 }
