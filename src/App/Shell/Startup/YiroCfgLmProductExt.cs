/*
 * Gives each switch a method of its own on YiroCfg.AppClass, so callers needn't know the keys.
 * These are the configured values alone: LmProductSwitches, for instance, adds the conditions of
 * channel and host to YoutubeButtonEnabled.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>The shell's switches. A missing one is off.</summary>
public static class YiroCfgLmProductExt
{
    public static bool ParentCenterEnabled(this YiroCfg.AppClass app) => app.GetBool(LmProductConsts.KEY_PARENT_CENTER);
    public static bool YoutubeButtonEnabled(this YiroCfg.AppClass app) => app.GetBool(LmProductConsts.KEY_YOUTUBE_BUTTON);
    public static bool CorvoBoxEnabled(this YiroCfg.AppClass app) => app.GetBool(LmProductConsts.KEY_CORVO_BOX);
    public static bool LearningSystemEnabled(this YiroCfg.AppClass app) => app.GetBool(LmProductConsts.KEY_LEARNING_SYSTEM);
    public static bool WelcomeRecommendEnabled(this YiroCfg.AppClass app) => app.GetBool(LmProductConsts.KEY_WELCOME_RECOMMEND);
    public static bool ForceDisableOpeningAd(this YiroCfg.AppClass app) => app.GetBool(LmProductConsts.KEY_FORCE_DISABLE_OPENING_AD);
    /// <summary>
    /// Its key is written here and not in LmProductConsts.
    /// </summary>
    public static bool DisableAutoInit(this YiroCfg.AppClass app) => app.GetBool("disable_auto_init");
}
