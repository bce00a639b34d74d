namespace Zorbly.FishEatFish;

/// <summary>Its object is there for testers only.</summary>
public abstract class ForTesters : Component
{
    protected override void OnCreated()
    {
        if (!CommonUtility.IsCanShowTestBtn) Object.Active = false;
    }
}
