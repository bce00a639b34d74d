namespace Gofishing;

/// <summary>Yellow, white, green and red. Three of these names, one after the other, are the recipe of a bait.</summary>
public enum FoodColor { 黄 = 0, 白 = 1, 绿 = 2, 红 = 3 }
