namespace Lumetto.CodingTools;

/// <summary>Where a swipe went: first the side that prevails, then the one to which it leans.</summary>
public enum EightDirectionType { Null, 上左, 上右, 下左, 下右, 左上, 左下, 右上, 右下 }
