namespace Engine;

/// <summary>Puts children one below the other, from the top.</summary>
public sealed class VerticalLayout : LineLayout
{
    private protected override int Axis => 1;
}
