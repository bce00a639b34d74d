/// <summary>Which way the console's rows are dragged.</summary>
public enum ItemState { None, MoveUp, MoveDown }
