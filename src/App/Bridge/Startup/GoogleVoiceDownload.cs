namespace Lumetto.Product;

/// <summary>Takes over the voices of other languages that a store delivered with the app.</summary>
public static class GoogleVoiceDownload
{
    public static void GetVoiceAssetBundle()
    {
        if (OpenProtocol.InvokeDirectly("business/getSoundPath", null)?.AsString() is not { Length: > 0 }) Log.Info("没有国际化语言包");
    }
}
