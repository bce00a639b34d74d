namespace Fernhold;

/// <summary>The static method runs as soon as its library is loaded.</summary>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public class ExecuteOnRegisterAttribute : Attribute;
