namespace Gofishing;

/// <summary>Choose three things, cut them, put them into the bowl.</summary>
public enum MakefoodSection { 选食材 = 0, 切食材 = 1, 装食材 = 2 }
