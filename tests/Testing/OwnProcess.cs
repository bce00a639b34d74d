using System.Diagnostics;
using System.Text.Json;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Testing;

/// <summary>One test in one process: the side that starts it and hears how it ended, and the side that runs it.</summary>
static class OwnProcess
{
    /// <summary>What a test threw, with what that was caused by, in the runner's own form.</summary>
    public sealed record Failure(string[] Types, string[] Messages, string[] Stacks, int[] Parents);

    /// <summary>Runs the test; null if it passes. Blocks, so that no more tests run at once than the runner wants.</summary>
    public static Failure? Run(GameTestCase test, string library)
    {
        string result = Path.GetTempFileName();
        try
        {
            using var process = Process.Start(new ProcessStartInfo("dotnet",
            [
                "exec", "--runtimeconfig", Path.ChangeExtension(library, "runtimeconfig.json"), "--depsfile", Path.ChangeExtension(library, "deps.json"),
                typeof(OwnProcess).Assembly.Location, SerializationHelper.Serialize(test), result,
            ])
            {
                RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
                Environment = { ["DOTNET_EnableDiagnostics"] = "0" },   // no files for debuggers, which a crash would leave
            })!;
            var errors = process.StandardError.ReadToEndAsync();
            process.StandardOutput.ReadToEnd();
            process.WaitForExit();
            return process.ExitCode == 0 ? JsonSerializer.Deserialize<Failure?>(File.ReadAllText(result))
                : new(["Crash"], [$"The test's process ended with {process.ExitCode}:\n{errors.Result}"], [""], [-1]);
        }
        finally
        {
            File.Delete(result);
        }
    }

    public static void Main(string[] args)
    {
        EndWithParent();
        var test = SerializationHelper.Deserialize<GameTestCase>(args[0]);
        using var ear = new Ear();
        var running = new XunitTestCaseRunner(test, test.DisplayName, test.SkipReason, [], test.TestMethodArguments, ear, new(), new()).RunAsync();
        // The runner waits for what the test has begun before its first frame. What follows is posted to the engine, which nobody steps any more.
        while (!running.IsCompleted)
        {
            MainThread.RunPosted();
            Thread.Sleep(TimeSpan.FromMilliseconds(1));
        }
        running.GetAwaiter().GetResult();
        File.WriteAllText(args[1], JsonSerializer.Serialize(ear.Heard));
        Environment.Exit(0);    // whatever the game still does in the background
    }

    /// <summary>When the test run is killed, this process's input ends.</summary>
    static void EndWithParent() => new Thread(static () =>
    {
        Console.In.ReadToEnd();
        Environment.Exit(1);
    }) { IsBackground = true }.Start();

    sealed class Ear : IMessageBus
    {
        public Failure? Heard;

        public bool QueueMessage(IMessageSinkMessage message)
        {
            if (message is IFailureInformation failure)
                Heard = new(failure.ExceptionTypes, failure.Messages, failure.StackTraces, failure.ExceptionParentIndices);
            return true;
        }

        public void Dispose() { }
    }
}
