using System.Diagnostics;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Testing;

/// <summary>One test in one process: the side that starts it and hears how it ended, and the side that runs it.</summary>
static class OwnProcess
{
    /// <summary>Runs the test and throws what it threw. Blocks, so that no more tests run at once than the runner wants.</summary>
    public static void Run(GameTestCase test, string library)
    {
        string result = Path.GetTempFileName();
        try
        {
            using var process = Process.Start(new ProcessStartInfo("dotnet",
            [
                "exec", "--runtimeconfig", Path.ChangeExtension(library, "runtimeconfig.json"), "--depsfile", Path.ChangeExtension(library, "deps.json"),
                typeof(OwnProcess).Assembly.Location, SerializationHelper.Serialize(test), result,
            ]) { RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true })!;
            var errors = process.StandardError.ReadToEndAsync();
            process.StandardOutput.ReadToEnd();
            process.WaitForExit();
            if (process.ExitCode != 0) throw new FailedElsewhereException($"The test's process ended with {process.ExitCode}:\n{errors.Result}", "");
            if (File.ReadAllText(result).Split('\0') is [var message, var stack]) throw new FailedElsewhereException(message, stack);
        }
        finally
        {
            File.Delete(result);
        }
    }

    public static async Task Main(string[] args)
    {
        EndWithParent();
        var test = SerializationHelper.Deserialize<GameTestCase>(args[0]);
        var failures = new Failures();
        await new XunitTestCaseRunner(test, test.DisplayName, test.SkipReason, [], test.TestMethodArguments, failures, new(), new()).RunAsync();
        await File.WriteAllTextAsync(args[1], failures.Text);
        Environment.Exit(0);    // whatever the game still does in the background
    }

    /// <summary>When the test run is killed, this process's input ends.</summary>
    static void EndWithParent() => new Thread(static () =>
    {
        Console.In.ReadToEnd();
        Environment.Exit(1);
    }) { IsBackground = true }.Start();

    sealed class Failures : IMessageBus
    {
        public string Text = "";

        public bool QueueMessage(IMessageSinkMessage message)
        {
            if (message is IFailureInformation failure)
                Text = ExceptionUtility.CombineMessages(failure) + '\0' + ExceptionUtility.CombineStackTraces(failure);
            return true;
        }

        public void Dispose() { }
    }

    sealed class FailedElsewhereException(string message, string stack) : XunitException(message)
    {
        public override string StackTrace => stack;
    }
}
