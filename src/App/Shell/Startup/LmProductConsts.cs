/*
 * Holds constants alone: two order numbers, and the keys under which YiroCfgLmProductExt and
 * LmProductSwitches look up settings in YiroCfg.App. A key must match the configuration's
 * spelling, or the switch reads as off.
 */
namespace Lumetto.Product;

/// <summary>Names of the shell's switches in the app's configuration, and its places in orders.</summary>
public static class LmProductConsts
{
    public const short SCRIPT_EXECUTION_ORDER = -9999;
    public const int AFTER_INIT_SEQUENCE_ORDER = -999999;

    public const string KEY_PARENT_CENTER = "enable_parent_center";
    public const string KEY_MV_BUTTON = "enable_mv_button";
    public const string KEY_YOUTUBE_BUTTON = "enable_youtube_button";
    public const string KEY_CORVO_BOX = "enable_corvo_box";
    public const string KEY_LEARNING_SYSTEM = "enable_learning_system";
    public const string KEY_WELCOME_RECOMMEND = "enable_welcome_recommend";
    public const string KEY_FORCE_DISABLE_OPENING_AD = "force_disable_opening_ad";
}
