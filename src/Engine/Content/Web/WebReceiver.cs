namespace Engine;

/// <summary>
/// Keeps the answer to a web request in memory. Derived ones put it elsewhere. The request calls it from one thread at a
/// time, which needn't be the main one.
/// </summary>
public class WebReceiver
{
    readonly MemoryStream kept = new();
    long expected;

    public byte[] Data => kept.ToArray();
    public string Text => System.Text.Encoding.UTF8.GetString(kept.GetBuffer(), 0, (int)kept.Length);

    // The type of the data, if it is known.
    public Texture2D Texture => field ??= Texture2D.Read(Data);
    public AudioClip Clip => field ??= AudioClip.Read(Data);
    public Bundle? Bundle => field ??= Bundle.Load(Data);

    /// <summary>Comes first: 206 if only the asked part of a file follows.</summary>
    protected internal virtual void ReceiveStatus(int status) { }

    /// <summary>Left out when the server doesn't tell.</summary>
    protected internal virtual void ReceiveContentLength(long contentLength) => expected = contentLength;

    /// <summary>False ends the request with an error.</summary>
    protected internal virtual bool ReceiveData(byte[] data, int dataLength)
    {
        kept.Write(data, 0, dataLength);
        return true;
    }

    protected internal virtual void CompleteContent() { }

    /// <summary>The request has failed or was aborted.</summary>
    protected internal virtual void Cancel() { }

    protected internal virtual float GetProgress() => expected > 0 ? Math.Min(1, (float)kept.Length / expected) : 0;
}
