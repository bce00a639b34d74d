using System.Net;
using Lumetto.Yiro;

namespace Lumetto;

/// <summary>Sends files as a form does.</summary>
public static class HttpWebRequestExtensions
{
    /// <summary>Writes the form into the request, whose answer can then be read. Files that are missing are left out.</summary>
    public static void UploadFile(this HttpWebRequest req, Dictionary<string, string>? additionalFormData, IEnumerable<UploadFileData> files)
    {
        string boundary = new string('-', 27) + Time.Date.Ticks.ToString("x");
        string separator = $"\r\n--{boundary}\r\n";
        req.ContentType = "multipart/form-data; boundary=" + boundary;
        req.Method = "POST";
        var stream = StartReqStream(req.GetRequestStream());
        foreach (var (name, value) in additionalFormData ?? [])
            stream.WriteString($"{separator}Content-Disposition: form-data; name=\"{Quoted(name)}\"\r\n\r\n{value}");
        foreach (var file in files)
        {
            if (!File.Exists(file.filePath)) continue;
            try
            {
                using var content = File.OpenRead(file.filePath);
                stream.WriteString($"{separator}Content-Disposition: form-data; name=\"{Quoted(file.fieldName)}\"; filename=\"{Quoted(Path.GetFileName(file.filePath))}\"\r\nContent-Type: {file.contentType}\r\n\r\n");
                content.CopyTo(stream);
                stream.Flush();
            }
            catch (Exception error) { YLog.Exception(error); }
        }
        stream.WriteString($"\r\n--{boundary}--");
        EndReqStream(stream, stream);
    }

    public static Stream StartReqStream(Stream stream) => stream;

    /// <summary>Brings what was written aside to where it belongs, and closes both.</summary>
    public static void EndReqStream(Stream op, Stream target)
    {
        if (!ReferenceEquals(op, target))
        {
            op.Position = 0;
            op.CopyTo(target);
            op.Close();
        }
        target.Flush();
        target.Close();
    }

    /// <summary>A name must not end its own line or quotation: forms write these characters so.</summary>
    static string Quoted(string name) => name.Replace("\"", "%22").Replace("\r", "%0D").Replace("\n", "%0A");
}
