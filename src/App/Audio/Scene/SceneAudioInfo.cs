using System.Xml.Serialization;

/// <summary>A row of a scene's audio table: what game code asks for, and the clip that answers.</summary>
public class SceneAudioInfo
{
    [XmlAttribute] public string? audioName;
    [XmlAttribute] public string? audioDescription;

    public override string ToString() => $"-----StoryInfo: audioName : {audioName}, audioDescription : {audioDescription}";
}
