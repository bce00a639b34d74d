namespace Lumetto.Yiro;

/// <summary>Guards a thing of the scene. A press that turned or pushed it is no click.</summary>
public class AntiSpamClicker3D : ClickGuard
{
    private protected override bool IsMeant(PointerEvent click) => (click.Position - click.PressPosition).Length() < Pointers.DragThreshold;
}
