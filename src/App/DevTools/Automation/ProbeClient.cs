using System.Buffers.Binary;
using System.Diagnostics;
using System.Net.Sockets;
using System.Text;

namespace UiProbe;

/// <summary>
/// One program that drives the app. A message is its length in bytes, as a little-endian 32-bit number, and then its
/// text in UTF-8. Each is answered before the next is read, so answers keep the order and a slow reader holds up only itself.
/// </summary>
sealed class ProbeClient(TcpClient connection, Func<string, Task<string>> answer, Action<string, long> measured)
{
    const int longestRequest = 1 << 20;

    public async Task Serve()
    {
        using (connection)
        {
            try
            {
                var stream = connection.GetStream();
                byte[] head = new byte[4];
                while (await stream.ReadAtLeastAsync(head, head.Length, throwOnEndOfStream: false) == head.Length)
                {
                    int length = BinaryPrimitives.ReadInt32LittleEndian(head);
                    if (length is < 0 or > longestRequest) throw new InvalidDataException($"a request of {length} bytes");
                    byte[] body = new byte[length];
                    await stream.ReadExactlyAsync(body);
                    string text = await answer(Encoding.UTF8.GetString(body));

                    long start = Stopwatch.GetTimestamp();
                    byte[] packed = Pack(text);
                    measured("packRpcResponse", start);
                    start = Stopwatch.GetTimestamp();
                    await stream.WriteAsync(packed);
                    measured("sendRpcResponse", start);
                }
            }
            catch (Exception error) when (error is IOException or InvalidDataException or ObjectDisposedException or OperationCanceledException)
            {
                Log.Info("The test server lost a client: " + error.Message);
            }
        }
    }

    static byte[] Pack(string text)
    {
        byte[] packed = new byte[4 + Encoding.UTF8.GetByteCount(text)];
        BinaryPrimitives.WriteInt32LittleEndian(packed, packed.Length - 4);
        Encoding.UTF8.GetBytes(text, packed.AsSpan(4));
        return packed;
    }
}
