/*
 * Starts this test assembly as a separate process that keeps saving numbered values, kills it at
 * varying moments and starts it again on the same folder. Each output line gives a store's name
 * and number, and the highest reported ones are kept in a dictionary across rounds. A store that
 * then reports a lower number has lost a save.
 */
using System.Diagnostics;

namespace App.Tests.Data;

public class KilledStoresTests
{
    const int Kills = 15;

    /// <summary>Whatever was reported as saved is there after the next start, whole.</summary>
    [Fact]
    public async Task NothingSavedIsLostWhenTheAppIsKilled()
    {
        string folder = TempFolder.Make();
        var saved = StoreWriter.Names.ToDictionary(name => name, _ => 0);
        // The fixed seed repeats the delays, though not the exact point the child has reached.
        var random = new Random(1);
        for (int kill = 0; kill < Kills; kill++)
        {
            using var app = Process.Start(new ProcessStartInfo("dotnet", ["exec", typeof(StoreWriter).Assembly.Location, "write-stores", folder])
            {
                RedirectStandardInput = true, RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            // Read from the start, because a full error pipe would block the child.
            var errors = app.StandardError.ReadToEndAsync();
            try
            {
                // What it found, then one round of saving; the kill comes at any moment after that.
                foreach (bool isFound in new[] { true, false })
                {
                    for (int store = 0; store < saved.Count; store++)
                    {
                        if (await app.StandardOutput.ReadLineAsync() is not { } line) throw new InvalidOperationException(await errors);
                        var (name, number) = Parse(line);
                        // The first pass may find more than was reported, as a save can finish
                        // before its line is printed. The second pass must show at least one new
                        // save.
                        Assert.InRange(number, saved[name] + (isFound ? 0 : 1), int.MaxValue);
                        saved[name] = number;
                    }
                }
                await Task.Delay(random.Next(100));
            }
            finally
            {
                // Also runs after a failed check, so no child is left behind.
                app.Kill();
            }
            string rest = await app.StandardOutput.ReadToEndAsync();
            // The kill can cut the last line short, so only text up to the final newline counts;
            // without a newline nothing does.
            foreach (string line in rest[..(rest.LastIndexOf('\n') + 1)].Split('\n', StringSplitOptions.RemoveEmptyEntries))
            {
                var (name, number) = Parse(line);
                saved[name] = number;
            }
            // The next child must not start on the folder while this one is still ending.
            await app.WaitForExitAsync();
        }
    }

    static (string Store, int Number) Parse(string line) => line.Split(' ') is [var store, var number] ? (store, int.Parse(number)) : throw new FormatException(line);
}
