namespace Lumetto.LittleGame.FishEatFish;

/// <summary>A fish that hunts the child's fish glows red, brighter and darker in turns.</summary>
public sealed class FishRedLight : Component
{
    static readonly int rim = Shader.PropertyNumber("_RimIntensity");

    /// <summary>Seconds until it is at its brightest.</summary>
    public float lightDuration = 1;

    Renderer? skin;
    float timer;
    bool needLight;

    public void StartLight()
    {
        (needLight, timer) = (true, 0);
        Glow(0);
    }

    public void HideLight()
    {
        needLight = false;
        Glow(0);
    }

    protected override void OnFrame()
    {
        if (!needLight || EatFishGameManager.Instance == null) return;
        timer = (timer + Time.Delta) % (2 * lightDuration);
        Glow(3 * MathF.Min(timer, 2 * lightDuration - timer) / lightDuration);
    }

    void Glow(float value)
    {
        skin ??= Get<Renderer>();
        skin?.Material.SetFloat(rim, value);
    }
}
