namespace Lumetto.Zorbly.X;

public static class XDo
{
    /// <summary>Fades the particles that an object will still send out.</summary>
    public static void ToAlpha(SceneObject thing, AlphaType type, float alpha, float time, Action? action)
    {
        if (type != AlphaType.ParticleSystem || thing.Get<ParticleSystem>() is not { } particles) return;
        // Scenes may share a gradient.
        float from = particles.StartColor.At(0).a;
        var color = new Gradient { Colors = particles.StartColor.Colors, Alphas = [new(from, 0)], HasSteps = particles.StartColor.HasSteps };
        particles.StartColor = color;
        Tweens.Change(from, alpha, time, now => color.Alphas = [new(now, 0)]).OwnedBy(particles).OnEnd(action);
    }
}
