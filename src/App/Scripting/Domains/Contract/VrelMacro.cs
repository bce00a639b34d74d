namespace Fernhold;

/// <summary>The platform that scripts are told of.</summary>
public static class VrelMacro
{
    public const bool IsEditor = false, IsAndroid = true, IsIOS = false;
}
