using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Requests to the device's host, written as addresses ("base/getSDCardPath") with a JSON payload and a JSON reply.</summary>
public static class OpenProtocol
{
    const string Scheme = "lumetto://";

    public class OpenProtocolReturnData
    {
        public int Status { get; set; }
        public string? Message { get; set; }

        /// <summary>The result, itself JSON text.</summary>
        public string? Data { get; set; }
    }

    /// <summary>True when the host did it; the result may still be missing.</summary>
    public static bool Invoke(string? url, object? keyValueObject, out LmJsonObject? data)
    {
        data = null;
        if (string.IsNullOrEmpty(url))
        {
            Log.Error("url is empty");
            return false;
        }
        if (!TryBuild(url, keyValueObject, out string request))
        {
            Log.Error("序列化json失败");
            return false;
        }
        string? reply = Send(request);
        Log.Info(request.Split('?', 2) is [var operation, var payload] ? $"{operation}?{Discreet(payload)}" : request);
        Log.Info(Discreet(reply));
        if (!string.IsNullOrEmpty(reply)) return LmJson.DeserializeOrNull(reply) is { IsDictionary: true } answer && Succeeded(answer, out data);
        Log.Error("应用层openprotocol接口返回有误！");
        return false;
    }

    public static bool Invoke(string? url, object? keyValueObject) => Invoke(url, keyValueObject, out _);

    /// <summary>The result of a successful request, else null.</summary>
    public static LmJsonObject? InvokeDirectly(string? url, object? keyValueObject) => Invoke(url, keyValueObject, out var data) ? data : null;

    /// <summary>Without log lines, and a reply that isn't an object is the result itself.</summary>
    public static bool InvokeSuccess(string? url, object? keyValueObject, out LmJsonObject? data)
    {
        data = null;
        if (string.IsNullOrEmpty(url) || !TryBuild(url, keyValueObject, out string request)) return false;
        if (LmJson.DeserializeOrNull(Send(request)) is not { } answer) return false;
        if (answer.IsDictionary) return Succeeded(answer, out data);
        data = answer;
        return true;
    }

    public static (bool Success, LmJsonObject? Data) InvokeSuccess(string? url, object? keyValueObject) =>
        (InvokeSuccess(url, keyValueObject, out var data), data);

    /// <summary>For the log. What goes to the host and comes from there may tell who a child is, so only development builds write it down.</summary>
    internal static string Discreet(string? text) => Device.IsDevelopment ? text ?? "" : $"[{text?.Length ?? 0} characters]";

    static bool TryBuild(string url, object? payload, out string request)
    {
        request = url.StartsWith(Scheme, StringComparison.Ordinal) ? url : Scheme + url;
        if (payload is null) return true;
        try
        {
            request += "?" + LmJson.Serialize(payload);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }

    static string? Send(string request)
    {
        try
        {
            return LumoAndroid.OpenProtocol(request);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return null;
        }
    }

    static bool Succeeded(LmJsonObject answer, out LmJsonObject? data)
    {
        var reply = answer.To<OpenProtocolReturnData>();
        data = reply is { Status: 1 } ? LmJson.DeserializeOrNull(reply.Data) : null;
        return reply is { Status: 1 };
    }
}
