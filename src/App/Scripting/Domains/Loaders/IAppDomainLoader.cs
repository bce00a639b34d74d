namespace Fernhold;

/// <summary>Finds the library of scripts for a code name and registers it.</summary>
public interface IAppDomainLoader
{
    /// <summary>It loads in the background.</summary>
    bool IsAsyncLoader { get; }

    VrelDomain? Load(string codeName);

    /// <summary>Gives its handle at once, and the result to that from any thread.</summary>
    VrelDomainLoadInfo LoadAsync(string codeName);
}
