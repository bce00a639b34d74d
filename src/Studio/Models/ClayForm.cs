namespace Studio;

/// <summary>Another form that a joint's clay can take.</summary>
public readonly record struct ClayForm(string Name, string Joint, Shape Clay);
