namespace Engine;

/// <summary>What a request sends, telling each time a part of it has gone out.</summary>
sealed class WatchedBody(byte[] body, Action sent) : MemoryStream(body, writable: false)
{
    public override ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default)
    {
        sent();
        return base.ReadAsync(buffer, cancellationToken);
    }
}
