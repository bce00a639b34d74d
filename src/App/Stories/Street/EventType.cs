namespace Lumetto.Zorbly.Mellowby;

/// <summary>A step of a game was learnt, or done.</summary>
public enum EventType { 玩法掌握明细 = 0, 玩法完成率明细 = 1 }
