using System.Xml.Serialization;

namespace Lumetto.CodingTools;

/// <summary>How a game with a content catalogue of its own is started, and which scenes it offers.</summary>
public record GameInfo
{
    [XmlAttribute] public string name = "", chineseName = "", type = "", version = "", gameEventReceiver = "", videoSupportLanguage = "", loadingName = "";
    [XmlAttribute] public bool hotfix;
    [XmlAttribute] public SceneMode loadSceneMode;
    public List<Scene> scenes = [];

    /// <summary>A scene to begin with, by its key in the catalogue.</summary>
    public class Scene
    {
        [XmlAttribute] public string label = "", value = "", gameEventReceiver = "", loadingName = "";
        [XmlAttribute] public SceneMode loadSceneMode;
    }
}
