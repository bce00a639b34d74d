using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Where another land begins: its light and air come slowly, often with a word about it.</summary>
public sealed class LookZone : Component
{
    public Look Look = new();
    public float Seconds = 4;

    /// <summary>The line's id among the runner's voices.</summary>
    public string Line = "";

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        SceneLook.Current?.BlendTo(Look, Seconds);
        if (Line != "") RunnerSound.Say(Line);
    }
}
