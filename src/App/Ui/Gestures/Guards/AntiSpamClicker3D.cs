namespace Lumetto.Yiro;

/// <summary>Guards a thing of the scene.</summary>
public class AntiSpamClicker3D : ClickGuard;
