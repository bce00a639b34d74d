namespace Lumetto.Zorbly.X;

/// <summary>Lies on objects of older scenes. Nothing acts on it.</summary>
public class XLittleGameSoundManager : Component;
