namespace Engine;

/// <summary>Marks a field that isn't public as part of what scene files save. Its name is the format.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute : Attribute;
