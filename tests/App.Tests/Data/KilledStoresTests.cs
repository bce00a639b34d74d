using System.Diagnostics;

namespace App.Tests.Data;

public class KilledStoresTests
{
    const int Kills = 15;

    /// <summary>Whatever was reported as saved is there after the next start, whole.</summary>
    [Fact]
    public async Task NothingSavedIsLostWhenTheAppIsKilled()
    {
        string folder = Directory.CreateTempSubdirectory("killed").FullName;
        var saved = StoreWriter.Names.ToDictionary(name => name, _ => 0);
        var random = new Random(1);
        for (int kill = 0; kill < Kills; kill++)
        {
            using var app = Process.Start(new ProcessStartInfo("dotnet", ["exec", typeof(StoreWriter).Assembly.Location, "write-stores", folder])
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            var errors = app.StandardError.ReadToEndAsync();
            try
            {
                string? line;
                while ((line = await app.StandardOutput.ReadLineAsync()) is not null and not "loaded")
                {
                    string[] found = line.Split(' ');
                    Assert.InRange(int.Parse(found[1]), saved[found[0]], int.MaxValue);
                }
                if (line is null) Assert.Fail(await errors);
                await Task.Delay(random.Next(100));
            }
            finally
            {
                app.Kill();
            }
            foreach (string line in (await app.StandardOutput.ReadToEndAsync()).Split('\n', StringSplitOptions.RemoveEmptyEntries))
            {
                string[] written = line.Split(' ');
                if (written is [var name, { Length: > 0 } number]) saved[name] = int.Parse(number);
            }
            await app.WaitForExitAsync();
        }
        Assert.All(saved.Values, count => Assert.InRange(count, Kills, int.MaxValue));
        Directory.Delete(folder, recursive: true);
    }
}
