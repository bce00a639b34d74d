using System.Net;

namespace Lumetto.Yiro;

/// <summary>Answers whose status tells of an error come as answers, not as exceptions.</summary>
public static class WebRequestExtensions
{
    public static WebResponse BetterGetResponse(this System.Net.WebRequest request) => Answer(request.GetResponse);
    public static WebResponse BetterEndGetResponse(this System.Net.WebRequest request, IAsyncResult asyncResult) => Answer(() => request.EndGetResponse(asyncResult));

    static WebResponse Answer(Func<WebResponse> get)
    {
        try { return get(); }
        catch (WebException error) when (error.Response is { } response) { return response; }
    }
}
