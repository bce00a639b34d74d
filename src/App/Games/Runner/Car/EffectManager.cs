namespace Lumetto.Zorbly;

/// <summary>The car's sparks, exhaust and lights. Its first child is seen at the start.</summary>
[ExecutionOrder(-20)]
public class EffectManager : Singleton<EffectManager>
{
    public SceneObject? _carLeftTurn, _carRightTurn, _carHit, _openSan, _enterGameFire, _lightingEffect;

    /// <summary>Exhausts, one for each car.</summary>
    public SceneObject[] _weiqi = [];
    public SceneObject? _fogEffect;
    public Transform _hitGuangquan = null!;

    /// <summary>Switches an effect on or off. Animations call it.</summary>
    /// <param name="name">Which one, and 1 or 0: "左,1".</param>
    public void PlayEffect(string name)
    {
        string[] parts = name.Split(',');
        var effect = parts[0] switch { "右" => _carRightTurn, "左" => _carLeftTurn, "撞击" => _carHit, "撑伞" => _openSan, _ => null };
        if (effect == null) return;
        if (parts.Length > 1 && parts[1].Contains('1')) CommonUtility.PlayTransformAllParticle(effect.Transform);
        else CommonUtility.StopTransformAllParticle(effect.Transform);
    }

    public void StopAllEffect()
    {
        foreach (var effect in (SceneObject?[])[_carLeftTurn, _carRightTurn, _carHit, _openSan, .. _weiqi])
            if (effect != null) CommonUtility.StopTransformAllParticle(effect.Transform);
    }

    /// <summary>Plays it for so many real seconds.</summary>
    public void PlayNormalEffect(SceneObject? effect, float hideTime)
    {
        if (effect == null) return;
        CommonUtility.PlayTransformAllParticle(effect.Transform);
        Tweens.DelayedCall(hideTime, () => CommonUtility.StopTransformAllParticle(effect.Transform), effect);
    }
}
