/// <summary>Marks in older scenes what moves. Nothing acts on it.</summary>
public class XBaseMove : Component;
