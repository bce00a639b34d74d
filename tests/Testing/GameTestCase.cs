using System.Diagnostics;
using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Testing;

/// <summary>Runs one test method in a process of its own. What crashes there is one failed test, with its name.</summary>
public sealed class GameTestCase : XunitTestCase
{
    [Obsolete("Called by the runner to read the case back")]
    public GameTestCase() { }

    public GameTestCase(IMessageSink diagnostics, TestMethodDisplay display, TestMethodDisplayOptions options, ITestMethod method, object[]? row = null)
        : base(diagnostics, display, options, method, row) { }

    public override Task<RunSummary> RunAsync(IMessageSink diagnostics, IMessageBus bus, object[] constructorArguments,
        ExceptionAggregator aggregator, CancellationTokenSource cancel) =>
        new CaseRunner(this, bus, aggregator, cancel).RunAsync();

    sealed class CaseRunner(GameTestCase test, IMessageBus bus, ExceptionAggregator aggregator, CancellationTokenSource cancel)
        : XunitTestCaseRunner(test, test.DisplayName, test.SkipReason, [], test.TestMethodArguments, bus, aggregator, cancel)
    {
        protected override Task<RunSummary> RunTestAsync() =>
            new Runner(test, CreateTest(TestCase, DisplayName), MessageBus, TestClass, TestMethod, SkipReason, new(Aggregator), CancellationTokenSource).RunAsync();
    }

    sealed class Runner(GameTestCase test, ITest oneTest, IMessageBus bus, Type type, MethodInfo method, string skipReason,
        ExceptionAggregator aggregator, CancellationTokenSource cancel)
        : XunitTestRunner(oneTest, bus, type, [], method, test.TestMethodArguments, skipReason, [], aggregator, cancel)
    {
        protected override Task<System.Tuple<decimal, string>> InvokeTestAsync(ExceptionAggregator errors)
        {
            var begun = Stopwatch.StartNew();
            errors.Run(() => OwnProcess.Run(test, TestClass.Assembly.Location));
            return Task.FromResult(System.Tuple.Create((decimal)begun.Elapsed.TotalSeconds, ""));
        }
    }
}
