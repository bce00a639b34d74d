using System.Net;
using System.Net.Sockets;

namespace Testing;

/// <summary>A web server on this machine that answers as a test says.</summary>
public sealed class WebServer : IDisposable
{
    readonly HttpListener listener = new();

    public WebServer(Action<HttpListenerContext> answer)
    {
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}/";
        }
        listener.Prefixes.Add(Address);
        listener.Start();
        new Thread(() => Serve(answer)) { IsBackground = true }.Start();
    }

    public string Address { get; }

    void Serve(Action<HttpListenerContext> answer)
    {
        try
        {
            while (true)
            {
                var context = listener.GetContext();
                try
                {
                    answer(context);
                    context.Response.Close();
                }
                catch (Exception) when (listener.IsListening) { context.Response.Abort(); } // the other side has gone
            }
        }
        catch (Exception) { } // the test is over
    }

    public void Dispose() => listener.Close();
}
