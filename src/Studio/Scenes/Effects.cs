namespace Studio;

/// <summary>
/// The kit for sparks, smoke and confetti. A scene names a picture, and by their names the settings that make its effect
/// special: <c>Content.AddEffect("Dust", car, "Puff", new() { Rate = 16, Life = new(0.2f, 0.4f) })</c>
/// </summary>
static class Effects
{
    /// <summary>Particles that go on coming. They lie before things and shrink away, if the settings don't say otherwise.</summary>
    /// <param name="picture">Plain squares without one.</param>
    public static ParticleSystem AddEffect(
        this Pack pack, string name, Transform parent, string? picture, ParticleSystem settings, Vector3 place = default)
    {
        var effect = new SceneObject(name, parent).Add(settings);
        if (picture is not null) effect.Sprite = pack.Get<Sprite>("pictures/" + picture);
        if (place != default) effect.Transform.LocalPosition = place;
        if (effect.SortingOrder == 0) effect.SortingOrder = 5;
        if (effect.SizeOverLife.Keys.Length == 0) effect.SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0);
        return effect;
    }

    /// <summary>So many particles at once, each time when the game plays them.</summary>
    public static ParticleSystem AddBurst(
        this Pack pack, string name, Transform parent, string picture, int count, ParticleSystem settings, Vector3 place = default)
    {
        settings.Rate = 0;
        settings.Loop = settings.PlayOnStart = false;
        settings.Bursts = [new(0, count)];
        return pack.AddEffect(name, parent, picture, settings, place);
    }
}
