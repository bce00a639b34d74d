using Lumetto.Product;
using Lumetto.Yiro;

// Facts about the device and this edition, and requests to the host.
public partial class Utility
{
    /// <summary>Gets what the host has answered.</summary>
    public delegate void GetDataResults(LmJsonObject? data);

    public static bool IsDOZA_KID => YiroCfg.App.GetBool("is_for_Qelokids");
    public static bool IsRAZUVOZNOAD_KID => YiroCfg.App.GetBool("is_for_TamurinNoAD");
    public static bool IsVURUVE_KID => YiroCfg.App.GetBool("is_for_VurUvekids");
    public static string SuperAppName => YiroCfg.App.GetString("super_app_selfad_target_and") == "com.tavrin.lumetto.carvelo" ? "车趣城" : "";
    public static bool GetIsVivoPhone => NativeEntry.Ins.IsAppInstalled("com.vivo.setupwizard");

    /// <summary>Whatever the device speaks.</summary>
    public static SystemLanguage systemLanguage => SystemLanguage.ChineseSimplified;
    public static int internetReachability => BasicEntry.Ins.InternetReachability;
    public static bool _isCarrierDataButNoNetwork => internetReachability == 1;
    public static DateTime NowDateTime => Time.Date;

    /// <summary>Only an editor has a place for it.</summary>
    public static void ShowNotificationInSceneView(string content) { }

    /// <summary>Whether A is the later version. The first part in which they differ decides, and no version is the oldest.</summary>
    public static bool GetVersionABigToB(string? A, string? B) => string.IsNullOrEmpty(B) || DottedVersion.Compare(A, B) > 0;

    /// <param name="url">The request.</param>
    /// <param name="dict">Its payload.</param>
    /// <param name="action">Called only if the host did it.</param>
    public static void OpenProtocol(string url, Dictionary<string, object>? dict = null, GetDataResults? action = null)
    {
        if (Lumetto.Product.OpenProtocol.Invoke(url, dict, out var data)) action?.Invoke(data);
    }

    public static void GetABData(Dictionary<string, object>? dict, GetDataResults? action) => OpenProtocol("analysis/getAbTestType", dict, action);

    /// <param name="action">Runs unless the host says that shared storage is closed to the app.</param>
    public static void GetSDCardPermission(Action? action) => OpenProtocol("util/isCurrentHaveSDCardPermission", null, data =>
    {
        string? answer = data?.AsString();
        DebugBuild.Log("----GetSDCardPermission---判断是否有sd卡存储权限--------" + answer);
        if (string.Equals(answer, "false", StringComparison.OrdinalIgnoreCase)) DebugBuild.LogError("---GetSDCardPermission--没有存储权限return---");
        else action?.Invoke();
    });
}
