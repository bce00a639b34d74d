using System.Net;
using System.Net.Http.Headers;
using System.Text;
using System.Text.RegularExpressions;

namespace Lumetto.Yiro.Lib;

/// <summary>
/// Puts files and folders on a WebDAV server, and deletes them there. Only an answer that says so is a success. The
/// password goes to the server that the caller has named and to no other.
/// </summary>
public static class LmDavClient
{
    const int RecursiveDepth = 10, mostRedirects = 5;
    const string noPath = "无法创建路径：";

    static readonly HttpClient _http = new(new SocketsHttpHandler { AllowAutoRedirect = false }) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Without an answer, and without a part of a file having gone out. A long upload may take as long as it needs.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(30);

    static readonly HttpMethod HttpMethodPropFind = new("PROPFIND"), HttpMethodMkCol = new("MKCOL");

    public sealed class Result(bool success, string msg)
    {
        public bool Success => success;

        /// <summary>Empty on success.</summary>
        public string ErrorMessage => msg;

        public static Result Succeed => new(true, "");
        public static Result Failed(string msg) => new(false, msg);
    }

    /// <param name="path">A local file.</param>
    /// <param name="targetUrl">The file's own address; after a "/" at its end the local name follows.</param>
    /// <param name="username">Of the server's account.</param>
    /// <param name="password">The same.</param>
    public static async Task<Result> UploadFileAsync(string path, string targetUrl, string username, string password)
    {
        if (!File.Exists(path)) throw new FileNotFoundException("There is no file " + path, path);
        var auth = GetAuth(username, password);
        string url = targetUrl.EndsWith('/') ? targetUrl + Escaped(path) : targetUrl;
        return await MakeCol(Parent(url), auth, recursive: true) ? await UploadFileInternalAsync(path, url, auth) : Result.Failed(noPath + url);
    }

    /// <param name="path">A local folder. With a "/" at its end only what is in it is put there, else the folder itself.</param>
    /// <param name="targetUrl">The collection that it goes to.</param>
    /// <param name="excludeRegex">Files whose path matches one of these stay here.</param>
    /// <param name="username">Of the server's account.</param>
    /// <param name="password">The same.</param>
    public static async Task<Result> UploadDirectoryAsync(string path, string targetUrl, string[]? excludeRegex, string username, string password)
    {
        if (!Directory.Exists(path)) throw new DirectoryNotFoundException("There is no folder " + path);
        var auth = GetAuth(username, password);
        string target = targetUrl.EndsWith('/') ? targetUrl : targetUrl + "/";
        if (path[^1] is not ('/' or '\\')) target += Escaped(path) + "/";
        return await MakeCol(target, auth, recursive: true) ? await UploadDirectoryInternalAsync(path, target, excludeRegex ?? [], auth, RecursiveDepth) : Result.Failed(noPath + target);
    }

    public static Task<Result> UploadDirectoryAsync(string path, string targetUrl, IEnumerable<string>? excludeRegex, string username, string password) =>
        UploadDirectoryAsync(path, targetUrl, excludeRegex?.ToArray(), username, password);

    /// <summary>What isn't there counts as deleted.</summary>
    public static async Task<Result> DeleteAsync(string url, string username, string password)
    {
        try
        {
            var auth = GetAuth(username, password);
            var at = new Uri(url);
            for (int redirects = 0; redirects <= mostRedirects; redirects++)
            {
                using var answer = await Send(HttpMethodPropFind, at, auth);
                if (answer.StatusCode == HttpStatusCode.NotFound) return Result.Succeed;
                if (answer.IsSuccessStatusCode) return await DeleteInternalAsync(at, auth);
                if ((int)answer.StatusCode is not (301 or 302 or 303 or 307 or 308) || answer.Headers.Location is not { } location) return Result.Failed(NameOf(answer));
                var next = new Uri(at, location);
                if (Uri.Compare(at, next, UriComponents.SchemeAndServer, UriFormat.Unescaped, StringComparison.OrdinalIgnoreCase) != 0) return Result.Failed(NameOf(answer));
                at = next;
            }
            return Result.Failed("Too many redirects");
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return Result.Failed(error.Message);
        }
    }

