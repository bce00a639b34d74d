namespace Lumetto.JypTools;

/// <summary>A component with an inspector of its own where scenes are made.</summary>
public abstract class CustomEditorBase : Component
{
    public abstract void Draw();
}
