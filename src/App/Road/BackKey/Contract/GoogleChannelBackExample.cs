namespace Lumetto.Product;

/// <summary>To be copied for an edition whose back key does something of its own in its scenes.</summary>
public class GoogleChannelBackExample : LumoEscapeInternationalModuleBase
{
    public override void OnEscape(string sceneName) { }
}
