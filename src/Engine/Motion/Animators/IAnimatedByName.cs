namespace Engine;

/// <summary>A component with values that clips move by names of its own, such as the shapes of a face.</summary>
public interface IAnimatedByName
{
    float GetAnimated(string name);
    void SetAnimated(string name, float value);
}
