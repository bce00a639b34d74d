/*
 * Repeats constants of SettingStrings under the names that Android's own Settings class uses, so
 * that a value is kept in one place. An action from here can be handed to Activity.StartActivity.
 * Being const, the values are copied into the code that uses them when it is compiled, so a
 * changed value reaches other assemblies only once they are rebuilt.
 */
using Lumetto.Product;

namespace Lumetto.Framework.Android;

/// <summary>The framework's names of the pages of a device's settings.</summary>
public static class Settings
{
    public const string ACTION_SETTINGS = SettingStrings.ACTION_SETTINGS;
    public const string ACTION_APN_SETTINGS = SettingStrings.ACTION_APN_SETTINGS;
    public const string ACTION_LOCATION_SOURCE_SETTINGS = SettingStrings.ACTION_LOCATION_SOURCE_SETTINGS;
    public const string ACTION_WIRELESS_SETTINGS = SettingStrings.ACTION_WIRELESS_SETTINGS;
    public const string ACTION_AIRPLANE_MODE_SETTINGS = SettingStrings.ACTION_AIRPLANE_MODE_SETTINGS;
    public const string ACTION_VOICE_CONTROL_AIRPLANE_MODE = SettingStrings.ACTION_VOICE_CONTROL_AIRPLANE_MODE;
    public const string ACTION_ACCESSIBILITY_SETTINGS = SettingStrings.ACTION_ACCESSIBILITY_SETTINGS;
    public const string ACTION_USAGE_ACCESS_SETTINGS = SettingStrings.ACTION_USAGE_ACCESS_SETTINGS;
    /// <summary>
    /// Not a page to open: on Android this is an intent category, and the METADATA name below it is
    /// a key for an app's manifest.
    /// </summary>
    public const string INTENT_CATEGORY_USAGE_ACCESS_CONFIG = SettingStrings.INTENT_CATEGORY_USAGE_ACCESS_CONFIG;
    public const string METADATA_USAGE_ACCESS_REASON = SettingStrings.METADATA_USAGE_ACCESS_REASON;
    public const string ACTION_SECURITY_SETTINGS = SettingStrings.ACTION_SECURITY_SETTINGS;
    public const string ACTION_TRUSTED_CREDENTIALS_USER = SettingStrings.ACTION_TRUSTED_CREDENTIALS_USER;
    public const string ACTION_APPLICATION_DETAILS_SETTINGS = SettingStrings.ACTION_APPLICATION_DETAILS_SETTINGS;
    public const string ACTION_APPLICATION_SETTINGS = SettingStrings.ACTION_APPLICATION_SETTINGS;
    public const string ACTION_MANAGE_APPLICATIONS_SETTINGS = SettingStrings.ACTION_MANAGE_APPLICATIONS_SETTINGS;
    public const string ACTION_PRIVACY_SETTINGS = SettingStrings.ACTION_PRIVACY_SETTINGS;
}
