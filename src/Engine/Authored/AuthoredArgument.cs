namespace Engine;

/// <summary>What an authored call passes: nothing, what the event gives, or a value from the file.</summary>
public enum AuthoredArgument { None, Given, Text, Float, Int, Bool, Reference }
