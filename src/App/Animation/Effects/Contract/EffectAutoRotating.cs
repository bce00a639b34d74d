namespace LumettoEffectToolkit;

/// <inheritdoc/>
public class EffectAutoRotating : Lumetto.CookMeal.EffectAutoRotating;
