using Xunit;
using Xunit.Sdk;

namespace Testing;

/// <summary>
/// A test of running game code. The app keeps much in static fields, so each such test runs in
/// a process of its own: nothing leaks from one to the next, and classes of tests run side by side.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
[XunitTestCaseDiscoverer("Testing.GameFactDiscoverer", "Testing")]
public class GameFactAttribute : FactAttribute;

/// <summary>A table of cases, each with its own fresh game. Data must be plain values: numbers, texts, enums, types.</summary>
[AttributeUsage(AttributeTargets.Method)]
[XunitTestCaseDiscoverer("Testing.GameTheoryDiscoverer", "Testing")]
public class GameTheoryAttribute : TheoryAttribute;
