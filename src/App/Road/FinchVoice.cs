using Lumetto.Product;
using Lumetto.Yiro;

namespace Zorbly.Home;

/// <summary>
/// What the finch says at home and on the ways from there: one line at a time, which a change of scenes doesn't cut off.
/// Games have voices of their own and begin without it.
/// </summary>
public static class FinchVoice
{
    static FinchVoice() => Scenes.ActiveChanged += static (_, scene) =>
    {
        if (scene.BuildIndex < 0) LmAudio.Voice.StopAll(force: true);
    };

    /// <summary>Gives the seconds that the line takes; 0 if the finch is speaking already.</summary>
    /// <param name="line">A key of the table of home's lines.</param>
    /// <param name="interrupts">Takes the place of what it is saying.</param>
    public static float Say(string line, bool interrupts = false)
    {
        var mode = interrupts ? AudioPlayMode.Interrupt : AudioPlayMode.IgnoreFromAny;
        return LmAudio.Voice.Play(Recording(line), mode).MarkAsCrossSceneAudio().Length;
    }

    /// <summary>Says a line that belongs to a question of the host's, while everything else is silent.</summary>
    public static void Ask(string line) => Audio.Play(Resources.Load<AudioClip>(Recording(line)));

    /// <summary>The finch speaks Chinese and English. Children with another language hear English.</summary>
    static string Recording(string line) => $"sound/voice/{(BasicEntryInternalExt.IsLanguageKindofChinese() ? "zh" : "en")}/{line}";
}
