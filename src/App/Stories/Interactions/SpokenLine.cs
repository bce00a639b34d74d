/*
 * Copies the text, prompt and praise for the app's language into the StoryVoiceRecognizer that it
 * gets. It does so at creation, because that component opens the recognizer with Content and ET in
 * its OnStarted.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace Zorbly.Stories;

/// <summary>Gives the child something to say in its own language.</summary>
[ExecutionOrder(-1)]
public sealed class SpokenLine : Component
{
    [Serializable]
    public sealed class Version
    {
        public string Text = "";
        public AudioClip? Prompt, Praise;
    }

    public Version Chinese = new(), English = new();

    protected override void OnCreated()
    {
        bool isChinese = BasicEntryInternalExt.IsLanguageKindofChinese();
        var version = isChinese ? Chinese : English;
        var task = Get<StoryVoiceRecognizer>()!;
        task.Content = version.Text;
        task.TipVoice = version.Prompt;
        task.RightVoice = version.Praise;
        // Passed on as (int)ET - 1: 3 for Chinese, 2 for English.
        task.ET = isChinese ? StoryVoiceRecognizer.EvalType.中文句子 : StoryVoiceRecognizer.EvalType.英文句子;
    }
}
