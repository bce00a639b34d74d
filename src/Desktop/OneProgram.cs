using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

/// <summary>
/// Only one program plays with a folder of lasting data, or each would wipe what the other saves. Whoever starts a second one
/// gets the window of the first.
/// </summary>
static class OneProgram
{
    const int patience = 3000; // milliseconds; the first may just be starting

    static FileStream? claim; // held until the process ends, however it ends

    /// <summary>False if another program has the folder. Its window comes to the front.</summary>
    public static bool Claim(string folder)
    {
        string door = "Zorbly-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(RealPath(folder))))[..16];
        try
        {
            claim = new(Path.Combine(folder, ".running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (UnauthorizedAccessException)
        {
            return true; // nobody can save there
        }
        catch (IOException error)
        {
            return !Knock(door, error);
        }
        _ = Answer(door);
        return true;
    }

    /// <summary>The same however the folder is written: with a slash at its end, or by links.</summary>
    static string RealPath(string folder)
    {
        var place = new DirectoryInfo(folder);
        if (place.Parent is not { } parent) return place.FullName;
        string path = Path.Combine(RealPath(parent.FullName), place.Name);
        return new DirectoryInfo(path).ResolveLinkTarget(returnFinalTarget: true) is { } target ? RealPath(target.FullName) : path;
    }

    static bool Knock(string door, IOException reason)
    {
        try
        {
            using var pipe = new NamedPipeClientStream(".", door, PipeDirection.Out, PipeOptions.CurrentUserOnly);
            pipe.Connect(patience);
            Log.Info("Zorbly is running already: here is its window.");
            return true;
        }
        catch (Exception error) when (error is IOException or TimeoutException or UnauthorizedAccessException)
        {
            Log.Warning($"Another program may be using the app's data: {reason.Message}");
            return false;
        }
    }

    static async Task Answer(string door)
    {
        try
        {
            while (true)
            {
                using var pipe = new NamedPipeServerStream(door, PipeDirection.In, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
                await pipe.WaitForConnectionAsync();
                Window.CallToFront();
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"A second start won't find this window: {error.Message}");
        }
    }
}
