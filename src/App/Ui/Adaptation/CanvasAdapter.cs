/// <summary>Lets its canvas keep more of its width on the widest screens.</summary>
public class CanvasAdapter : Component
{
    protected override void OnCreated() => CommonUtility.SetUICameraAdapter(Object);
}
