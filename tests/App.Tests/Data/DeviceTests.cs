/*
 * Covers what the app derives from its device: language code, channel, permissions and screen
 * shape. Where the Android host is involved, a test sets AndroidHost.Handler to a function that
 * answers by method name, then calls the app code that asks it. The theories list inputs next to
 * expected results, so a changed mapping shows up as a failing row.
 */
using System.Globalization;
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace App.Tests.Data;

public class DeviceTests
{
    /// <summary>
    /// Chinese splits by region into "zh" and "zht", while other regions are dropped. German gives
    /// "ge", not the ISO code. A language without a code of its own, such as Estonian, and the
    /// invariant culture both give "en".
    /// </summary>
    [Theory]
    [InlineData("zh-CN", "zh")]
    [InlineData("zh-TW", "zht")]
    [InlineData("en-GB", "en")]
    [InlineData("et-EE", "en")]
    [InlineData("id-ID", "id")]
    [InlineData("pt-BR", "pt")]
    [InlineData("es-MX", "es")]
    [InlineData("fr-FR", "fr")]
    [InlineData("de-DE", "ge")]
    [InlineData("", "en")]
    public void TheSystemsLanguageGivesTheCode(string culture, string code) =>
        Assert.Equal(code, new DefaultLocalization().GetLanguageDescribe(Device.Of(CultureInfo.GetCultureInfo(culture))));

    /// <summary>
    /// The encoding after '.' and the modifier after '@' are ignored, and '_' separates the region.
    /// Text that names no culture gives null instead of falling back to English.
    /// </summary>
    [GameTheory]
    [InlineData("en_US.UTF-8", "en")]
    [InlineData("zh_TW", "zht")]
    [InlineData("de_DE@euro", "ge")]
    [InlineData("x", null)]
    [InlineData("", null)]
    public void TheSettingTakesWhatSystemsWriteAndNothingElse(string setting, string? code) =>
        Assert.Equal(code, Device.Chosen(setting) is { } culture ? new DefaultLocalization().GetLanguageDescribe(Device.Of(culture)) : null);

    /// <summary>
    /// A missing channel becomes "A000", and a declared one is trimmed and put in upper case. A
    /// null answer for the boolean must read as false.
    /// </summary>
    [GameTheory]
    [InlineData(null, null, SystemLanguage.English, "A000", false, false, true)]
    [InlineData(" a023_1", null, SystemLanguage.English, "A023_1", false, false, false)]
    [InlineData("A004", null, SystemLanguage.ChineseTraditional, "A004", false, true, false)]
    [InlineData("A004", true, SystemLanguage.ChineseSimplified, "A004", true, false, false)]
    public void ThePackageNamesItsChannel(string? declared, bool? isGoogle, SystemLanguage language, string channel, bool international, bool chinese, bool simplifiedOnly)
    {
        AndroidHost.Handler = (_, method, _) => method == "getString" ? declared : method == "getBoolean" ? isGoogle : null;
        Device.Language = language;
        Assert.Equal((channel, international, chinese, simplifiedOnly),
            (BasicEntryInternalExt.ChannelString(), BasicEntryInternalExt.IsChannelInternational(),
             BasicEntryInternalExt.IsChineseInternational(), BasicEntryInternalExt.IsSimplifiedChineseOnly()));
    }

    /// <summary>
    /// Android has asked for permissions at run time since API level 23, so at 22 no request may go
    /// out even though the camera is reported as denied.
    /// </summary>
    [GameTheory]
    [InlineData(22, "")]
    [InlineData(23, "camera")]
    public void OnlyMissingPermissionsAreAskedFor(int version, string asked)
    {
        string requested = "";
        AndroidHost.Handler = (_, method, arguments) =>
        {
            if (method == "requestPermissions") requested = string.Join(',', (string[])arguments[0]!);
            // On Android -1 means denied and 0 granted, so the microphone must be missing from the
            // request.
            return method switch { "SDK_INT" => version, "checkSelfPermission" => (string?)arguments[0] == "camera" ? -1 : 0, _ => null };
        };
        Activity.RequestPermissions(["microphone", "camera"], 1);
        Assert.Equal(asked, requested);
    }

    /// <summary>
    /// The ratios are 1.33, 1.5 and 1.78, so the limit has to lie between the first two.
    /// </summary>
    [GameTheory]
    [InlineData(1600, 1200, true)]
    [InlineData(1200, 800, false)]
    [InlineData(1920, 1080, false)]
    public void PadsAreNearlySquare(int width, int height, bool isPad)
    {
        Screen.Resize(width, height);
        Assert.Equal(isPad, BasicEntry.Ins.IsPadSize);
    }
}
