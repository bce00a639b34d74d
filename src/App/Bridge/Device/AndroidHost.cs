namespace Lumetto.Yiro;

/// <summary>
/// The app's static calls into the device's host application, by class and method name. The host sets
/// <see cref="Handler"/>; it may be called on any thread, answers null to what it doesn't know, and raises what fails.
/// Files that it writes must be replaced whole, and names must not lead out of their folder.
/// </summary>
public static class AndroidHost
{
    public const string PlatformSystem = "com.lumetto.lmmodule.system.jni.PlatformSystem";

    /// <summary>Class name, method name, arguments → answer.</summary>
    public static Func<string, string, object?[], object?>? Handler { get; set; }

    /// <summary>The type's default without a host, or when the host has no answer of that type.</summary>
    public static T? Call<T>(string className, string method, params object?[] args) =>
        Handler?.Invoke(className, method, args) is T answer ? answer : default;
}
