namespace Lumetto.Zorbly;

/// <summary>Which pool a thing on the road goes back to.</summary>
public enum zhangaiType { None = 0, 障碍1 = 1, 障碍2 = 2, 障碍3 = 3, 加速带 = 4, 容器 = 5, 炮仗 = 6 }
