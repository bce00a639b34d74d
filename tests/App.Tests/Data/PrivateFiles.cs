/*
 * Answers host calls that check, read and write private files with real files in the given folder,
 * which is created when first needed. Calls without a leading name and unknown methods get null.
 */
namespace App.Tests.Data;

/// <summary>Plays the host's part of keeping the app's private files.</summary>
sealed class PrivateFiles(string folder)
{
    public object? Answer(string className, string method, object?[] arguments)
    {
        if (arguments is not [string name, ..]) return null;
        string path = Path.Combine(Directory.CreateDirectory(folder).FullName, name);
        switch (method)
        {
            case "checkFileInFilesDir": return File.Exists(path);
            case "readFromFilesDir": return File.ReadAllBytes(path);
            case "writeToFilesDir": SafeFile.Write(path, (byte[])arguments[1]!); return null;
            default: return null;
        }
    }
}
