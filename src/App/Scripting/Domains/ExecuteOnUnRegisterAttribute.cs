namespace Fernhold;

/// <summary>The static method runs before its library leaves.</summary>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public class ExecuteOnUnRegisterAttribute : Attribute;
