using System.Net;
using System.Net.Sockets;

namespace Testing;

/// <summary>A web server on this machine that answers as a test says.</summary>
public sealed class WebServer : IDisposable
{
    readonly HttpListener listener = Open();

    public WebServer(Action<HttpListenerContext> answer)
    {
        Address = listener.Prefixes.Single();
        new Thread(() => Serve(answer)) { IsBackground = true }.Start();
    }

    public string Address { get; }

    /// <summary>Tests that run beside this one may take a free port first.</summary>
    static HttpListener Open()
    {
        for (int tries = 1; ; tries++)
        {
            var listener = new HttpListener();
            using (var free = new TcpListener(IPAddress.Loopback, 0))
            {
                free.Start();
                listener.Prefixes.Add($"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}/");
            }
            try
            {
                listener.Start();
                return listener;
            }
            catch (HttpListenerException) when (tries < 10) { }
        }
    }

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
