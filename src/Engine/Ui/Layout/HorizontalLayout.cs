namespace Engine;

/// <summary>Puts children side by side, from the left.</summary>
public sealed class HorizontalLayout : LineLayout
{
    private protected override int Axis => 0;
}
