/*
 * Puts a call to OwnProcess.Run in place of xunit's run within the process, and reports the
 * outcome in xunit's usual messages. RunAsync passes the case to Runner, whose RunTestAsync does
 * the work. The started process uses a plain XunitTestCaseRunner instead, so it runs the test
 * itself and doesn't start yet another process.
 */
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

    /// <summary>
    /// The constructor arguments aren't passed on, so a class of game tests needs a constructor
    /// without parameters.
    /// </summary>
    public override Task<RunSummary> RunAsync(IMessageSink diagnostics, IMessageBus bus, object[] constructorArguments,
        ExceptionAggregator aggregator, CancellationTokenSource cancel) =>
        new Runner(this, bus, aggregator, cancel).RunAsync();

    sealed class Runner(GameTestCase test, IMessageBus bus, ExceptionAggregator aggregator, CancellationTokenSource cancel)
        : XunitTestCaseRunner(test, test.DisplayName, test.SkipReason, [], test.TestMethodArguments, bus, aggregator, cancel)
    {
        protected override Task<RunSummary> RunTestAsync()
        {
            // A skipped test needs no process; the base class reports it.
            if (SkipReason is not null) return base.RunTestAsync();
            var one = CreateTest(test, DisplayName);
            MessageBus.QueueMessage(new TestStarting(one));
            var begun = System.Diagnostics.Stopwatch.StartNew();
            // Blocks until the process ends, so the measured time includes starting it.
            var failure = OwnProcess.Run(test, TestClass.Assembly.Location);
            var seconds = (decimal)begun.Elapsed.TotalSeconds;
            MessageBus.QueueMessage(failure is null ? new TestPassed(one, seconds, "")
                : new TestFailed(one, seconds, "", failure.Types, failure.Messages, failure.Stacks, failure.Parents));
            MessageBus.QueueMessage(new TestFinished(one, seconds, ""));
            return Task.FromResult(new RunSummary { Total = 1, Failed = failure is null ? 0 : 1, Time = seconds });
        }
    }
}
