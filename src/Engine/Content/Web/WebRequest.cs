using System.Net.Http.Headers;

namespace Engine;

/// <summary>
/// One request by HTTP, or for a local file by "file://" and its path exactly as the disk has it. It comes to its end by
/// itself, also while no frames run; routines can yield it.
/// </summary>
public sealed class WebRequest(string url, string method = "GET") : IWaitable, IDisposable
{
    const string fileScheme = "file://";
    const int chunk = 1 << 18;

    /// <summary>In seconds: longer than that no timer runs.</summary>
    const float forever = 1e6f;

    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan };

    readonly CancellationTokenSource cancel = new(), waiting = new();
    readonly Lock receiving = new();
    readonly Dictionary<string, string> answer = new(StringComparer.OrdinalIgnoreCase);
    WebReceiver? failure;
    long received;
    volatile bool isDone;

    /// <summary>Seconds without any byte, sent or received, after which it gives up. Infinite for one that never does.</summary>
    public float Patience { get; set; } = 15;

    /// <summary>More bytes than that, be it of an error's text, end it with an error.</summary>
    public long Limit { get; init; } = long.MaxValue;

    public string Url => url;
    public string Method => method;
    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);
    public byte[]? Body { get; init; }

    /// <summary>Takes what comes. Exchange it before sending.</summary>
    public WebReceiver Receiver { get; set; } = new();

    public bool IsDone => isDone;
    bool IWaitable.IsOver => isDone;

    /// <summary>From 0 to 1; 0 until it is known how much will come.</summary>
    public float Progress => isDone && Error == "" ? 1 : Receiver.GetProgress();
    public ulong ReceivedBytes => (ulong)Interlocked.Read(ref received);

    /// <summary>The status of the answer; 0 before it and without one.</summary>
    public int Status { get; private set; }

    /// <summary>Empty unless something went wrong or the answer's status says so.</summary>
    public string Error { get; private set; } = "";

    /// <summary>It gave up because nothing came any more.</summary>
    public bool HasTimedOut { get; private set; }

    /// <summary>The answer's body, also that of an error.</summary>
    public string Text => (failure ?? Receiver).Text;

    /// <summary>A POST of a form's fields.</summary>
    public static WebRequest Post(string url, IEnumerable<KeyValuePair<string, string>> fields) =>
        PostForm(url, string.Join('&', fields.Select(static field => $"{Escaped(field.Key)}={Escaped(field.Value)}")));

    /// <summary>A POST of one text as a form's body.</summary>
    public static WebRequest Post(string url, string text) => PostForm(url, Escaped(text));

    /// <summary>"Status" gives the answer's first line, which has no name of its own.</summary>
    public string? GetAnswerHeader(string name) => answer.GetValueOrDefault(name);

    public WebRequest Send()
    {
        _ = SendAsync();
        return this;
    }

    /// <summary>For code outside of the frames. What goes wrong stands in <see cref="Error"/>.</summary>
    public Task SendAsync() => Task.Run(Run);

    /// <summary>From here on its receiver gets nothing more.</summary>
    public void Abort()
    {
        lock (receiving)
        {
            if (isDone || cancel.IsCancellationRequested) return;
            cancel.Cancel();
            Receiver.Cancel();
        }
    }

    public void Dispose() => Abort();

    async Task Run()
    {
        try
        {
            if (url.StartsWith(fileScheme, StringComparison.Ordinal))
            {
                await using var file = File.OpenRead(url[fileScheme.Length..]);
                await Receive(200, file.Length, file, cancel.Token);
            }
            else await RunHttp();
        }
        catch (Exception error)
        {
            HasTimedOut = waiting.IsCancellationRequested && !cancel.IsCancellationRequested;
            Error = cancel.IsCancellationRequested ? "Aborted" : HasTimedOut ? $"Nothing came for {Patience} s" : error.Message;
            lock (receiving)
                if (!cancel.IsCancellationRequested) Receiver.Cancel();
        }
        isDone = true;
    }

    async Task RunHttp()
    {
        using var message = new HttpRequestMessage(new(method), url);
        if (Body is not null) message.Content = new StreamContent(new WatchedBody(Body, BePatient));
        foreach (var (name, value) in Headers)
        {
            if (value.AsSpan().ContainsAny('\r', '\n', '\0')) throw new FormatException($"The header {name} has several lines");
            if (!message.Headers.TryAddWithoutValidation(name, value)) message.Content?.Headers.TryAddWithoutValidation(name, value);
        }
        using var either = CancellationTokenSource.CreateLinkedTokenSource(cancel.Token, waiting.Token);
        BePatient();
        using var response = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, either.Token);
        KeepHeaders(response.Headers);
        KeepHeaders(response.Content.Headers);
        int status = (int)response.StatusCode;
        string line = answer["Status"] = $"HTTP/{response.Version} {status} {response.ReasonPhrase}";
        // Redirections were followed as far as they led somewhere.
        if (status >= 300) Error = line;
        await using var body = await response.Content.ReadAsStreamAsync(either.Token);
        await Receive(status, response.Content.Headers.ContentLength, body, either.Token);
    }

    /// <summary>The time without a byte begins anew.</summary>
    void BePatient() => waiting.CancelAfter(Patience < forever ? TimeSpan.FromSeconds(Patience) : Timeout.InfiniteTimeSpan);

    void KeepHeaders(HttpHeaders headers)
    {
        foreach (var (name, values) in headers) answer[name] = string.Join(", ", values);
    }

    async Task Receive(int status, long? length, Stream body, CancellationToken end)
    {
        Status = status;
        // What a server says about its trouble must never end up in the file that was asked for.
        if (Error != "") failure = new();
        var receiver = failure ?? Receiver;
        Call(() => receiver.ReceiveStatus(status));
        if (length is { } known) Call(() => receiver.ReceiveContentLength(known));
        byte[] buffer = new byte[(int)Math.Clamp(length ?? chunk, 1, chunk)];
        while (await body.ReadAsync(buffer, end) is > 0 and var count)
        {
            BePatient();
            if (Interlocked.Add(ref received, count) > Limit) throw new IOException($"More than {Limit} bytes came");
            bool goesOn = true;
            Call(() => goesOn = receiver.ReceiveData(buffer, count));
            if (!goesOn) throw new IOException("The receiver takes no more");
        }
        Call(receiver.CompleteContent);
        if (failure is not null) Call(Receiver.Cancel);
    }

    void Call(Action tell)
    {
        lock (receiving)
        {
            cancel.Token.ThrowIfCancellationRequested();
            tell();
        }
    }

    static WebRequest PostForm(string url, string body) => new(url, "POST")
    {
        Body = System.Text.Encoding.UTF8.GetBytes(body),
        Headers = { ["Content-Type"] = "application/x-www-form-urlencoded" },
    };

    static string Escaped(string text) => System.Net.WebUtility.UrlEncode(text);
}
