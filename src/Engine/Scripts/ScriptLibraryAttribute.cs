namespace Engine;

/// <summary>Marks a library that the app doesn't refer to but loads when it is needed, and unloads again.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class ScriptLibraryAttribute : Attribute;
