namespace Gofishing;

/// <summary>What a customer brings along to order.</summary>
public sealed class FishNPCinfo : Component
{
    /// <summary>As the orders are listed: 刺猬, 兔子 or 河马.</summary>
    public string customerType = "";

    /// <summary>The bubble with the order, and the picture in it.</summary>
    public SceneObject? needObject;
    public SpriteRenderer? Needfishbit;

    /// <summary>Key of the greeting.</summary>
    public string come_audio = "";

    /// <summary>Key of the footsteps.</summary>
    public string walk_audio = "";
}
