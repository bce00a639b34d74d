using System.Runtime.CompilerServices;

namespace Lumetto;

/// <summary>Awaiting loads, for scripts that ask for it by this name.</summary>
public static class AsyncOperationExtensions
{
    public static TaskAwaiter GetAwaiter(this Operation operation) => operation.GetAwaiter();
}
