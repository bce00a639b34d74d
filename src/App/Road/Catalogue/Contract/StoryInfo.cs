using System.Xml.Serialization;

/// <summary>Where a story stands in the street of stories, and how it is entered.</summary>
public class StoryInfo
{
    [XmlAttribute] public string storyName = "", enterHouse = "", sceneHouseObject = "";
    [XmlAttribute] public float housePosX, housePosY, housePosZ;
    [XmlAttribute] public bool isRight;
    [XmlAttribute] public string iconName = "";

    public override string ToString() => $"StoryInfo: storyName : {storyName}, enterHouse : {enterHouse}, sceneHouseObject : {sceneHouseObject}";
}
