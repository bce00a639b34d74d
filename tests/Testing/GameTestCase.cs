using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Testing;

/// <summary>Runs one test method inside a world of its own.</summary>
public sealed class GameTestCase : XunitTestCase
{
    [Obsolete("Called by the runner to read the case back")]
    public GameTestCase() { }

    public GameTestCase(IMessageSink diagnostics, TestMethodDisplay display, TestMethodDisplayOptions options, ITestMethod method, object[]? row = null)
        : base(diagnostics, display, options, method, row) { }

    public override async Task<RunSummary> RunAsync(IMessageSink diagnostics, IMessageBus bus, object[] constructorArguments,
        ExceptionAggregator aggregator, CancellationTokenSource cancel)
    {
        var world = new TestWorld();
        try
        {
            return await new Runner(this, world, constructorArguments, bus, aggregator, cancel).RunAsync();
        }
        finally
        {
            world.Unload();
        }
    }

    sealed class Runner(GameTestCase test, TestWorld world, object[] constructorArguments, IMessageBus bus,
        ExceptionAggregator aggregator, CancellationTokenSource cancel)
        : XunitTestCaseRunner(test, test.DisplayName, test.SkipReason, constructorArguments, test.TestMethodArguments, bus, aggregator, cancel)
    {
        protected override XunitTestRunner CreateTestRunner(ITest oneTest, IMessageBus messages, Type type, object[] constructorArguments,
            MethodInfo method, object[] arguments, string skipReason, IReadOnlyList<BeforeAfterTestAttribute> aroundTest,
            ExceptionAggregator errors, CancellationTokenSource stop)
        {
            var freshType = world.Fresh(type);
            var freshMethod = (MethodInfo)world.Fresh(method.DeclaringType!).Module.ResolveMethod(method.MetadataToken)!;
            object[] freshArguments = [.. arguments.Select(argument => argument is Type known ? world.Fresh(known) : argument)];
            return base.CreateTestRunner(oneTest, messages, freshType, constructorArguments, freshMethod, freshArguments, skipReason, aroundTest, errors, stop);
        }
    }
}
