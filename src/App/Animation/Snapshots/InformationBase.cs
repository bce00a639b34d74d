namespace Lumetto.JypTools;

/// <summary>A captured state of an object, under the name that its author gave it.</summary>
[Serializable]
public class InformationBase
{
    public string desc = "初始";
}
