namespace LumettoEffectToolkit;

/// <inheritdoc/>
public class EffectAutoRotating : Lumetto.CookMeal.EffectAutoRotating
{
    /// <summary>For authors.</summary>
    public Vector3 startPos;
}
