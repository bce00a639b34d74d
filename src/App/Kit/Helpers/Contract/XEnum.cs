/// <summary>Lies on objects of older scenes. Nothing acts on it.</summary>
public class XEnum : Component;
