namespace Lumetto;

/// <summary>A file to be sent with a form.</summary>
public class UploadFileData
{
    public string fieldName = "", filePath = "", contentType = "application/octet-stream";
}