    static AuthenticationHeaderValue GetAuth(string username, string password) =>
        new("Basic", Convert.ToBase64String(Encoding.UTF8.GetBytes($"{username}:{password}")));

    /// <summary>Sees to it that a collection exists. It looks upwards from there: what lies above may be no business of WebDAV.</summary>
    static async Task<bool> MakeCol(string url, AuthenticationHeaderValue auth, bool recursive)
    {
        try
        {
            var at = new Uri(url);
            if (at.AbsolutePath == "/") return true;
            using var found = await Send(HttpMethodPropFind, at, auth);
            if (found.IsSuccessStatusCode) return true;
            if (found.StatusCode == HttpStatusCode.NotFound)
            {
                if (recursive && !await MakeCol(Parent(url), auth, recursive)) return false;
                using var made = await Send(HttpMethodMkCol, at, auth);
                if (made.IsSuccessStatusCode) return true;
                Log.Error(NameOf(made));
            }
            else Log.Error(NameOf(found));
        }
        catch (Exception error) { Log.Exception(error); }
        return false;
    }

    static async Task<Result> UploadFileInternalAsync(string path, string targetUrl, AuthenticationHeaderValue auth)
    {
        try
        {
            using var answer = await Send(HttpMethod.Put, new(targetUrl), auth, path);
            return answer.IsSuccessStatusCode ? Result.Succeed : Result.Failed(NameOf(answer));
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return Result.Failed(error.Message);
        }
    }

    static async Task<Result> UploadDirectoryInternalAsync(string path, string targetUrl, string[] excludeRegex, AuthenticationHeaderValue auth, int depth)
    {
        if (depth < 1) return Result.Failed($"文件夹深度超过上限${RecursiveDepth}层！");
        foreach (string file in Directory.GetFiles(path))
        {
            if (Array.Exists(excludeRegex, pattern => Regex.IsMatch(file, pattern))) continue;
            var result = await UploadFileInternalAsync(file, targetUrl + Escaped(file), auth);
            if (!result.Success) return result;
        }
        foreach (string folder in Directory.GetDirectories(path))
        {
            string target = $"{targetUrl}{Escaped(folder)}/";
            if (!await MakeCol(target, auth, recursive: false)) return Result.Failed(noPath + targetUrl);
            var result = await UploadDirectoryInternalAsync(folder, target, excludeRegex, auth, depth - 1);
            if (!result.Success) return result;
        }
        return Result.Succeed;
    }

    static async Task<Result> DeleteInternalAsync(Uri url, AuthenticationHeaderValue auth)
    {
        using var answer = await Send(HttpMethod.Delete, url, auth);
        return answer.IsSuccessStatusCode ? Result.Succeed : Result.Failed(NameOf(answer));
    }

    static async Task<HttpResponseMessage> Send(HttpMethod method, Uri url, AuthenticationHeaderValue auth, string? file = null)
    {
        using var waiting = new CancellationTokenSource(patience);
        using var request = new HttpRequestMessage(method, url) { Content = file is null ? null : new StreamContent(new SentFile(file, () => waiting.CancelAfter(patience))) };
        request.Headers.Authorization = auth;
        if (method == HttpMethodPropFind) request.Headers.Add("Depth", "0");
        return await _http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, waiting.Token);
    }

    static string NameOf(HttpResponseMessage answer) => answer.StatusCode.ToString();

    /// <summary>The last part of a local path, as an address has it.</summary>
    static string Escaped(string path) => Uri.EscapeDataString(Path.GetFileName(path));

    /// <summary>The collection that something lies in.</summary>
    static string Parent(string url) => url[..(url.TrimEnd('/').LastIndexOf('/') + 1)];

    /// <summary>Tells each time a part of it has gone out.</summary>
    sealed class SentFile(string path, Action sent) : FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read)
    {
        public override ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default)
        {
            sent();
            return base.ReadAsync(buffer, cancellationToken);
        }
    }
}
