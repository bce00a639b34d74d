namespace Lumetto.Zorbly;

/// <summary>Effects that an animation switches on and off.</summary>
public class AnimatorEffectPlay : Component
{
    public Transform[] _effects = [];

    public void PlayEffect() => Array.ForEach(_effects, CommonUtility.PlayTransformAllParticle);
    public void StopEffect() => Array.ForEach(_effects, CommonUtility.StopTransformAllParticle);
}
