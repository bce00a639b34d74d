namespace Lumetto.Yiro;

/// <summary>Guards a thing of the scene. Whoever turns or pushes it doesn't mean to click it.</summary>
public class AntiSpamClicker3D : ClickGuard
{
    private protected override bool IsMeant(PointerEvent click) => (click.Position - click.PressPosition).Length() < Pointers.DragThreshold;
}
