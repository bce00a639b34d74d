namespace Gofishing;

/// <summary>Open the lid, tip the food in, add flour and water, and mix.</summary>
public enum MixStoshSection { 开盖 = 0, 倒食物 = 1, 倒面粉 = 2, 倒水 = 3, 完成 = 4 }
