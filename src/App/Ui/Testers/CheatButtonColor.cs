namespace Lumetto.CodingTools;

/// <summary>Red, yellow, green, blue, purple, brown, grey, black.</summary>
public enum CheatButtonColor { 红, 黄, 绿, 蓝, 紫, 棕, 灰, 黑 }
